import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, Text, type BottomDrawerHandle } from '@/design-system';
import { ChatRoomFlow } from '@/features/online-chat';

import { useGuide } from '../store';
import { NotFoundDrawer } from './NotFoundDrawer';
import { useGuideChat } from './useGuideChat';

/** In the place of a list, when a search leaves nothing of it. */
export function NothingFound({ children }: { children: string }) {
  const openChat = useGuideChat();
  return (
    <View style={styles.nothing}>
      <Text role="heading" size={20} weight={600} center color="GRAY_DARK" aria-live="polite">
        {t('COMMON.RESULTS_NOT_FOUND')}
      </Text>
      <Text size={16} center color="GRAY_TEXT">
        {children}
      </Text>
      <Button mode="outlined" onPress={() => openChat(ChatRoomFlow.SAC)}>
        {t('COMMON.START_CHAT_ONLINE')}
      </Button>
    </View>
  );
}

interface Props {
  /** What the member says by asking for help. */
  question: string;
  title: string;
  description: string;
}

/** Under a list, for who misses something in it. */
export function MissingHelp({ question, ...texts }: Props) {
  const { helpRoom } = useGuide();
  const openChat = useGuideChat();
  const drawer = useRef<BottomDrawerHandle>(null);
  return (
    <>
      <Button mode="outlined" onPress={() => drawer.current?.open()} style={styles.missing}>
        {question}
      </Button>
      <NotFoundDrawer
        modalizeRef={drawer}
        {...texts}
        primaryButton={{ title: t('COMMON.START_CHAT_ONLINE'), onPress: () => openChat(helpRoom) }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  nothing: { gap: 16 },
  missing: { marginTop: 16 },
});
