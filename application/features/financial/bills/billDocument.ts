import { failureOf } from '@/core/http';
import type { DocumentSource } from '@/features/documents';
import type { Obligation } from '@/features/home-data';

import { FinancialService } from '../services/FinancialService';

/** Where a bill's document is; nothing when the partner that keeps it doesn't know the bill. */
export async function documentOf(bill: Obligation): Promise<DocumentSource | undefined> {
  const { cdObrigacao, flMigracao, cdEmpresaParceira, cdObrigacaoOrigem, urlBoletoMigrado, downloadLink } = bill;
  const link = downloadLink || (flMigracao && !cdEmpresaParceira && urlBoletoMigrado);
  if (link) return { link };
  if (!flMigracao || !cdEmpresaParceira) {
    return { path: '/v1/my-payments-flow/payments/pdf', params: { obrigacao: String(cdObrigacao) } };
  }

  const answer = await new FinancialService().recoverPdf({ cdEmpresaParceira });
  if (failureOf(answer) || answer.body?.detail === 'erro') {
    throw new Error(`The partner's bills did not come: ${answer.statusCode}`);
  }
  const invoice = answer.body?.boletos?.find(({ idBoleto }) => String(idBoleto) === String(cdObrigacaoOrigem));
  return (
    invoice && {
      path: '/v1/financial-flow/invoice/pdf',
      params: {
        carteirinha: cdEmpresaParceira,
        numeroDocumento: invoice.numeroDocumento,
        mesReferencia: invoice.competencia,
        idBoleto: invoice.idBoleto,
      },
    }
  );
}
