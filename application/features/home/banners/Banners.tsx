import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { t } from '@/core/translations';
import { Carousel, useHeldHeight } from '@/design-system';

import { SkeletonStyled } from '../components/SkeletonStyled';
import { sendBeacon } from './sendBeacon';
import { TourCard, tourCardHeight } from '../cards/TourCard';
import { useBanners } from './useBanners';
import { useIsInViewport } from './useIsInViewport';

/** Height of the dots below the pictures. */
const BELOW = 42;

/** The strip of banners, which moves on by itself. */
export function Banners() {
  const { banners, isFetchingBanners } = useBanners();
  const { viewRef, isInViewport, checkVisibility } = useIsInViewport();
  const isFocused = useIsFocused();
  const hasNone = !isFetchingBanners && banners.length === 0;
  const { height, onLayout } = useHeldHeight('banners', tourCardHeight + BELOW, hasNone);

  if (hasNone || (isFetchingBanners && height === 0)) return null;
  if (isFetchingBanners) return <SkeletonStyled height={height - BELOW} bottom={BELOW} />;
  return (
    <View
      ref={viewRef}
      onLayout={(event) => {
        checkVisibility();
        onLayout(event);
      }}
    >
      <Carousel
        data={banners}
        autoPlay={isFocused}
        loop
        initialAnimateHeight={tourCardHeight + 18}
        onSnapToItem={(index) => isInViewport && sendBeacon(banners[index]?.view_url)}
        renderComponent={({ image, url, click_url }, index) => (
          <TourCard
            image={image}
            url={url}
            click_url={click_url}
            label={t('START.BANNER', { number: index + 1, total: banners.length })}
          />
        )}
      />
    </View>
  );
}
