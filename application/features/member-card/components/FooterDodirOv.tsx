import { ImageBackground, StyleSheet } from 'react-native';

import { Chip, Text } from '@/design-system';

import { planLineOf } from '../rules/plansConfig';

interface Props {
  numberModelWallet?: string | number;
  title?: string;
  planName?: string;
  height?: number;
}

/** The band of the member's plan line, at the lower end of a card. */
export function FooterDodirOv({ numberModelWallet, title, planName, height = 45 }: Props) {
  const { image, label } = planLineOf(numberModelWallet);
  return (
    <ImageBackground
      source={image.source}
      resizeMode="cover"
      accessible
      role="img"
      aria-label={label}
      style={[styles.band, { minHeight: height }]}
      imageStyle={styles.picture}
    >
      {title ? (
        <Chip size="small" chipTheme="disabled" conatinerStyles={styles.chip}>
          {title}
        </Chip>
      ) : null}
      {planName ? (
        <Text weight={600} color="WHITE">
          {planName}
        </Text>
      ) : null}
    </ImageBackground>
  );
}

const round = { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 };

const styles = StyleSheet.create({
  band: {
    ...round,
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 12,
  },
  picture: round,
  chip: { paddingVertical: 3 },
});
