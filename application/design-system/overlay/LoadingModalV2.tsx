import { ActivityIndicator, Text } from 'react-native';

import { Modal } from './Modal';

export type LoadingModalProps = { visible: boolean; text?: string };

/** Blocks the screen until the caller hides it. */
export function LoadingModalV2({ visible, text }: LoadingModalProps) {
  return (
    <Modal visible={visible} removeMaxHeight>
      <ActivityIndicator />
      <Text>{text}</Text>
    </Modal>
  );
}
