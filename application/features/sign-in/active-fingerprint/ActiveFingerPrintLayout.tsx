import { yupResolver } from '@hookform/resolvers/yup';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, CustomHeader, Icon, Layout, Text, useTheme } from '@/design-system';
import { FingerPrintModal } from '@/features/biometrics';
import { goBack } from '@/navigation/moves';

import { CredentialFields } from '../components/CredentialFields';
import type { activationSchema, LoginValues } from '../rules/schema';

interface ActiveFingerPrintLayoutProps {
  schema: typeof activationSchema;
  /** Gives the message to show, if there is one. */
  handleActiveFingerPrint: (values: LoginValues) => Promise<string | undefined>;
  successModalFingerPrint: boolean;
  handleToggleSuccessModalFingerPrint: () => void;
  errorAuth: string;
  handleSetErrorAuth: (message: string) => void;
  loading: boolean;
}

export function ActiveFingerPrintLayout({
  schema,
  handleActiveFingerPrint,
  successModalFingerPrint,
  handleToggleSuccessModalFingerPrint,
  errorAuth,
  handleSetErrorAuth,
  loading,
}: ActiveFingerPrintLayoutProps) {
  const { colors } = useTheme();
  const { control, formState, handleSubmit } = useForm({
    resolver: yupResolver(schema),
    defaultValues: { usuario: '', senha: '' },
  });
  const submit = handleSubmit(async (values) => handleSetErrorAuth((await handleActiveFingerPrint(values)) ?? ''));
  const submitOnce = () => {
    if (formState.isValid && !loading) void submit();
  };

  return (
    <Layout
      header={<CustomHeader title={t('ACTIVE_FINGERPRINT.TITLE')} leftButtonAction={goBack} />}
      footer={
        <Button
          mode="contained"
          icon="success"
          disabled={!formState.isValid || loading}
          loading={loading}
          onPress={submitOnce}
        >
          {t('COMMON.FINALIZE')}
        </Button>
      }
    >
      <View style={styles.content}>
        <View style={styles.intro}>
          <View style={[styles.badge, { backgroundColor: colors.PRIMARY_INFO_SHADES }]}>
            <Icon name="finger-print" size={40} color={colors.PRIMARY_60} />
          </View>
          <Text role="heading" bold center size={20} color="GRAY_DARK">
            {t('ACTIVE_FINGERPRINT.SUBTITLE')}
          </Text>
          <Text center size={16} color="GRAY_PLACEHOLDER">
            {t('ACTIVE_FINGERPRINT.DESCRIPTION')}
          </Text>
        </View>
        <CredentialFields
          control={control}
          passwordLabel={t('COMMON.TYPE_PASSWORD')}
          passwordMaxLength={32}
          authError={errorAuth}
          onEdit={() => errorAuth && handleSetErrorAuth('')}
          onSubmit={submitOnce}
        />
      </View>
      <FingerPrintModal
        visible={successModalFingerPrint}
        onSuccess={handleToggleSuccessModalFingerPrint}
        onDismiss={handleToggleSuccessModalFingerPrint}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  intro: { alignItems: 'center', gap: 8, marginBottom: 8 },
  badge: { width: 88, height: 88, borderRadius: 44, alignItems: 'center', justifyContent: 'center' },
});
