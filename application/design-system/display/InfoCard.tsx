import { StyleSheet, View } from 'react-native';

import Icon, { type IconName } from '../foundation/Icon';
import { Text } from '../foundation/Text';
import { Together } from '../foundation/Together';
import { useTheme } from '../theme';

export interface InfoCardProps {
  icon: IconName;
  text: string;
  secondText?: string;
  mgTop?: number;
}

/** One fact of a summary: an icon and one or two lines. */
export function InfoCard({ icon, text, secondText, mgTop }: InfoCardProps) {
  const { colors } = useTheme();
  return (
    <Together style={[styles.row, { marginTop: mgTop }]}>
      <Icon name={icon} size={20} color={colors.PRIMARY} style={styles.icon} />
      <View style={styles.lines}>
        <Text color="GRAY_DARK" size={16} lineHeight={22} style={styles.text}>
          {text}
        </Text>
        {secondText ? (
          <Text color="GRAY_PLACEHOLDER" size={14} lineHeight={20.02}>
            {secondText}
          </Text>
        ) : null}
      </View>
    </Together>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  icon: { alignSelf: 'flex-start', marginTop: 4 },
  lines: { flex: 1, gap: 2 },
  text: { paddingVertical: 3 },
});
