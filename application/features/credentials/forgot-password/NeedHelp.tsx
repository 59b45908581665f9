import { useRef } from 'react';

import { CUSTOMER_SERVICE_PHONE } from '@/core/brand';
import { t } from '@/core/translations';
import { Alert, Button, CrvDivider, Text, type BottomDrawerHandle } from '@/design-system';
import { PhonesDrawer } from '@/features/online-chat';
import { goBack } from '@/navigation/moves';

import { StepFrame } from '../kit/StepFrame';

/** People who can help a member whom no code reaches. */
export function NeedHelp() {
  const drawer = useRef<BottomDrawerHandle>(null);
  return (
    <StepFrame title={t('FORGOT_PASSWORD.NEED_HELP')} onBack={goBack}>
      <Text size={16}>{t('FORGOT_PASSWORD.NEED_HELP_SUBTITLE')}</Text>
      <CrvDivider />
      <Button mode="outlined" onPress={() => drawer.current?.open()}>
        {t('COMMON.CALL')}
      </Button>
      <PhonesDrawer
        modalizeRef={drawer}
        header={t('FORGOT_PASSWORD.CHOOSE_PHONE')}
        phones={[CUSTOMER_SERVICE_PHONE]}
        removeMask
      >
        <Alert text={t('FORGOT_PASSWORD.OPENING_HOURS')} removeMarginTop />
      </PhonesDrawer>
    </StepFrame>
  );
}
