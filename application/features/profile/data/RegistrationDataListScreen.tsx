import { View } from 'react-native';

import { useWhose } from '@/core/session';
import { t } from '@/core/translations';
import { CustomHeader, FeedbackRequestError, Layout, ListOptions, Loading } from '@/design-system';
import { useBankAccount } from '@/features/bank-account';
import { goBack, goTo } from '@/navigation/moves';
import { MyProfileV2Screens, Navigators } from '@/navigation/names';

import { useContacts } from '../contacts/useContacts';
import { buildRegistrationOptions } from './registrationOptions';
import { useRights } from './useRights';

/** The member's own data, each leading to where it is changed. */
export function RegistrationDataListScreen() {
  const { say } = useWhose();
  const { contacts: contactInfo, isLoading, hasFailed, retry } = useContacts();
  const { showAddress, showBankData } = useRights();
  const { account: bankInfo, hasFailed: hasBankFailed } = useBankAccount({ enabled: showBankData });
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={say('REGISTRATION_DATA.TITLE')} leftButtonAction={goBack} />}
    >
      <View style={{ padding: 16 }}>
        {isLoading ? (
          <Loading text={t('COMMON.LOADING')} />
        ) : hasFailed ? (
          <FeedbackRequestError onRetry={retry} />
        ) : (
          <ListOptions
            options={buildRegistrationOptions({
              contactInfo,
              showAddress,
              showBankData,
              bankInfo,
              hasBankFailed,
            }).map(({ screen, ...row }) => ({
              ...row,
              onPress: () =>
                goTo(Navigators.MY_PROFILE_V2_NAVIGATOR, MyProfileV2Screens.REGISTRATION_DATA, { screen, pop: true }),
            }))}
          />
        )}
      </View>
    </Layout>
  );
}
