import { StyleSheet, View } from 'react-native';

import { Text, Together } from '@/design-system';

interface FactProps {
  title: string;
  children?: string | number;
  isLarge?: boolean;
  more?: string | false;
  /** Shows the title also where the back end has nothing to say. */
  isKept?: boolean;
}

export function Fact({ title, children, isLarge = false, more, isKept = false }: FactProps) {
  if (!isKept && (children === undefined || children === '')) return null;
  return (
    <Together style={styles.fact}>
      <Text color="GRAY_SECONDARY">{title}</Text>
      <Text size={isLarge ? 20 : 16} weight={isLarge ? 600 : 400} color="GRAY_DARK">
        {children}
      </Text>
      {more && (
        <Text size={12} color="GRAY_DARK">
          {more}
        </Text>
      )}
    </Together>
  );
}

/** Facts side by side while their letters leave room. */
export const FactPair = (props: { children: React.ReactNode }) => <View style={styles.pair} {...props} />;

const styles = StyleSheet.create({
  fact: { flexGrow: 1, minWidth: '45%', gap: 4 },
  pair: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'flex-start', gap: 16 },
});
