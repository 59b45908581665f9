import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';

import { failureOf } from '@/core/http';
import { contactsQuery } from '@/core/services';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { CustomHeader, FeedbackRequestError, Layout, ListOptions, Loading } from '@/design-system';
import { useBankAccount } from '@/features/bank-account';
import { goBack, goTo } from '@/navigation/moves';
import { MyProfileV2Screens, Navigators } from '@/navigation/names';

import { buildRegistrationOptions } from './registrationOptions';
import { useRights } from './useRights';

/** The member's own data, each leading to where it is changed. */
export function RegistrationDataListScreen() {
  const { selectedBeneficiary } = useAuth();
  const { data: contacts, isFetching, refetch } = useQuery(contactsQuery(selectedBeneficiary?.cdUsuarioC));
  const { showAddress, showBankData } = useRights();
  const { account: bankInfo, hasFailed: hasBankFailed } = useBankAccount({ enabled: showBankData });

  const hasFailed = contacts && failureOf(contacts) !== undefined;
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('REGISTRATION_DATA.TITLE')} leftButtonAction={goBack} />}
    >
      <View style={{ padding: 16 }}>
        {!contacts || (hasFailed && isFetching) ? (
          <Loading text={t('COMMON.LOADING')} />
        ) : hasFailed ? (
          <FeedbackRequestError onRetry={() => void refetch()} />
        ) : (
          <ListOptions
            options={buildRegistrationOptions({
              contactInfo: contacts.body?.contato,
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
