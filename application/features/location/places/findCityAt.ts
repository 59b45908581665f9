import { object, optional, text, type ValueOf } from '@/core/fields';
import type { Position } from '@/core/platform/location';

import { locationSelectionService } from './LocationSelectionService';

const city = object({ uf: text, name: text, state: text });
const cityAnswer = object({ content: object({ city: optional(city) }) });

/** The city in which a position lies; nothing where there is none. */
export async function findCityAt({ latitude, longitude }: Position): Promise<ValueOf<typeof city> | undefined> {
  const { statusCode, body } = await locationSelectionService().getStateAndCityByGeolocation(latitude, longitude);
  if (statusCode === 204) return undefined;
  if (statusCode !== 200) throw new Error(`The city of a position was answered by ${statusCode}.`);
  return cityAnswer.read(body, 'city').content.city;
}
