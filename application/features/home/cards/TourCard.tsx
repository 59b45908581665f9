import { Image, Pressable, StyleSheet } from 'react-native';

import { appWidth, openLink } from '@/design-system';

import { parseImageUrlHttpToHttps, type BannerItem } from '../banners/rules';
import { sendBeacon } from '../banners/sendBeacon';

/** 164 on a phone of usual width; as much as it takes elsewhere, so that no picture is squeezed. */
export const tourCardHeight = ((appWidth - 32) * 164) / 358;

interface TourCardProps extends Pick<BannerItem, 'image' | 'url' | 'click_url'> {
  label: string;
}

/** One banner. */
export function TourCard({ image, url, click_url, label }: TourCardProps) {
  const handleClickOpenLink = () => {
    sendBeacon(click_url);
    if (url) void openLink(url);
  };
  return (
    <Pressable
      role={url ? 'link' : 'img'}
      aria-label={label}
      disabled={!url && !click_url}
      onPress={handleClickOpenLink}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Image
        aria-hidden
        source={{ uri: parseImageUrlHttpToHttps(image) }}
        resizeMode="stretch"
        style={styles.picture}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: tourCardHeight, borderRadius: 4 },
  pressed: { opacity: 0.8 },
});
