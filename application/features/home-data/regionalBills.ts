import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { CorvaneApiSignedInFactory } from '@/core/http';
import { formatDateStringBR } from '@/core/utils';
import { HttpStatusCode, type SideBarResponse } from '@/core/vocabulary';

import { FinancialInvoiceStatusEnum, type Obligation } from './bills';

interface RegionalBill {
  /** "yyyy-MM-dd" */
  vencimento?: string;
  vencimentoOriginal?: string;
  valor?: number;
  linhaDigitavel?: string;
  status?: string;
  downloadLink?: string;
}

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
  const { statusCode, body } = await CorvaneApiSignedInFactory().request<{ data?: RegionalBill[] }>({
    method: 'get',
    url: '/v1/my-payments-flow/payments/tavernio',
    params: member,
  });
  if (statusCode !== HttpStatusCode.ok) throw new Error(`The regional bills did not come: ${statusCode}`);
  return (body?.data ?? []).map(({ vencimento, vencimentoOriginal, valor, linhaDigitavel, status, ...bill }) => ({
    ...bill,
    flTavernio: true,
    dtVencimento: formatDateStringBR(vencimento || vencimentoOriginal),
    vlObrigacao: valor,
    linhaDigitavel: { cdBarra: linhaDigitavel },
    status: status === 'À Vencer' ? FinancialInvoiceStatusEnum.OPEN : status,
  }));
}
