import { View } from 'react-native';

import { t } from '@/core/translations';
import { CustomHeader, Layout, ListOptions } from '@/design-system';
import { useBankAccount } from '@/features/bank-account';
import { goBack, goTo } from '@/navigation/moves';
import { MyProfileV2Screens, Navigators } from '@/navigation/names';

import { useContacts } from '../contacts/useContacts';
import { buildRegistrationOptions } from './registrationOptions';
import { useRights } from './useRights';

/** The member's own data, each leading to where it is changed. */
export function RegistrationDataListScreen() {
  const contacts = useContacts();
  const { showAddress, showBankData } = useRights();
  const bank = useBankAccount({ enabled: showBankData });
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('REGISTRATION_DATA.TITLE')} leftButtonAction={goBack} />}
    >
      <View style={{ padding: 16 }}>
        <ListOptions
          options={buildRegistrationOptions({
            contactInfo: contacts.isKnown ? (contacts.contacts ?? {}) : undefined,
            haveContactsFailed: contacts.hasFailed,
            showAddress,
            showBankData,
            bankInfo: bank.account,
            hasBankFailed: bank.hasFailed,
          }).map(({ screen, ...row }) => ({
            ...row,
            onPress: () =>
              goTo(Navigators.MY_PROFILE_V2_NAVIGATOR, MyProfileV2Screens.REGISTRATION_DATA, { screen, pop: true }),
          }))}
        />
      </View>
    </Layout>
  );
}
