import { Image, type ImageProps } from 'react-native';

import type { PictureFile } from '@/assets/picture';

export interface PictureProps extends Omit<ImageProps, 'source' | 'src' | 'width' | 'height' | 'alt'> {
  image: PictureFile;
  /** Either one alone keeps the proportions. */
  width?: number;
  height?: number;
  /** What to say instead of the picture's own description; an empty text makes it decoration. */
  alt?: string;
}

/** A picture of the app, in its own size unless told otherwise: `<Picture image={Images.emptyState} />` */
export function Picture({ image, width, height, alt = image.description, style, ...others }: PictureProps) {
  const size = {
    width: width ?? (height === undefined ? image.width : (height * image.width) / image.height),
    height: height ?? (width === undefined ? image.height : (width * image.height) / image.width),
  };
  return (
    <Image
      source={image.source}
      resizeMode="contain"
      {...(alt ? { accessible: true, role: 'img' as const, 'aria-label': alt } : { 'aria-hidden': true })}
      style={[size, style]}
      {...others}
    />
  );
}
