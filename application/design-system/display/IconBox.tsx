import { View, type StyleProp, type ViewStyle } from 'react-native';

import { capitalizeOnlyFirstLetter, ConvertTitleCase } from '@/core/utils';

import Icon, { type IconName } from '../foundation/Icon';
import { SpacerVertical } from '../foundation/Spacer';
import { Text } from '../foundation/Text';
import { Together } from '../foundation/Together';
import { Row } from '../overlay/Row';
import { useTheme, type ThemeColor } from '../theme';

export interface IconBoxProps {
  iconName: IconName;
  iconSize?: number;
  iconColor?: ThemeColor;
  title?: string;
  titleSize?: number;
  titleColor?: ThemeColor;
  titleLineHeight?: number;
  capitalizeTitle?: boolean;
  subtitle?: string;
  subtitleSize?: number;
  subtitleColor?: ThemeColor;
  rawSubtitle?: boolean;
  /** The subtitle above the title. */
  inverted?: boolean;
  widthAuto?: boolean;
  padding?: boolean;
  gapIcon?: number;
  topSpacerVertical?: boolean;
  contentStyles?: StyleProp<ViewStyle>;
}

/** One labelled fact beside its icon. */
export function IconBox({
  iconName,
  iconSize = 24,
  iconColor = 'primary',
  title,
  titleSize = 16,
  titleColor = 'GRAY_DARK',
  titleLineHeight,
  capitalizeTitle = true,
  subtitle,
  subtitleSize = 14,
  subtitleColor = 'GRAY_TEXT',
  rawSubtitle = false,
  inverted = false,
  widthAuto = false,
  padding = false,
  gapIcon = 0,
  topSpacerVertical = true,
  contentStyles,
}: IconBoxProps) {
  const { colors } = useTheme();
  const lineHeight = titleLineHeight || undefined;
  const lines = [
    title ? (
      <Text key="title" color={titleColor} size={titleSize} lineHeight={lineHeight}>
        {capitalizeTitle ? ConvertTitleCase(title) : title}
      </Text>
    ) : null,
    subtitle ? (
      <Text key="subtitle" color={subtitleColor} size={subtitleSize} lineHeight={lineHeight}>
        {rawSubtitle ? subtitle : capitalizeOnlyFirstLetter(subtitle)}
      </Text>
    ) : null,
  ];
  return (
    <Together style={{ width: widthAuto ? 'auto' : '100%', marginTop: padding ? 16 : 0 }}>
      {topSpacerVertical && <SpacerVertical size={8} />}
      <Row alignPosition="flex-start" gap={gapIcon} fillSpace={widthAuto}>
        <Icon name={iconName} size={iconSize} color={colors[iconColor]} />
        <View style={[{ marginLeft: 10, flexShrink: 1 }, contentStyles]}>{inverted ? lines.reverse() : lines}</View>
      </Row>
    </Together>
  );
}
