import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { BottomDrawer, Button, type BottomDrawerHandle } from '@/design-system';

interface Props {
  modalizeRef: RefObject<BottomDrawerHandle | null>;
  name: string;
  onEditPress: () => void;
  /** Without it there is nothing to delete. */
  onDeletePress?: () => void;
}

/** What can be done with an address. */
export function OptionsDrawer({ modalizeRef, name, onEditPress, onDeletePress }: Props) {
  const close = () => modalizeRef.current?.close();
  const then = (action: () => void) => () => {
    close();
    action();
  };
  return (
    <BottomDrawer
      modalRef={modalizeRef}
      HeaderComponent={<BottomDrawer.Header onClose={close}>{name}</BottomDrawer.Header>}
    >
      <View style={styles.buttons}>
        <Button mode="outlined" onPress={then(onEditPress)}>
          {t('COMMON.EDIT')}
        </Button>
        {onDeletePress && (
          <Button mode="outlined" variation="red" onPress={then(onDeletePress)}>
            {t('COMMON.DELETE')}
          </Button>
        )}
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 16, padding: 16 },
});
