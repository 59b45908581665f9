import { Image, Pressable, StyleSheet } from 'react-native';

import { openLink } from '@/design-system';

import { parseImageUrlHttpToHttps, type BannerItem } from '../banners/rules';
import { sendBeacon } from '../banners/sendBeacon';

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
  // 164 high on a phone of usual width; as high as it takes elsewhere, so that no picture is squeezed.
  picture: { width: '100%', aspectRatio: 358 / 164, borderRadius: 4 },
  pressed: { opacity: 0.8 },
});
