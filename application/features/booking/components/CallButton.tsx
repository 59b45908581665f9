import { useRef } from 'react';

import { t } from '@/core/translations';
import { Button, type BottomDrawerHandle } from '@/design-system';
import { PhonesBottomDrawer } from '@/features/online-chat';

/** Calls the operator's call centre. */
export function CallButton() {
  const phones = useRef<BottomDrawerHandle>(null);
  return (
    <>
      <Button mode="outlined" onPress={() => phones.current?.open()}>
        {t('COMMON.CALL')}
      </Button>
      <PhonesBottomDrawer modalizeRef={phones} />
    </>
  );
}
