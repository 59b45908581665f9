import { StyleSheet, useWindowDimensions, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import Icon, { type IconName } from '../foundation/Icon';
import { Text } from '../foundation/Text';
import { Together } from '../foundation/Together';
import { Row } from '../overlay/Row';
import { colors, type ThemeColor } from '../theme';

export interface TextBoxProps {
  title?: string;
  titleColor?: ThemeColor;
  titleSize?: number;
  content?: string;
  contentColor?: ThemeColor;
  contentSize?: number;
  icon?: IconName;
  iconSize?: number;
  /** one of two in a row that wraps: below the other one where letters are too large for both */
  isHalf?: boolean;
  textAlign?: TextStyle['textAlign'];
  rowStyle?: StyleProp<ViewStyle>;
}

/** A look for boxes that are read for their value: the label steps back. */
export const valueFirst = {
  titleSize: 14,
  titleColor: 'GRAY_TEXT',
  contentSize: 16,
  contentColor: 'GRAY_DARK',
} satisfies TextBoxProps;

/** A label over its value. */
export function TextBox({
  title,
  titleColor = 'PRIMARY_TEXT',
  titleSize = 16,
  content,
  contentColor = 'GRAY_TEXT',
  contentSize = 14,
  icon,
  iconSize,
  isHalf,
  textAlign = 'auto',
  rowStyle,
}: TextBoxProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <Together style={[styles.column, isHalf && [styles.half, { flexBasis: 100 * fontScale }]]}>
      <Row alignPosition="flex-start" gap={8} fillSpace style={[styles.row, icon && styles.besideIcon, rowStyle]}>
        {/* The same blue in every plan line. */}
        {icon && <Icon name={icon} size={iconSize || 24} color={colors.PRIMARY} />}
        <View style={styles.texts}>
          <Text size={titleSize} color={titleColor} textAlign={textAlign}>
            {title}
          </Text>
          <Text size={contentSize} color={contentColor} textAlign={textAlign} style={styles.content}>
            {content}
          </Text>
        </View>
      </Row>
    </Together>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start' },
  half: { flexGrow: 1, flexShrink: 1 },
  // A long word breaks rather than leave the box.
  row: { maxWidth: '100%' },
  besideIcon: { paddingRight: 26 },
  texts: { flexShrink: 1 },
  content: { maxWidth: 325 },
});
