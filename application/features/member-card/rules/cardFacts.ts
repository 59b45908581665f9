import { t } from '@/core/translations';
import { convertFirstLetterToUpperCase, readDate } from '@/core/utils';

import type { UserCardRecord } from '../types';
import { ACCOMMODATION_TYPES, INFO_WALLET } from './vocabulary';

const isDay = (text: string) => !Number.isNaN(readDate(text).getTime());

/** Until when some treatments are not covered: a day, a word, or nothing. */
export function partialCoverage(dtCpt?: string): string {
  if (!dtCpt || dtCpt === INFO_WALLET.THERE_IS_NO) return t('USER_CARD.THERE_IS_NOT');
  return isDay(dtCpt) ? `${t('USER_CARD.UNTIL')} ${dtCpt}` : convertFirstLetterToUpperCase(dtCpt);
}

export function accommodation(type?: string): string {
  const isNone = !type || type === ACCOMMODATION_TYPES.NO_ACCOMMODATION;
  return (isNone ? t('USER_CARD.NO_ACCOMMODATION') : type).toUpperCase();
}

export interface Fact {
  title: string;
  content?: string;
}

/** The rows about the plan. */
export function planFacts(card: UserCardRecord, cancellationDate?: string): Fact[] {
  const hasOperator = card.nmOpeContratada !== t('USER_CARD.ERROR_RETRIEVING_OPERATOR_NAME');
  return [
    { title: t('USER_CARD.ADHERENCE'), content: card.dtAdesaoC },
    { title: t('USER_CARD.PARTIAL_COVERAGE'), content: partialCoverage(card.dtCpt) },
    ...(cancellationDate ? [{ title: t('USER_CARD.CANCELLATION'), content: cancellationDate }] : []),
    { title: t('USER_CARD.COMPANY'), content: card.nomeEmpresa },
    { title: t('USER_CARD.PLAN'), content: card.nmPlano },
    { title: t('USER_CARD.NET'), content: card.redeCarteirinha || card.redePlano },
    { title: t('COMMON.USER_CARD_CODE'), content: card.cdUsuarioC },
    { title: t('USER_CARD.ACCOMMODATION_TYPE'), content: accommodation(card.tipoAcomodacaoPlano) },
    ...(hasOperator ? [{ title: t('USER_CARD.HIRED_COMPANY'), content: card.nmOpeContratada }] : []),
    { title: t('USER_CARD.PLAN_RECORD_ANS'), content: card.registroAnsSemMascara || card.registroPlanoAns },
    { title: t('USER_CARD.PLAN_SEGMENTATION'), content: card.segmentacaoPlano },
  ];
}

/** The rows about the beneficiary; two facts share a row. */
export function beneficiaryFacts(card: UserCardRecord): Fact[][] {
  const name = card.nmSocialUsuarioC ? t('USER_CARD.CIVIL_NAME') : t('USER_CARD.NAME');
  return [
    ...(card.nmSocialUsuarioC ? [[{ title: t('USER_CARD.SOCIAL_NAME'), content: card.nmSocialUsuarioC }]] : []),
    [{ title: name, content: card.nmUsuarioC }],
    [
      { title: t('USER_CARD.BIRTH'), content: card.dtNascimentoUsuarioC },
      { title: t('USER_CARD.REGISTRATION'), content: card.nuMatriculaEmpresa },
    ],
    [{ title: t('USER_CARD.CNS'), content: card.nuCNS }],
  ];
}
