import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { createStyles, Text } from '@/design-system';

const SHOWN = 3000;

/** Shows for a moment what the app has done by itself. It takes room of its own, so that it covers no buttons. */
export function PassingNotice({ children }: { children: string }) {
  const styles = useStyles();
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), SHOWN);
    return () => clearTimeout(timer);
  }, []);
  if (isOver) return null;
  return (
    <View style={styles.strip}>
      <Text aria-live="polite" center color="WHITE">
        {children}
      </Text>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  strip: { paddingVertical: 8, paddingHorizontal: 16, backgroundColor: colors.SNACK_BAR },
}));
