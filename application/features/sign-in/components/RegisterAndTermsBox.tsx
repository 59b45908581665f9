import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { COMPANY_LINKS } from '@/core/brand';
import { networkStatus } from '@/core/platform/network';
import { t } from '@/core/translations';
import { Button, openLink, Text } from '@/design-system';
import { canOpen, goTo } from '@/navigation/moves';
import { SignedOffScreens } from '@/navigation/names';

import type { LoginController } from '../useLoginController';
import { TermsModal } from './TermsModal';
import { WithoutConnectionModal } from './WithoutConnectionModal';

type RegisterAndTermsBoxProps = Pick<
  LoginController,
  'termsModalVisible' | 'setTermsModalVisible' | 'onAcceptTerms' | 'resetFormData' | 'goToTermsConditions'
>;

export function RegisterAndTermsBox({
  termsModalVisible,
  setTermsModalVisible,
  onAcceptTerms,
  resetFormData,
  goToTermsConditions,
}: RegisterAndTermsBoxProps) {
  const [isOffline, setIsOffline] = useState(false);
  const signUp = () => (networkStatus() ? goTo(SignedOffScreens.REGISTER) : setIsOffline(true));

  return (
    <View style={styles.box}>
      <WithoutConnectionModal visible={isOffline} hideModal={() => setIsOffline(false)} />
      <TermsModal
        visible={termsModalVisible.visible}
        onDismiss={() => setTermsModalVisible({ isLogin: false, visible: false })}
        onAcceptTerms={() => void onAcceptTerms()}
        resetFormData={resetFormData}
      />
      {canOpen(SignedOffScreens.REGISTER) && (
        <View style={styles.signUp}>
          <Text size={16} center>
            {t('LOGIN.NOT_REGISTERED')}?
          </Text>
          <Button mode="outlined" onPress={signUp}>
            {t('LOGIN.SIGN_UP')}
          </Button>
        </View>
      )}
      <Text center lineHeight={22}>
        {t('LOGIN.ACCEPT_TERMS_USE_CONDITIONS')}{' '}
        <Text color="PRIMARY" textDecoration="underline" onPress={goToTermsConditions}>
          {t('LOGIN.TERMS_USE_CONDITIONS')}
        </Text>
        {' e '}
        <Text color="PRIMARY" textDecoration="underline" onPress={() => void openLink(COMPANY_LINKS.PRIVACY_POLICY)}>
          {t('LOGIN.PRIVACY_POLICY')}
        </Text>
        .
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: 16 }, signUp: { gap: 8 } });
