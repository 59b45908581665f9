import { list, listOrNone, object, optional, text, withDefault, type ValueOf } from '@/core/fields';
import { t } from '@/core/translations';
import { readAmount } from '@/core/utils';

const record = object({
  dtEmissao: optional(text),
  dsFonteRecebedora: optional(text),
  nuCnpjFonteRecebedora: optional(text),
  nmSocial: withDefault(text, ''),
  nmFontePagadora: withDefault(text, ''),
  dsEnderecoFontePagadora: withDefault(text, ''),
  nuCpfCnpjFontePagadora: withDefault(text, ''),
  cdUsuario: optional(text),
  dsSituacaoUsuario: optional(text),
  nuValorTotalPago: withDefault(text, ''),
  listaValoresPorBeneficiarios: withDefault(
    list(
      object({
        nmSocialBeneficiario: withDefault(text, ''),
        nmBeneficiario: withDefault(text, ''),
        dsTipoBeneficiario: withDefault(text, ''),
        nuVlNominalBeneficiario: withDefault(text, ''),
      }),
    ),
    [],
  ),
});
export type Statement = ValueOf<typeof record>;

export const statementAnswer = object({ impostoDeRenda: listOrNone(record) });

/** Some years have their values in the document only. */
export const isDocumentOnly = ({ nuValorTotalPago }: Statement) => readAmount(nuValorTotalPago) === 0;

/** Who paid, in lines: the name, the number, and the civil name beside a social one. */
export function payerOf({ nmSocial, nmFontePagadora, dsEnderecoFontePagadora, nuCpfCnpjFontePagadora }: Statement) {
  return [
    nmSocial || nmFontePagadora || dsEnderecoFontePagadora,
    nuCpfCnpjFontePagadora.trim(),
    nmSocial && nmFontePagadora && t('MY_FINANCIAL.CIVIL_NAME', { name: nmFontePagadora }),
  ]
    .filter(Boolean)
    .join('\n');
}

/** The years before this one, as far back as the member has the plan; the latest last. */
export function yearsSince(joinedOn = '', thisYear = new Date().getFullYear()): string[] {
  const first = Number(joinedOn.split('/')[2]);
  if (!first) throw new Error('Nobody knows since when the member has the plan.');
  return Array.from({ length: Math.max(0, thisYear - first) }, (_, index) => String(first + index));
}
