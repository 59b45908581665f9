import { useQuery } from '@tanstack/react-query';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { readAnswer } from '@/core/http';
import { SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { appWidth, BulletsPagination, Button, Loaded, Skeleton, useLargeLetters, usePager } from '@/design-system';
import { BenefitsService, productsAnswer, type KelvaroProduct } from '@/features/links';

import { CardOffer } from './CardOffer';

const GAP = 12;
const cardWidth = appWidth / 2 - 24;
const pageWidth = 2 * cardWidth + GAP;

async function getOffers(): Promise<KelvaroProduct[]> {
  return readAnswer(await new BenefitsService().getKelvaroProducts(), productsAnswer, 'offers', []).Data;
}

/** The shop's offers, two side by side; one by one where large letters need the width. */
export function CarouselOffer() {
  const query = useQuery({
    queryKey: ['v1/ecommerce/kelvaro/products'],
    queryFn: () =>
      getOffers().catch((error) => {
        SendError(error);
        throw error;
      }),
  });
  return (
    <Loaded
      query={query}
      loading={<Waiting />}
      failure={{
        noMarginTop: true,
        title: t('BENEFITS.KELVARO.UNABLE_TO_LOAD_OFFERS'),
        subtitle: t('COMMON.PLEASE_TRY_AGAIN_FEW_MOMENTS'),
        buttonText: t('COMMON.TRY_AGAIN'),
      }}
    >
      {(offers) => <Offers offers={offers} />}
    </Loaded>
  );
}

const Waiting = () => (
  <View style={styles.waiting}>
    <View style={styles.page}>
      {[0, 1, 2].map((place) => (
        <Skeleton key={place} rounded radius={8} infinite width={cardWidth} height={320} />
      ))}
    </View>
    <Skeleton rounded infinite width={pageWidth} height={24} />
  </View>
);

function Offers({ offers }: { offers: KelvaroProduct[] }) {
  const perPage = useLargeLetters() ? 1 : 2;
  const pages = offers.flatMap((_, index) => (index % perPage === 0 ? [offers.slice(index, index + perPage)] : []));
  const { index, goTo, scrollProps } = usePager(pages.length, pageWidth + GAP);
  return (
    <View style={styles.block}>
      <ScrollView
        horizontal
        {...scrollProps}
        snapToInterval={pageWidth + GAP}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        style={styles.snapping}
        contentContainerStyle={styles.pages}
      >
        {pages.map((page, position) => (
          <View key={position} style={styles.page}>
            {page.map((offer, place) => (
              // Two offers may bear the same name.
              <View key={place} style={{ width: perPage === 1 ? pageWidth : cardWidth }}>
                <CardOffer offer={offer} />
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      <View style={styles.controls}>
        <Button iconLeft icon="arrow-left-filled" disabled={index === 0} onPress={() => goTo(index - 1)}>
          {t('COMMON.PREVIOUS')}
        </Button>
        <View>
          <BulletsPagination activeItem={index} totalItems={pages.length} />
        </View>
        <Button icon="arrow-right-filled" disabled={index >= pages.length - 1} onPress={() => goTo(index + 1)}>
          {t('COMMON.NEXT')}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  snapping: { scrollSnapType: 'x mandatory', scrollPaddingLeft: 16 } as ViewStyle,
  pages: { gap: GAP, paddingHorizontal: 16 },
  // As wide as two offers, so that the last page can stand where the others stand.
  page: { flexDirection: 'row', gap: GAP, width: pageWidth, scrollSnapAlign: 'start' } as ViewStyle,
  controls: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  waiting: { gap: 12, paddingLeft: 16, overflow: 'hidden' },
});
