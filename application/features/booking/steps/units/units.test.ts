import '../../texts';

import { t } from '@/core/translations';
import {
  digitalUnit,
  NetworkType,
  type Booking,
  type BookingKind,
  type BookingProviderUnit,
  type FoundUnits,
  type ScheduleDistrict,
  type Source,
  type UnitSearch,
} from '@/features/booking-core';

import { blocksOf, type Block } from './blocks';
import { searchUnits, type Found } from './search';
import { distanceText } from './whereabouts';

const unit = (name: string, more: Partial<BookingProviderUnit> = {}): BookingProviderUnit => ({
  code: name,
  name,
  telemedicine: false,
  networkType: NetworkType.InternalizedNetwork,
  ...more,
});
const [own, near, far] = [unit('own'), unit('near', { distance: 2 }), unit('far', { distance: 30 })];
const called = unit('called', { networkType: NetworkType.SupportNetwork });
const names = (units: BookingProviderUnit[]) => units.map(({ name }) => name).join();

const byHand = { byManual: true, nmCidade: 'FORTALEZA', cdUf: 'CE' };
const inNeighborhoods = { ...byHand, neighborhoods: [{ district: 'ALDEOTA' }] };
const phone = { lat: -3.7, long: -38.5, byManual: false };

interface Case {
  kind?: BookingKind;
  at?: ScheduleDistrict;
  /** What each distance brings: units of the place, and those within it. Null is a failure. */
  answers: Record<number, [place: BookingProviderUnit[], near: BookingProviderUnit[]] | null>;
  /** Of the flow that can ask: whether there are units farther away. */
  farther?: boolean;
  filter?: Partial<UnitSearch>;
}

async function search({ kind = 'HEALTH', at = byHand, answers, filter = {}, ...rest }: Case) {
  const asked: (number | string)[] = [];
  const source = {
    getUnits: async (_: Booking, { radius }: UnitSearch): Promise<FoundUnits> => {
      asked.push(radius);
      const found = answers[radius];
      if (found === null) throw new Error('lost');
      const [location, around] = found ?? [[], []];
      return { location, radius: around, isClosedSpecialty: false };
    },
    ...('farther' in rest && {
      getPartners: async () => ({ support: [], accredited: [] }),
      hasUnitsFarther: async () => {
        asked.push('?');
        return rest.farther;
      },
    }),
  } as Partial<Source> as Source;
  const booking = { schedulingType: kind, scheduleData: { district: at } };
  const found = await searchUnits(source, booking, { distance: filter.radius ?? 0, neighborhood: filter.neighborhood });
  return `${asked.join(' ')}: ${names(found.place)}/${names(found.near)} ${found.distance}`;
}

const digital = digitalUnit.name;

test.each<[string, Case, string]>([
  // With partners apart, and a question before the search is widened.
  ['own units', { answers: { 0: [[own], []] }, farther: true }, '0: own/ 0'],
  ['none, but farther', { answers: { 25: [[], [near]] }, farther: true }, '0 ? 25: /near 25'],
  ['none anywhere', { answers: {}, farther: false }, '0 ?: / 50'],
  ['nobody knows whether farther', { answers: { 25: [[], [near]] }, farther: undefined }, '0 ? 25: /near 25'],
  ['partners only', { answers: { 0: [[called], []], 25: [[called], [near]] }, farther: true }, '0 ? 25: /near 25'],
  ['none, around the phone', { at: phone, answers: { 0: [[], [near]] }, farther: true }, '0: /near 0'],
  [
    'from afar only',
    { answers: { 0: [[digitalUnit], []], 25: [[digitalUnit], [near]] }, farther: true },
    `0 25: ${digital}/near 25`,
  ],
  [
    'none in the neighbourhood of the filter',
    { at: phone, answers: {}, farther: true, filter: { neighborhood: { district: 'CENTRO' } } },
    '0: / 0',
  ],
  ['none within the distance of the filter', { answers: {}, farther: true, filter: { radius: 35 } }, '35: / 35'],
  // All others.
  ['none', { kind: 'EXAM', answers: { 25: [[], [near]] } }, '0 25: /near 25'],
  ['none in the neighbourhoods', { kind: 'EXAM', at: inNeighborhoods, answers: { 25: [[], [near]] } }, '0: / 0'],
  [
    'partners only, in neighbourhoods',
    { at: inNeighborhoods, answers: { 0: [[called], []], 25: [[called], [near]] } },
    '0 25: called/near 25',
  ],
  ["a dentist's partners", { kind: 'ODONTO', answers: { 0: [[called], []] } }, '0: called/ 0'],
  ['who sees from afar', { kind: 'TELECONSULTATION', answers: {} }, '0: / 0'],
  // The second search fails.
  ['partners only', { answers: { 0: [[called], []], 25: null } }, '0 25: called/ 0'],
  ['from afar only', { answers: { 0: [[digitalUnit], []], 25: null }, farther: true }, `0 25: ${digital}/ 0`],
])('searches: %s', async (_, given, expected) => expect(await search(given)).toBe(expected));

