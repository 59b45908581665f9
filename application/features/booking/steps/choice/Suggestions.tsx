import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { CardListItem, CrvDivider, Images, Picture, Text, useTheme } from '@/design-system';

import { useBooking } from '../../flow';
import type { Option } from './choices';

interface Props {
  options: readonly Option[];
  onPress: (option: Option) => void;
  hasDescription: (option: Option) => boolean;
  onLearnMore: (option: Option) => void;
}

/** The specialties that most members look for, above the list. */
export function Suggestions({ options, onPress, hasDescription, onLearnMore }: Props) {
  const { colors } = useTheme();
  const isDental = useBooking(({ schedulingType }) => schedulingType === 'ODONTO');
  if (options.length === 0) return null;
  return (
    <View style={styles.cards}>
      <Text role="heading" aria-level={2} weight={600}>
        {t(isDental ? 'SCHEDULE.SUGGESTED_SPECIALTY' : 'SCHEDULE.MOST_REQUESTED')}
      </Text>
      {options.map((option) => (
        <CardListItem
          key={option.name}
          text={ConvertTitleCase(option.name)}
          small={isDental}
          onPress={() => onPress(option)}
          showLearnMore={hasDescription(option)}
          onPressLearnMore={() => onLearnMore(option)}
          style={isDental ? undefined : { backgroundColor: colors.BLUE_CARD_LIGHT }}
        >
          {!isDental && <Picture image={Images.corvaneLogoCard} alt="" width={28} height={28} style={styles.logo} />}
        </CardListItem>
      ))}
      <CrvDivider spacing={8} />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 8, paddingTop: 16 },
  logo: { position: 'absolute', right: 0, bottom: 0 },
});
