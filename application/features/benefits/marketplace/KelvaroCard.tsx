import { Image, StyleSheet, View } from 'react-native';

import { openAddress } from '@/core/platform/links';
import { useOpening } from '@/core/query';
import { t, Trans } from '@/core/translations';
import { Button, CustomCard, Images, Picture, Text } from '@/design-system';
import { addressIn, BenefitsService } from '@/features/links';

/** Leads to the online shop for members. */
export function KelvaroCard() {
  const { open, isOpening } = useOpening(async () => {
    const address = addressIn(await new BenefitsService().getKelvaroLink());
    if (!address) throw new Error('The shop has no address.');
    return () => openAddress(address);
  });
  const { pravellBanner, bgCardDiscountsPravell } = Images.benefits;
  return (
    <CustomCard style={styles.card}>
      <Picture image={bgCardDiscountsPravell} style={styles.behind} />
      <Image aria-hidden source={pravellBanner.source} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Text role="heading" size={18} weight={600} color="GRAY_DARK">
          {t('BENEFITS.KELVARO.TITLE')}
        </Text>
        <Text size={16} color="GRAY_TEXT">
          <Trans i18nKey="BENEFITS.KELVARO.DESCRIPTION" components={{ 1: <Text weight={600} /> }} shouldUnescape />
        </Text>
        <Button mode="contained" loading={isOpening} onPress={open} style={styles.button}>
          {t('BENEFITS.KELVARO.BUTTON')}
        </Button>
      </View>
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  behind: { position: 'absolute', right: 0, bottom: 0 },
  picture: { width: '100%', height: 150 },
  texts: { gap: 8, padding: 16 },
  button: { marginTop: 8 },
});
