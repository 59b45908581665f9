import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { t } from '@/core/translations';
import { Carousel } from '@/design-system';

import { SkeletonStyled } from '../components/SkeletonStyled';
import { sendBeacon } from './sendBeacon';
import { TourCard, tourCardHeight } from '../cards/TourCard';
import { useBanners } from './useBanners';
import { useIsInViewport } from './useIsInViewport';

/** The strip of banners, which moves on by itself. */
export function Banners() {
  const { banners, isFetchingBanners } = useBanners();
  const { viewRef, isInViewport, checkVisibility } = useIsInViewport();
  const isFocused = useIsFocused();

  if (isFetchingBanners) return <SkeletonStyled height={tourCardHeight} bottom={42} />;
  if (banners.length === 0) return null;
  return (
    <View ref={viewRef} onLayout={checkVisibility}>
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
