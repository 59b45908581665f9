import { Image, View } from 'react-native';

import { t } from '@/core/translations';
import { writeAmount } from '@/core/utils';
import { Button, createStyles, openLink, Text } from '@/design-system';
import type { KelvaroProduct } from '@/features/links';

export function CardOffer({ offer }: { offer: KelvaroProduct }) {
  const styles = useStyles();
  const { ProductName, SkuImageUrl, Price, ListPrice, Installment, InstallmentValue, ProductLink } = offer;
  const seeOffer = t('BENEFITS.KELVARO.SEE_OFFER');
  return (
    <View style={styles.card}>
      <Image aria-hidden source={{ uri: SkuImageUrl }} resizeMode="contain" style={styles.picture} />
      <Text center color="BLACK" numberOfLines={3}>
        {ProductName}
      </Text>
      <View style={styles.price}>
        {ListPrice && ListPrice !== Price ? (
          <Text
            center
            color="GRAY_SECONDARY"
            textDecoration="line-through"
            spoken={t('BENEFITS.KELVARO.FORMER_PRICE', { value: writeAmount(ListPrice) })}
          >
            {writeAmount(ListPrice)}
          </Text>
        ) : null}
        <Text center size={20} bold color="GRAY_DARK">
          {writeAmount(Price)}
        </Text>
        {Installment && InstallmentValue ? (
          <Text center size={12} color="GRAY_TEXT">
            {t('BENEFITS.KELVARO.INSTALLMENT', { installment: Installment, value: writeAmount(InstallmentValue) })}
          </Text>
        ) : null}
      </View>
      <Button
        mode="contained"
        aria-label={`${seeOffer}: ${ProductName}`}
        onPress={() => void openLink(ProductLink)}
        style={styles.button}
      >
        {seeOffer}
      </Button>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  card: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.GRAY_DIVIDER,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
  picture: { width: 110, height: 110 },
  price: { flexGrow: 1, justifyContent: 'flex-end' },
  button: { width: '100%' },
}));
