import { useIsFocused } from '@react-navigation/native';
import { Image, Pressable, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { t } from '@/core/translations';
import { appWidth, BulletsPagination, Button, openLink, Row, usePager, useTheme } from '@/design-system';
import { webAddress } from '@/features/links';

import type { Banner } from './banners';

const GAP = 16;
const width = appWidth - 2 * GAP;

/** Pictures that move on by themselves while the screen is shown. */
export function BannerCarousel({ banners }: { banners: readonly Banner[] }) {
  const { colors } = useTheme();
  const options = { autoPlay: useIsFocused(), interval: 3000, loop: true };
  const { index, goTo, scrollProps } = usePager(banners.length, width + GAP, options);
  return (
    <View style={styles.root}>
      <ScrollView
        horizontal
        {...scrollProps}
        snapToInterval={width + GAP}
        disableIntervalMomentum
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        style={styles.pages}
        contentContainerStyle={styles.row}
      >
        {banners.map(({ URL, campos }, position) => {
          const address = webAddress(URL);
          const label = t('MY_HOSPITALIZATION.HOME.BANNER', { number: position + 1, total: banners.length });
          return (
            <Pressable
              key={position}
              role={address ? 'link' : 'img'}
              aria-label={label}
              disabled={!address}
              onPress={() => address && void openLink(address)}
              style={({ pressed }) => [styles.banner, { backgroundColor: colors.GRAY_10 }, pressed && styles.pressed]}
            >
              <Image source={{ uri: campos.minhaInternacao.bannerApp }} resizeMode="cover" style={styles.picture} />
            </Pressable>
          );
        })}
      </ScrollView>
      <Row contentPosition="space-between" style={styles.controls}>
        <Button compact iconLeft icon="arrow-back" disabled={index === 0} onPress={() => goTo(index - 1)}>
          {t('COMPONENTS.CAROUSEL_V2.PREVIOUS')}
        </Button>
        <BulletsPagination activeItem={index} totalItems={banners.length} style={styles.dots} />
        <Button compact icon="arrow-right" disabled={index === banners.length - 1} onPress={() => goTo(index + 1)}>
          {t('COMPONENTS.CAROUSEL_V2.NEXT')}
        </Button>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { gap: 8, marginHorizontal: -GAP },
  // Browsers know no interval to snap to, but the places to snap to.
  pages: { scrollSnapType: 'x mandatory', scrollPaddingLeft: GAP } as ViewStyle,
  row: { paddingHorizontal: GAP, gap: GAP },
  banner: { width, height: 140, borderRadius: 8, overflow: 'hidden', scrollSnapAlign: 'start' } as ViewStyle,
  pressed: { opacity: 0.8 },
  picture: { width: '100%', height: '100%' },
  controls: { paddingHorizontal: 24 },
  dots: { flex: 1, width: 'auto' },
});
