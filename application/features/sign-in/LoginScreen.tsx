import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { SendError } from '@/core/reporting';
import { CrvDivider, Layout } from '@/design-system';
import { AccessManualBanner } from '@/features/access-manual';
import { FingerPrintActiveModal, FingerPrintModal } from '@/features/biometrics';

import { ClientBox } from './components/ClientBox';
import { LoginForm } from './components/LoginForm';
import { RegisterAndTermsBox } from './components/RegisterAndTermsBox';
import { forgetFirstAccessTokens } from './firstAccessTokens';
import { useLoginController } from './useLoginController';

export function LoginScreen() {
  const controller = useLoginController();

  const start = useEffectEvent(() => {
    // Left behind by a first access that was broken off with the app.
    void forgetFirstAccessTokens();
    controller.checkBiometric().catch(SendError);
  });
  useEffect(() => start(), []);

  const chooseButtons = useEffectEvent(() => void controller.handleShowFingerPrintButton());
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) chooseButtons();
  }, [isFocused]);

  return (
    <Layout>
      <View style={styles.content}>
        <AccessManualBanner />
        <LoginForm {...controller} passwordMaxLength={32} />
        <RegisterAndTermsBox {...controller} />
        <CrvDivider />
        <ClientBox />
      </View>
      <FingerPrintActiveModal
        visible={controller.fingerPrintModalVisible}
        onSuccess={controller.onAcceptFingerPrint}
        onDismiss={controller.onActionDismissFingerPrint}
      />
      <FingerPrintModal
        visible={controller.fingerPrintModalSuccessVisible}
        onSuccess={controller.handleChangeFingerPrintModalSuccess}
        onDismiss={controller.handleChangeFingerPrintModalSuccess}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { gap: 24, padding: 16 } });
