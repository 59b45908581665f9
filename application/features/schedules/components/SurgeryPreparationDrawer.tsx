import type { Ref } from 'react';
import { View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { BottomDrawer, Button, Text, type BottomDrawerHandle } from '@/design-system';

interface SurgeryPreparationDrawerProps {
  modalRef: Ref<BottomDrawerHandle>;
  onClose: () => void;
}

export function SurgeryPreparationDrawer({ modalRef, onClose }: SurgeryPreparationDrawerProps) {
  return (
    <BottomDrawer
      modalRef={modalRef}
      HeaderComponent={
        <BottomDrawer.Header onClose={onClose}>{t('MY_SCHEDULE.SURGERY_PREPARATION.TITLE')}</BottomDrawer.Header>
      }
      FooterComponent={
        <View style={{ padding: 16 }}>
          <Button mode="contained" onPress={onClose}>
            {t('COMMON.UNDERSTOOD')}
          </Button>
        </View>
      }
    >
      <Text size={16} lineHeight={24} color="GRAY_TEXT" style={{ padding: 16 }}>
        <Trans i18nKey="MY_SCHEDULE.SURGERY_PREPARATION.CONTENT" components={{ 1: <Text weight={600} /> }} />
      </Text>
    </BottomDrawer>
  );
}
