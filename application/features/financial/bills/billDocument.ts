import { listOrNone, object, optional, text } from '@/core/fields';
import { badStatusOf } from '@/core/http';
import { isSameCode } from '@/core/storage';
import type { DocumentSource } from '@/features/documents';
import type { Obligation } from '@/features/home-data';

import { FinancialService } from '../services/FinancialService';

/** The partner's own list of a migrated contract's bills. `detail` is "erro" after a failure. */
const partnerAnswer = object({
  detail: optional(text),
  boletos: listOrNone(object({ idBoleto: text, numeroDocumento: optional(text), competencia: optional(text) })),
});

/** Where a bill's document is; nothing when the partner that keeps it doesn't know the bill. */
export async function documentOf(bill: Obligation): Promise<DocumentSource | undefined> {
  const { cdObrigacao, flMigracao, cdEmpresaParceira, cdObrigacaoOrigem, urlBoletoMigrado, downloadLink } = bill;
  const link = downloadLink || (flMigracao && !cdEmpresaParceira && urlBoletoMigrado);
  if (link) return { link };
  if (!flMigracao || !cdEmpresaParceira) {
    return { path: '/v1/my-payments-flow/payments/pdf', params: { obrigacao: String(cdObrigacao) } };
  }

  const answer = await new FinancialService().recoverPdf({ cdEmpresaParceira });
  if (badStatusOf(answer)) throw new Error(`The partner's bills did not come: ${answer.statusCode}`);
  const { detail, boletos } = partnerAnswer.read(answer.body || {}, "the partner's bills");
  if (detail === 'erro') throw new Error("The partner's bills could not be looked up.");
  const invoice = boletos.find(({ idBoleto }) => isSameCode(idBoleto, cdObrigacaoOrigem));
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
