import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  CustomCard,
  Icon,
  Images,
  Picture,
  Text,
  Together,
  useLargeLetters,
  useTheme,
  type IconName,
} from '@/design-system';

interface StayCardProps {
  title?: string;
  /** What tells this card from others of the same title, for screen readers. */
  about?: string;
  subtitle?: string;
  /** Beside the title. */
  chip?: ReactNode;
  children?: ReactNode;
}

/** The card in which the stay shows everything. */
export function StayCard({ title, about = title, subtitle, chip, children }: StayCardProps) {
  const { colors } = useTheme();
  const hasLargeLetters = useLargeLetters();
  return (
    <CustomCard about={about} borderColor="GRAY_CHIP_ICON" style={styles.card}>
      {title !== undefined && (
        <View style={[styles.header, { borderColor: colors.GRAY_DIVIDER }, hasLargeLetters && styles.above]}>
          <View style={styles.titles}>
            <Text role="heading" size={18} bold weight={600} color="GRAY_DARK" wrap>
              {title}
            </Text>
            {subtitle ? (
              <Text color="GRAY_DARK" wrap>
                {subtitle}
              </Text>
            ) : null}
          </View>
          {chip}
        </View>
      )}
      <View style={styles.content}>{children}</View>
    </CustomCard>
  );
}

interface DataListItemProps {
  title: string;
  subtitle: string;
  /** "crv-logo" is the brand's own mark. */
  iconName: IconName | 'crv-logo';
}

/** A value under its label. */
export function DataListItem({ title, subtitle, iconName }: DataListItemProps) {
  const { colors } = useTheme();
  return (
    <Together style={styles.line}>
      {iconName === 'crv-logo' ? (
        <Picture image={Images.corvaneLogoCardLight} alt="" width={20} height={20} />
      ) : (
        <Icon name={iconName} size={20} color={colors.PRIMARY} />
      )}
      <View style={styles.titles}>
        <Text size={14} color="GRAY_SECONDARY">
          {title}
        </Text>
        <Text color="GRAY_DARK">{subtitle}</Text>
      </View>
    </Together>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, borderBottomWidth: 1 },
  above: { flexDirection: 'column', alignItems: 'flex-start' },
  titles: { flexGrow: 1, flexShrink: 1 },
  content: { gap: 8, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 6 },
});
