import { object, optional, text, type ValueOf } from '@/core/fields';
import { readAnswer } from '@/core/http';
import type { Position } from '@/core/platform/location';

import { locationSelectionService } from './LocationSelectionService';

const city = object({ uf: text, name: text, state: text });
const cityAnswer = object({ content: object({ city: optional(city) }) });

/** The city in which a position lies; nothing where there is none. */
export async function findCityAt({ latitude, longitude }: Position): Promise<ValueOf<typeof city> | undefined> {
  const answer = await locationSelectionService().getStateAndCityByGeolocation(latitude, longitude);
  return readAnswer(answer, cityAnswer, 'city')?.content.city;
}
