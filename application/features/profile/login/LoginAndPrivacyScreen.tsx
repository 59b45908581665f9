import { StyleSheet, View } from 'react-native';

import { useIsAccountLogged } from '@/core/session';
import { t } from '@/core/translations';
import { CustomHeader, Layout, ListOptions, type OptionRow } from '@/design-system';
import { goBack } from '@/navigation/moves';

import { useCompanyAccess } from '../company-access/useCompanyAccess';
import { useBiometrics } from './useBiometrics';
import { usePasswordChange } from './usePasswordChange';

/** How the member signs in, and who else may see their data. */
export function LoginAndPrivacyScreen() {
  const { data: isOwnAccount } = useIsAccountLogged();
  const password = usePasswordChange();
  const biometrics = useBiometrics();
  const companyAccess = useCompanyAccess();

  const options: OptionRow[] = [
    {
      title: t('LOGIN_AND_PRIVACY.CHANGE_PASSWORD.TITLE'),
      icon: 'closed-padlock',
      description: t('LOGIN_AND_PRIVACY.CHANGE_PASSWORD.DESCRIPTION'),
      notificationType: null,
      disabled: !isOwnAccount,
      onPress: password.start,
      loading: password.isStarting,
    },
    {
      title: t('LOGIN_AND_PRIVACY.FINGERPRINT.TITLE'),
      icon: 'finger-print',
      description: t('LOGIN_AND_PRIVACY.FINGERPRINT.DESCRIPTION'),
      disabled: !biometrics.isAvailable,
      onPress: biometrics.enable,
      isSwitch: true,
      switchValue: biometrics.isOn,
      onSwitchChange: biometrics.change,
    },
    {
      title: t('LOGIN_AND_PRIVACY.ACCESS_PERMISSION.TITLE'),
      icon: 'laptop-chromebook-filled',
      description: companyAccess.description,
      disabled: !companyAccess.isAvailable,
      ...companyAccess.control,
    },
  ];
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('LOGIN_AND_PRIVACY.TITLE')} leftButtonAction={goBack} />}
    >
      <View style={styles.content}>
        {options.some(({ disabled }) => !disabled) && <ListOptions options={options} />}
      </View>
      {password.dialog}
      {biometrics.dialogs}
      {companyAccess.dialogs}
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
