/*
 * Builds a card around one accent colour, looked up from themeType, which tints the title and the
 * top border. The head holds the titles, an icon and a switch; a divider and the children follow.
 * Outline and selected swap the accent border for a grey one and change the background, leaving
 * the title's colour alone. The switch is the caller's to keep: isSwitchOn goes in and
 * toggleSwitch reports the wanted value.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { capitalizeFirstLetters, ConvertTitleCase } from '@/core/utils';

import CrvDivider from '../foundation/CrvDivider';
import CustomCard, {
  CardType,
  mappedBillingColors,
  type billingColorsEnum,
  type CustomCardProps,
} from '../foundation/CustomCard';
import type { IconName } from '../foundation/Icon';
import { Text, type TextProps } from '../foundation/Text';
import { useTheme } from '../theme';
import { CustomChip } from './CustomChip';
import { PlanChip } from './PlanChip';
import { SwitchButton } from './SwitchButton';
import { ThemedIcon } from './ThemedIcon';

export interface ThemedCardProps extends Omit<CustomCardProps, 'type'> {
  themeType?: keyof typeof billingColorsEnum;
  /**
   * Names the switch for screen readers too, so give it even when customTextElement takes the
   * title's place.
   */
  cardTitle?: string;
  cardTitleColor?: string;
  cardTitleSize?: number;
  cardTitleWeight?: number;
  /**
   * Uses PRIMARY instead of the accent; cardTitleColor still wins over both.
   */
  disableTextTitleColor?: boolean;
  isCapitalized?: boolean;
  titleChip?: string;
  secondaryTitleChip?: string;
  cardSecondaryTitle?: string;
  secondaryTitleWeight?: number;
  /**
   * Spread after the defaults, so its weight or colour wins; its style is merged apart, which
   * keeps the chip's top margin unless it sets one.
   */
  cardSecondaryProps?: TextProps;
  cardSecondaryIsStyledChip?: boolean;
  /**
   * Replaces the chips and both titles; the icon and switch stay beside it.
   */
  customTextElement?: ReactNode;
  cardHeader?: ReactNode;
  iconName?: IconName;
  switchBtn?: boolean;
  isSwitchOn?: boolean;
  toggleSwitch?: (on: boolean) => void;
  hideDivider?: boolean;
  marginVerticalDivider?: number;
  /**
   * Removes only the thick top edge: with outline or selected the card keeps a border of 1 on all
   * sides.
   */
  hideBorder?: boolean;
  outline?: boolean;
  selected?: boolean;
}

/** A card whose colour says what kind of thing it shows. */
export function ThemedCard({
  themeType = 'primary',
  cardTitle = '',
  cardTitleColor,
  cardTitleSize = 20,
  cardTitleWeight = 600,
  disableTextTitleColor = false,
  isCapitalized = false,
  titleChip,
  secondaryTitleChip,
  cardSecondaryTitle,
  secondaryTitleWeight = 600,
  cardSecondaryProps,
  cardSecondaryIsStyledChip = false,
  customTextElement,
  cardHeader,
  iconName,
  switchBtn = false,
  isSwitchOn = false,
  toggleSwitch,
  hideDivider = false,
  marginVerticalDivider = 16,
  hideBorder = false,
  outline = false,
  selected = false,
  children,
  style,
  ...others
}: ThemedCardProps) {
  const { colors } = useTheme();
  // A themeType without a mapped colour falls back to PRIMARY.
  const accent = mappedBillingColors[themeType] ?? 'PRIMARY';
  const titleColor = cardTitleColor ?? colors[disableTextTitleColor ? 'PRIMARY' : accent];
  const border = outline || selected ? colors.GRAY_BORDER : colors[accent];
  // Order matters in the style list, as later entries win: a card both outlined and selected ends
  // up transparent, not grey, and the caller's style overrides them all. The other props follow
  // hideShadow, so a caller can set the shadow itself, while type is left out of the props and
  // stays primary.
  return (
    <CustomCard
      style={[
        !hideBorder && { borderTopWidth: 4, borderColor: border },
        (outline || selected) && { borderWidth: 1, borderTopWidth: hideBorder ? 1 : 4, borderColor: border },
        outline && { backgroundColor: colors.GRAY_20 },
        selected && { backgroundColor: 'transparent' },
        style,
      ]}
      type={CardType.primary}
      hideShadow={selected}
      {...others}
    >
      {cardHeader}
      <View style={styles.head}>
        {customTextElement ?? (
          <View style={styles.titles}>
            {titleChip && <PlanChip planType={titleChip} />}
            <View style={styles.titleRow}>
              {cardTitle ? (
                <Text size={cardTitleSize} weight={cardTitleWeight} customColor={titleColor} wrap>
                  {isCapitalized ? capitalizeFirstLetters(cardTitle) : cardTitle}
                </Text>
              ) : null}
              {secondaryTitleChip && <CustomChip text={ConvertTitleCase(secondaryTitleChip)} />}
            </View>
            {cardSecondaryTitle ? (
              <Text
                weight={secondaryTitleWeight}
                color="GRAY_TEXT"
                {...cardSecondaryProps}
                style={[cardSecondaryIsStyledChip && styles.spaced, cardSecondaryProps?.style]}
              >
                {cardSecondaryTitle}
              </Text>
            ) : null}
          </View>
        )}
        {iconName && <ThemedIcon name={iconName} size={24} themeStyle={themeType} />}
        {switchBtn && <SwitchButton label={cardTitle} value={isSwitchOn} onValueChange={toggleSwitch} />}
      </View>
      {!hideDivider && <CrvDivider spacing={marginVerticalDivider} />}
      {children}
    </CustomCard>
  );
}

/**
 * The titles take the free width and their row wraps, so a long title moves its chip to a new line
 * and leaves the icon and switch in place.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
  titles: { flex: 1, gap: 4 },
  titleRow: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  spaced: { marginTop: 16 },
});
