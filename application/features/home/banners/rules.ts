import { list, listOrNone, number, object, optional, text, withDefault, type ValueOf } from '@/core/fields';

export const bannersAnswer = object({
  listaBanners: list(object({ campos: listOrNone(object({ img_aplicativo: text, link_externo: optional(text) })) })),
});

const ad = object({
  seller_id: text,
  /** Among the ads of the same seller. */
  position: withDefault(number, 0),
  media_url: text,
  destination_url: optional(text),
  view_url: optional(text),
  impression_url: optional(text),
  click_url: optional(text),
});
export type BannerAd = ValueOf<typeof ad>;
export const adsAnswer = object({ app_logged_home_com_banner: list(ad) });

/** One picture of the strip. The last three are addresses to which its appearances are reported. */
export interface BannerItem {
  image: string;
  /** Opened by a press. */
  url?: string;
  view_url?: string;
  impression_url?: string;
  click_url?: string;
}

export interface SegmentationEntry {
  key: string;
  values: string[];
}

/** Facts without a value are left out. */
export function buildSegmentation(facts: Record<string, unknown>): SegmentationEntry[] {
  return Object.entries(facts).flatMap(([name, value]) =>
    value === undefined || value === null
      ? []
      : [{ key: name.toUpperCase(), values: Array.isArray(value) ? value.map(String) : [String(value)] }],
  );
}

/** The operator's own ads and the sold ones take turns, each kind in its own order. */
export function interleaveBanners(ads: readonly BannerAd[]): BannerAd[] {
  const of = (seller: string) =>
    ads.filter(({ seller_id }) => seller_id === seller).sort((a, b) => a.position - b.position);
  const own = of('institucional');
  const sold = of('bid_comercial');
  return Array.from({ length: Math.max(own.length, sold.length) }, (_, index) => [own[index], sold[index]])
    .flat()
    .filter((ad) => ad !== undefined);
}

export const parseImageUrlHttpToHttps = (address: string) => address.replace('http://', 'https://');
