import type { ConsultedProtocol } from '../ConsultingProtocolsService';

const ProtocolTypesEnum = { OMBUDSMAN: 'OUVIDORIA', SAC: 'SAC', FINANCEIRO: 'FINANCEIRO' } as const;
const ProtocolReasonTypesEnum = { REASON_8: 8, REASON_56: 56 } as const;

/** Whether the back end keeps a trail of what happened to a protocol. */
export const hasTrail = ({ tipoProtocolo, motivo }: ConsultedProtocol) =>
  Object.values<string>(ProtocolTypesEnum).includes(tipoProtocolo) ||
  Object.values<number>(ProtocolReasonTypesEnum).includes(motivo);
