import { View } from 'react-native';

import { Text, useFaultInSight } from '@/design-system';

/** What keeps the request from being sent. */
export function Fault({ text }: { text?: string }) {
  const view = useFaultInSight(Boolean(text));
  if (!text) return null;
  return (
    <View ref={view}>
      <Text size={12} color="RED_MID" aria-live="polite">
        {text}
      </Text>
    </View>
  );
}
