import { t } from '@/core/translations';
import { twoDigits } from '@/core/utils';

import type { AuthorizationRequestDetailsRecord } from '../service/records';

const HOUR = 3_600_000;

/** The hour of a message in UTC−3, wherever the phone is. Without a zone the back end means UTC. */
export function messageTime(text: string): string {
  const instant = new Date(/(Z|[+-]\d{2}:?\d{2})$/i.test(text) ? text : `${text}Z`).getTime();
  if (Number.isNaN(instant)) return '';
  const here = new Date(instant - 3 * HOUR);
  const day = [twoDigits(here.getUTCDate()), twoDigits(here.getUTCMonth() + 1), here.getUTCFullYear()].join('/');
  return `${day} - ${twoDigits(here.getUTCHours())}:${twoDigits(here.getUTCMinutes())}`;
}

/** What a concluded request allows: a line for all that is known. */
export function authorizedLines(details: AuthorizationRequestDetailsRecord): string[] {
  const { dtAutorizacao, dtValidade, procedimento, nmPrestador, endereco, nuFone } = details;
  return [
    dtAutorizacao && dtValidade ? `Senha autorizada em ${dtAutorizacao} válido até ${dtValidade}.` : '',
    procedimento?.nmProcedimento ? `Procedimento Autorizado: ${procedimento.nmProcedimento}.` : '',
    nmPrestador ? `Prestador autorizado: ${nmPrestador}.` : '',
    endereco ? `Situado em ${endereco}. ${nuFone}`.trim() : '',
    t('AUTHORIZATION_AND_SOLICITATIONS.CONCLUDED_ALERT'),
  ].filter(Boolean);
}
