import { removeAccentMarks } from '@/core/utils';

/** The codes under which the back end keeps street types, with what members write for them. The first match counts. */
export const mappedAddressTypes: readonly (readonly [cdTipoLogradouro: string, ...dsTipoLogradouro: string[]])[] = [
  ['ST', 'SETOR'],
  ['LRG', 'LARGO'],
  ['Q', 'QUADRA'],
  ['PSG', 'PASSAGEM'],
  ['AC', 'ACESSO'],
  ['AL', 'ALAMEDA', 'AL'],
  ['AV', 'AVENIDA', 'AV'],
  ['BC', 'BECO'],
  ['CIRC', 'CIRCULAR'],
  ['CJ', 'CONJUNTO', 'CJ', 'CONJ'],
  ['COND', 'CONDOMINIO', 'COND'],
  ['CPO', 'CAMPO'],
  ['EST', 'ESTRADA', 'EST'],
  ['ETA', 'ESTACAO'],
  ['ETD', 'ESTADIO'],
  ['FAV', 'FAVELA'],
  ['FAZ', 'FAZENDA'],
  ['GAL', 'GALERIA'],
  ['GJA', 'GRANJA'],
  ['JD', 'JARDIM'],
  ['LD', 'LADEIRA'],
  ['LG', 'LAGO', 'LG'],
  ['LOT', 'LOTEAMENTO', 'LOT'],
  ['PC', 'PRACA'],
  ['PR', 'PRAIA'],
  ['PRQ', 'PARQUE', 'PRQ', 'PQ'],
  ['R', 'RUA', 'R'],
  ['ROD', 'RODOVIA', 'ROD'],
  ['SIT', 'SITIO', 'SIT'],
  ['TER', 'TERMINAL', 'TERM', 'TER'],
  ['TV', 'TRAVESSA', 'TV'],
  ['VD', 'VIADUTO', 'VD'],
  ['VL', 'VILA', 'VL'],
  ['VLE', 'VALE'],
  ['RET', 'RETORNO'],
];

/** "Av. Paulista" is the type "AV" and the name "Paulista". A street that begins with no known type keeps all its words. */
export function getAddressByGroups(street: string): { addressType: string; addressName: string } {
  const text = street.trim();
  const [, first = '', name = ''] = /^(\S+)\s+(.+)$/.exec(text) ?? [];
  const word = removeAccentMarks(first).replace(/\W/, '').toUpperCase();
  const type = word && mappedAddressTypes.find(([, ...descriptions]) => descriptions.includes(word));
  return type ? { addressType: type[0], addressName: name } : { addressType: '', addressName: text };
}
