import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { CUSTOMER_SERVICE_PHONE } from '@/core/brand';
import { t } from '@/core/translations';
import { Alert, BottomDrawer, Button, CopyPaste, CrvDivider, Text, type BottomDrawerHandle } from '@/design-system';
import { goBack } from '@/navigation/moves';

import { StepFrame } from '../kit/StepFrame';

/** People who can help a member whom no code reaches. */
export function NeedHelp() {
  const drawer = useRef<BottomDrawerHandle>(null);
  return (
    <StepFrame title={t('FORGOT_PASSWORD.NEED_HELP')} onBack={goBack}>
      <Text size={16}>{t('FORGOT_PASSWORD.NEED_HELP_SUBTITLE')}</Text>
      <CrvDivider />
      <Button mode="outlined" icon="phone-filled" onPress={() => drawer.current?.open()}>
        {t('COMMON.CALL')}
      </Button>
      <BottomDrawer modalRef={drawer}>
        <BottomDrawer.Header marginTop={8} onClose={() => drawer.current?.close()}>
          {t('FORGOT_PASSWORD.CHOOSE_PHONE')}
        </BottomDrawer.Header>
        <View style={styles.contacts}>
          <Alert text={t('FORGOT_PASSWORD.OPENING_HOURS')} removeMarginTop />
          <CopyPaste
            content={CUSTOMER_SERVICE_PHONE}
            message={t('COMMON.PHONE_COPIED')}
            numberOfLines={1}
            showPhoneButton
          />
        </View>
      </BottomDrawer>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ contacts: { gap: 10, paddingHorizontal: 16, paddingBottom: 16 } });
