import { Image, StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';

import { planLineOf } from '../rules/plansConfig';
import { OwnerChip } from './OwnerChip';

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
    <View style={[styles.band, { minHeight: height }]}>
      <Image source={image.source} resizeMode="cover" accessible role="img" aria-label={label} style={styles.picture} />
      {title ? <OwnerChip>{title}</OwnerChip> : null}
      {planName ? (
        <Text weight={600} color="WHITE">
          {planName}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 4,
    overflow: 'hidden',
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  picture: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
});
