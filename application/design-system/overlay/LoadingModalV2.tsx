import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import { Spinner } from '../foundation/Spinner';
import { LeadText } from './LeadText';
import { Modal } from './Modal';

export type LoadingModalProps = { visible: boolean; text?: string };

/** Blocks the screen until the caller hides it. */
export function LoadingModalV2({ visible, text }: LoadingModalProps) {
  return (
    <Modal visible={visible} removeMaxHeight label={text || t('COMMON.LOADING')}>
      <View style={styles.body}>
        <Spinner size={32} label="" />
        <LeadText size={14} weight={600} bold center color="GRAY_SECONDARY">
          {text}
        </LeadText>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  body: { minHeight: 220, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
});
