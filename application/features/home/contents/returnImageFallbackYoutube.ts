import { settings } from '@/core/settings';

interface Addresses {
  linkImage?: string;
  linkVideo?: string;
}

const isPicture = /\.(jpe?g|png|gif|bmp|webp|svg|tiff?|ico)$/i;

/** A video's cover: its own picture, or else the one that the video service keeps. */
export function returnImageFallbackYoutube({ linkImage, linkVideo }: Addresses): string | undefined {
  if (!linkVideo) return linkImage ?? '';
  const id = linkVideo.split('v=')[1];
  if (!id || isPicture.test(linkImage ?? '')) return linkImage;
  return `${settings.URL_VIDEO_COVERS}/vi/${id}/hqdefault.jpg`;
}