test.each([0, 25])('a search fails if nothing was found before: %s km', async (distance) => {
  await expect(search({ kind: 'EXAM', answers: { [distance]: null } })).rejects.toThrow('lost');
});

const say = (block: Block) => {
  if ('unit' in block) return `${block.is}(${block.unit.name})`;
  return 'text' in block ? `${block.is}(${t(block.text)})` : block.is;
};
interface Shown extends Partial<Found> {
  kind?: BookingKind;
  partners?: BookingProviderUnit[] | 'missing' | 'awaited';
  search?: string;
  isAroundPhone?: boolean;
}
const show = ({ kind = 'HEALTH', partners, search: typed = '', isAroundPhone = false, ...found }: Shown) =>
  blocksOf({
    kind,
    found: { place: [], near: [], distance: 0, isWithoutOwn: false, isClosedSpecialty: false, ...found },
    partners: Array.isArray(partners) ? { support: partners, accredited: [] } : partners,
    search: typed,
    isAroundPhone,
  })
    .filter(({ is }) => is !== 'title' && is !== 'notice' && is !== 'divider')
    .map(say)
    .join(' ');

const blocked = { ...digitalUnit, especialidadeBloqueada: true };

test.each<[string, Shown, string]>([
  [
    'all groups',
    { place: [digitalUnit, own], near: [near], distance: 25, partners: [called] },
    `remote(${digital}) own(own) count own(near) filter partner(called)`,
  ],
  ['own units near the phone', { place: [own], partners: [called], isAroundPhone: true }, 'own(own) partner(called)'],
  ['nothing', { partners: [] }, 'empty'],
  ['own units, but no word of partners', { place: [own], partners: 'missing' }, 'own(own) filter partnersMissing'],
  ['no word of partners', { partners: 'missing', distance: 50 }, 'partnersMissing'],
  ['own units while partners are awaited', { place: [own], partners: 'awaited' }, 'own(own) filter partnersMissing'],
  ['nobody to visit yet', { place: [digitalUnit], partners: 'awaited' }, `remote(${digital}) partnersMissing`],
  ['no word of own units while partners are awaited', { isMissing: true, partners: 'awaited' }, 'ownMissing'],
  ['partners, but no word of own units', { isMissing: true, partners: [called] }, 'ownMissing filter partner(called)'],
  ['no word of any units', { isMissing: true, partners: [] }, 'ownMissing'],
  ['no word of units for exams', { kind: 'EXAM', isMissing: true }, 'ownMissing'],
  ['partners only, as far as can be', { partners: [called], distance: 50, isWithoutOwn: true }, 'partner(called)'],
  ['from afar only', { place: [digitalUnit], partners: [], distance: 25 }, `remote(${digital}) noVisits changePlace`],
  ['from afar, but blocked', { place: [blocked], partners: [], distance: 25 }, `remote(${digital}) closed changePlace`],
  ['a closed specialty with partners', { isClosedSpecialty: true, partners: [called], distance: 50 }, 'empty'],
  ['a search that only a partner fits', { place: [own], partners: [called], search: 'CÁLL' }, 'filter partner(called)'],
  ['a search that nothing fits', { place: [own], partners: [called], search: 'x' }, 'empty'],
  // One list for all.
  ['exams, by distance', { kind: 'EXAM', place: [far, near] }, 'own(near) own(far) filter'],
  [
    'exams at a distance from the phone',
    { kind: 'EXAM', place: [far], near: [near], distance: 25, isAroundPhone: true },
    'count own(near) filter',
  ],
  [
    'exams at a distance from a city',
    { kind: 'EXAM', place: [far], near: [near], distance: 25 },
    'own(far) count own(near) filter',
  ],
  ['visits, by name', { place: [own, called, unit('Ávila')].filter((one) => one !== called) }, 'own(Ávila) own(own)'],
  ['visits, none within the distance', { place: [own], distance: 25 }, 'noneWithin filter'],
  [
    'visits at partners',
    { place: [called], near: [near], distance: 25 },
    'count own(near) filter called partner(called)',
  ],
  ['dentists who are called', { kind: 'ODONTO', place: [called], distance: 25 }, 'partner(called)'],
])('shows %s', (_, given, expected) => expect(show(given)).toBe(expected));

test.each([
  [phone, '2.0 km de você'],
  [{ ...byHand, nmTipoLocal: 'ZONA' }, '2.0 km do bairro Centro'],
  [byHand, '2.0 km da região central de Fortaleza'],
])('tells from where a distance counts: %j', (district, expected) => {
  expect(distanceText({ ...near, referencePoint: 'CENTRO' }, district)).toBe(expected);
  expect(distanceText({ ...near, distance: 0 }, district)).toBe('');
});
