import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, Pressable, View } from 'react-native';

import { createStyles, Icon, PressedWhole, Text, useTheme, type IconName, type ThemeColor } from '@/design-system';

const heads = {
  primary: ['group-add', 'PRIMARY_DARK', 'BG_PRIMARY_CARD'],
  secondary: ['group-remove', 'GRAY_66', 'GRAY_BASE_50'],
} satisfies Record<string, [IconName, ThemeColor, ThemeColor]>;

function CardContainer({ children }: { children: ReactNode }) {
  return <View style={useStyles().container}>{children}</View>;
}

function CardHeader({ title, variant }: { title: string; variant: keyof typeof heads }) {
  const { colors } = useTheme();
  const [icon, color, background] = heads[variant];
  return (
    <View style={[useStyles().header, { backgroundColor: colors[background] }]}>
      <Icon name={icon} size={20} color={colors[color]} />
      <Text role="heading" size={12} weight={600} color={color} wrap>
        {title}
      </Text>
    </View>
  );
}

function CardContent({ children }: { children: ReactNode }) {
  return <View style={useStyles().content}>{children}</View>;
}

interface CardBoxProps {
  children: ReactNode;
  hasBorder?: boolean;
  noPadding?: boolean;
  /** Shows when the box is opened. */
  accordionContent?: ReactNode;
}

function CardBox({ children, hasBorder = false, noPadding = false, accordionContent }: CardBoxProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const box = [styles.box, noPadding && styles.narrow, hasBorder && styles.line];
  if (!accordionContent) return <View style={box}>{children}</View>;
  return (
    <View style={box}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.head, pressed && styles.pressed]}
      >
        <View style={styles.headText}>
          <PressedWhole value={true}>{children}</PressedWhole>
        </View>
        <Icon name={isOpen ? 'expand-less-filled' : 'expand-more-filled'} size={32} color={colors.PRIMARY} />
      </Pressable>
      {isOpen && <FadeIn>{accordionContent}</FadeIn>}
    </View>
  );
}

function FadeIn({ children }: { children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const animation = Animated.timing(opacity, { toValue: 1, duration: 300, easing: Easing.ease, useNativeDriver });
    animation.start();
    return () => animation.stop();
  }, [opacity]);
  return <Animated.View style={[useStyles().opened, { opacity }]}>{children}</Animated.View>;
}

/** What happens to one provider. */
export const Card = { Container: CardContainer, Header: CardHeader, Content: CardContent, Box: CardBox };

const useStyles = createStyles((colors) => ({
  container: { overflow: 'hidden', borderRadius: 8, backgroundColor: colors.WHITE },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  content: { gap: 2, paddingBottom: 8 },
  box: { paddingHorizontal: 16, paddingVertical: 12 },
  narrow: { paddingHorizontal: 0, paddingVertical: 8 },
  line: { borderBottomWidth: 1, borderBottomColor: colors.DIVIDER_BG },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  headText: { flex: 1 },
  pressed: { opacity: 0.85 },
  opened: { gap: 4, paddingTop: 4 },
}));
