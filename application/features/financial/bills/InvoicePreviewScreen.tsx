import { useQuery } from '@tanstack/react-query';

import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { getMonthName, getYearFromDateString } from '@/core/utils';
import { CustomHeader, Layout, Loading, MessageDialog } from '@/design-system';
import { getDocument } from '@/features/documents';
import { dueTime } from '@/features/home-data';
import { PdfPreview, PreviewPdfFile } from '@/features/pdf-preview';
import { goBack } from '@/navigation/moves';

import { getObligationsList } from '../services/myFinance';
import { documentOf } from './billDocument';

/** The open bill that is due last. Null without an open bill. */
async function getSecondCopy() {
  try {
    const dated = (await getObligationsList()).filter(({ dtVencimento }) => dtVencimento);
    const [bill] = dated.sort((a, b) => dueTime(b) - dueTime(a));
    if (!bill) return null;
    const source = await documentOf(bill);
    if (!source) throw new Error('The bill has no document');
    const day = bill.dtPrevista || bill.dtVencimento || '';
    const month = { month: getMonthName(day)?.toLowerCase() ?? '', year: getYearFromDateString(day) };
    const document = { source: { bytes: await getDocument(source) }, kind: 'bill' } as const;
    return { document, title: t('MY_FINANCIAL.MONTH_OF_YEAR', month) };
  } catch (error) {
    SendError(error);
    throw error;
  }
}

interface InvoicePreviewProps {
  route: { params?: { secondCopy?: boolean; carried?: string } };
}

/** A document that it is handed, or the second copy of the last bill, which it gets by itself. No way leads here. */
export function InvoicePreviewScreen({ route }: InvoicePreviewProps) {
  const memberCode = useAuth().selectedBeneficiary?.cdUsuarioC;
  const { data, isLoading } = useQuery({
    queryKey: ['secondCopy', memberCode],
    queryFn: getSecondCopy,
    enabled: Boolean(route.params?.secondCopy),
    gcTime: 0,
    refetchOnWindowFocus: false,
  });
  if (data) return <PdfPreview {...data} />;
  if (route.params?.carried) return <PreviewPdfFile route={route} />;
  const hasNoBill = data === null;
  const title = t(isLoading ? 'COMMON.LOADING' : 'MY_FINANCIAL.PDF_PREVIEW');
  return (
    <Layout backgroundColor="WHITE" header={<CustomHeader title={title} leftButtonAction={goBack} />}>
      {isLoading ? (
        <Loading text={t('COMMON.LOADING')} />
      ) : (
        <MessageDialog
          title={t(hasNoBill ? 'MY_FINANCIAL.INVOICE_NOT_FOUND' : 'COMMON.WARNING')}
          onDismiss={goBack}
          iconType={hasNoBill ? 'notFound' : 'info-filled'}
          heading={t(
            hasNoBill ? 'MY_FINANCIAL.DONT_HAVE_INVOICES_IN_CONTRACT' : 'MY_FINANCIAL.UNABLE_TO_PROCEED_WITH_REQUEST',
          )}
          textSize={18}
          text={t(
            hasNoBill
              ? 'MY_FINANCIAL.CHANGE_CONTRACTS_AND_TRY_AGAIN'
              : 'MY_FINANCIAL.AN_ERROR_OCCURRED_WHILE_PROCESSING',
          )}
          button={t(hasNoBill ? 'COMMON.CLOSE' : 'COMPONENTS.FEEDBACK_REQUEST_ERROR.BUTTON')}
        />
      )}
    </Layout>
  );
}
