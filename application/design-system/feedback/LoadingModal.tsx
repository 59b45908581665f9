import { StyleSheet, View, type ViewProps } from 'react-native';

import { t } from '@/core/translations';

import { Spinner } from '../foundation/Spinner';
import { LeadText } from '../overlay/LeadText';
import type { LoadingModalProps } from '../overlay/LoadingModalV2';
import { Modal } from '../overlay/Modal';

/** Blocks the screen until the caller hides it. */
export function LoadingModal({ visible, text }: LoadingModalProps) {
  return (
    <Modal visible={visible} label={text || t('COMMON.LOADING')}>
      <ModalLoading>
        <Spinner size={32} label="" />
        <LeadText size={16} center>
          {text}
        </LeadText>
      </ModalLoading>
    </Modal>
  );
}

export function ModalLoading({ style, ...others }: ViewProps) {
  return <View style={[styles.column, style]} {...others} />;
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
});
