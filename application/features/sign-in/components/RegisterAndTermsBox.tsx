import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { networkStatus } from '@/core/platform/network';
import { t } from '@/core/translations';
import { Button, Text, WithoutConnectionModal } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { SignedOffScreens } from '@/navigation/names';

import type { LoginController } from '../useLoginController';
import { RegisterAndTermsTextsAndLinks } from './RegisterAndTermsTextsAndLinks';
import { TermsModal } from './TermsModal';

type RegisterAndTermsBoxProps = Pick<
  LoginController,
  'termsModalVisible' | 'setTermsModalVisible' | 'onAcceptTerms' | 'resetFormData'
>;

export function RegisterAndTermsBox({
  termsModalVisible,
  setTermsModalVisible,
  onAcceptTerms,
  resetFormData,
}: RegisterAndTermsBoxProps) {
  const [isOffline, setIsOffline] = useState(false);
  const signUp = () => (networkStatus() ? goTo(SignedOffScreens.REGISTER) : setIsOffline(true));

  return (
    <View style={styles.box}>
      <WithoutConnectionModal visible={isOffline} hideModal={() => setIsOffline(false)} />
      <TermsModal
        visible={termsModalVisible.visible}
        onDismiss={() => setTermsModalVisible({ isLogin: false, visible: false })}
        onAcceptTerms={onAcceptTerms}
        resetFormData={resetFormData}
      />
      <View style={styles.signUp}>
        <Text size={16} center>
          {t('LOGIN.NOT_REGISTERED')}?
        </Text>
        <Button mode="outlined" onPress={signUp}>
          {t('LOGIN.SIGN_UP')}
        </Button>
      </View>
      <RegisterAndTermsTextsAndLinks />
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: 16 }, signUp: { gap: 8 } });
