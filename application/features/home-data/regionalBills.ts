import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { amount, day, listOrNone, object, oneOf, optional, text, word } from '@/core/fields';
import { CorvaneApiSignedInFactory, readAnswer } from '@/core/http';
import type { SideBarResponse } from '@/core/vocabulary';

import { FinancialInvoiceStatusEnum, type Obligation } from './bills';

const TO_COME = 'À Vencer';

const regionalBills = object({
  data: listOrNone(
    object({
      vencimento: optional(day),
      vencimentoOriginal: optional(day),
      valor: optional(amount),
      linhaDigitavel: optional(word),
      status: optional(oneOf({ ...FinancialInvoiceStatusEnum, TO_COME })),
      downloadLink: optional(text),
    }),
  ),
});

/** The credentials by which the regional operator knows a member. Undefined if it doesn't. */
export function regionalCredentials(sideBar?: SideBarResponse) {
  const userCode = sideBar?.accesses.credentialCodeTavernio;
  const birthDate = sideBar?.beneficiary.dtNascimentoUsuarioC;
  return appBrand === BrandsTypeEnum.RIRUDIVIR && userCode && birthDate ? { userCode, birthDate } : undefined;
}

/** The same, for members whose plan is the operator's. */
export const regionalMember = (sideBar?: SideBarResponse) =>
  sideBar?.accesses.flTavernioSaude ? regionalCredentials(sideBar) : undefined;

/** The regional operator's open bills. */
export async function getObligationsListTavernio(member: {
  userCode: string;
  birthDate: string;
}): Promise<Obligation[]> {
  const answer = await CorvaneApiSignedInFactory().request({
    method: 'get',
    url: '/v1/my-payments-flow/payments/tavernio',
    params: member,
  });
  const { data = [] } = readAnswer(answer, regionalBills, 'regional bills') ?? {};
  return data.map(({ vencimento, vencimentoOriginal, valor, linhaDigitavel, status, ...bill }) => ({
    ...bill,
    flTavernio: true,
    dtVencimento: vencimento || vencimentoOriginal,
    vlObrigacao: valor,
    linhaDigitavel: { cdBarra: linhaDigitavel },
    status: status === TO_COME ? FinancialInvoiceStatusEnum.OPEN : status,
  }));
}
