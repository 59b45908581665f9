import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomDrawer, Button, Text, type BottomDrawerHandle, type IconName } from '@/design-system';

interface Action {
  title: string;
  icon?: IconName;
  onPress: () => void;
}

interface Props {
  modalizeRef: RefObject<BottomDrawerHandle | null>;
  title: string;
  description: string;
  primaryButton?: Action;
  secondaryButton?: Action;
}

/** Help for who misses something in a list. */
export function NotFoundDrawer({ modalizeRef, title, description, primaryButton, secondaryButton }: Props) {
  const buttons = [
    { mode: 'outlined' as const, action: primaryButton },
    { mode: 'contained' as const, action: secondaryButton },
  ];
  return (
    <BottomDrawer
      modalRef={modalizeRef}
      HeaderComponent={<BottomDrawer.Header onClose={() => modalizeRef.current?.close()}>{title}</BottomDrawer.Header>}
      FooterComponent={
        <View style={styles.buttons}>
          {buttons.map(
            ({ mode, action }) =>
              action && (
                <Button key={mode} mode={mode} icon={action.icon} onPress={action.onPress}>
                  {action.title}
                </Button>
              ),
          )}
        </View>
      }
    >
      <Text size={16} color="GRAY_DARK" style={styles.text}>
        {description}
      </Text>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  buttons: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
});
