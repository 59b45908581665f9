import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { day, list, number, object, optional, text } from '@/core/fields';
import { CorvaneApiSignedInFactory } from '@/core/http';
import { HttpStatusCode, type SideBarResponse } from '@/core/vocabulary';

import { FinancialInvoiceStatusEnum, type Obligation } from './bills';

const regionalBills = object({
  data: list(
    object({
      vencimento: optional(day),
      vencimentoOriginal: optional(day),
      valor: optional(number),
      linhaDigitavel: optional(text),
      status: optional(text),
      downloadLink: optional(text),
    }),
  ),
});

/** By what the regional operator knows a member; nothing for all others. */
export function regionalMember(sideBar?: SideBarResponse) {
  const { flTavernioSaude, credentialCodeTavernio: userCode } = sideBar?.accesses ?? {};
  const birthDate = sideBar?.beneficiary.dtNascimentoUsuarioC;
  const isRegional = appBrand === BrandsTypeEnum.RIRUDIVIR && flTavernioSaude;
  return isRegional && userCode && birthDate ? { userCode, birthDate } : undefined;
}

/** The regional operator's open bills. */
export async function getObligationsListTavernio(member: {
  userCode: string;
  birthDate: string;
}): Promise<Obligation[]> {
  const { statusCode, body } = await CorvaneApiSignedInFactory().request({
    method: 'get',
    url: '/v1/my-payments-flow/payments/tavernio',
    params: member,
  });
  if (statusCode !== HttpStatusCode.ok) throw new Error(`The regional bills did not come: ${statusCode}`);
  const { data } = regionalBills.read(body, 'regional bills');
  return data.map(({ vencimento, vencimentoOriginal, valor, linhaDigitavel, status, ...bill }) => ({
    ...bill,
    flTavernio: true,
    dtVencimento: vencimento || vencimentoOriginal,
    vlObrigacao: valor,
    linhaDigitavel: { cdBarra: linhaDigitavel },
    status: status === 'À Vencer' ? FinancialInvoiceStatusEnum.OPEN : status,
  }));
}
