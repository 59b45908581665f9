import { list, object, optional, text, type ValueOf } from '@/core/fields';
import { readAnswer } from '@/core/http';

import { stayService } from '../stay/MyHospitalizationServiceHttp';

const banner = object({
  URL: optional(text),
  campos: object({ minhaInternacao: object({ bannerApp: text }) }),
});
export type Banner = ValueOf<typeof banner>;
const bannersAnswer = object({ listaConteudos: list(banner) });

export async function loadBanners() {
  return readAnswer(await stayService().getHomeBanners(), bannersAnswer, 'banners')?.listaConteudos ?? [];
}
