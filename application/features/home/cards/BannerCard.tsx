import { Pressable } from 'react-native';

import type { PictureFile } from '@/assets/picture';
import { appWidth, Picture } from '@/design-system';

interface BannerCardProps {
  image: PictureFile;
  onPress: () => void;
}

/** A picture of the app that leads somewhere. */
export function BannerCard({ image, onPress }: BannerCardProps) {
  return (
    <Pressable
      role="button"
      aria-label={image.description}
      onPress={onPress}
      style={({ pressed }) => pressed && { opacity: 0.7 }}
    >
      <Picture image={image} alt="" width={appWidth - 32} />
    </Pressable>
  );
}
