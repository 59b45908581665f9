import { t } from '@/core/translations';
import { readDate } from '@/core/utils';

import type { ConsultedProtocol } from '../ConsultingProtocolsService';

/** What the member chooses is what the chips say. */
const ALL = t('COMMON.ALL');
const NEWEST = t('COMMON.LASTEST');
const OLDEST = t('COMMON.OLDER');

export const filterDefaultValues = { protocolType: ALL, status: ALL, sort: NEWEST };
export type ProtocolFilter = typeof filterDefaultValues;

export const countChanges = (filter: ProtocolFilter) =>
  (Object.keys(filterDefaultValues) as (keyof ProtocolFilter)[]).filter(
    (name) => filter[name] !== filterDefaultValues[name],
  ).length;

/** What can be chosen of these protocols, in the order in which it occurs. */
export function optionsOf(protocols: ConsultedProtocol[]) {
  const distinct = (values: (string | undefined)[]) =>
    protocols.length > 0 ? [ALL, ...new Set(values.filter((value) => value))] : [];
  return {
    sort: [NEWEST, OLDEST],
    type: distinct(protocols.map(({ tipoProtocolo }) => tipoProtocolo)),
    status: distinct(protocols.map(({ statusDescricao }) => statusDescricao)),
  };
}

/** Equal dates keep the back end's order, and what has no readable date stands at the end. */
export function applyFilter(protocols: ConsultedProtocol[], { protocolType, status, sort }: ProtocolFilter) {
  const direction = sort === OLDEST ? 1 : -1;
  return protocols
    .filter(
      ({ tipoProtocolo, statusDescricao }) =>
        (protocolType === ALL || tipoProtocolo === protocolType) && (status === ALL || statusDescricao === status),
    )
    .map((protocol) => ({ protocol, time: readDate(protocol.dtAtendimento).getTime() }))
    .sort((one, other) => {
      if (Number.isNaN(one.time) || Number.isNaN(other.time)) {
        return Number(Number.isNaN(one.time)) - Number(Number.isNaN(other.time));
      }
      return direction * (one.time - other.time);
    })
    .map(({ protocol }) => protocol);
}
