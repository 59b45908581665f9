import type { ImageRequireSource } from 'react-native';

/** A packaged picture with its size in points and what it shows, for those who cannot see it (nothing: decoration). */
export interface PictureFile {
  source: ImageRequireSource;
  width: number;
  height: number;
  description?: string;
}

export const picture = (
  source: ImageRequireSource,
  width: number,
  height: number,
  description?: string,
): PictureFile => ({
  source,
  width,
  height,
  description,
});
