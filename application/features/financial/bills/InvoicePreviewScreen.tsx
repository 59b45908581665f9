import { useQuery } from '@tanstack/react-query';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { getMonthName, getYearFromDateString } from '@/core/utils';
import { CustomHeader, Layout, Loaded, Loading, MessageDialog } from '@/design-system';
import { dueTime } from '@/features/home-data';
import { PdfPreview, PreviewPdfFile } from '@/features/pdf-preview';
import { goBack } from '@/navigation/moves';

import { getObligationsList } from '../services/myFinance';
import { documentOf } from './billDocument';

/** The open bill that is due last. */
async function getSecondCopy() {
  const dated = (await getObligationsList()).filter(({ dtVencimento }) => dtVencimento);
  const [bill] = dated.sort((a, b) => dueTime(b) - dueTime(a));
  const source = bill && (await documentOf(bill));
  if (!source) return null;
  const day = bill.dtPrevista || bill.dtVencimento || '';
  const month = { month: getMonthName(day)?.toLowerCase() ?? '', year: getYearFromDateString(day) };
  return { document: { source, kind: 'bill' } as const, title: t('MY_FINANCIAL.MONTH_OF_YEAR', month) };
}

interface InvoicePreviewProps {
  route: { params?: { secondCopy?: boolean; carried?: string } };
}

/** A document that it is handed, or the second copy of the last bill, which it gets by itself. No way leads here. */
export function InvoicePreviewScreen({ route }: InvoicePreviewProps) {
  return route.params?.secondCopy ? <SecondCopy /> : <PreviewPdfFile route={route} />;
}

function SecondCopy() {
  const memberCode = useAuth().selectedBeneficiary?.cdUsuarioC;
  const query = useQuery({ queryKey: ['secondCopy', memberCode], queryFn: getSecondCopy });
  const failure = {
    title: t('MY_FINANCIAL.UNABLE_TO_PROCEED_WITH_REQUEST'),
    subtitle: t('MY_FINANCIAL.AN_ERROR_OCCURRED_WHILE_PROCESSING'),
  };
  if (query.data) return <PdfPreview {...query.data} failure={failure} />;
  return (
    <Layout
      backgroundColor="WHITE"
      header={<CustomHeader title={t('MY_FINANCIAL.PDF_PREVIEW')} leftButtonAction={goBack} />}
    >
      <Loaded query={query} loading={<Loading text={t('COMMON.LOADING')} />} failure={failure}>
        {() => (
          <MessageDialog
            title={t('MY_FINANCIAL.INVOICE_NOT_FOUND')}
            onDismiss={goBack}
            iconType="notFound"
            heading={t('MY_FINANCIAL.DONT_HAVE_INVOICES_IN_CONTRACT')}
            textSize={18}
            text={t('MY_FINANCIAL.CHANGE_CONTRACTS_AND_TRY_AGAIN')}
            button={t('COMMON.CLOSE')}
          />
        )}
      </Loaded>
    </Layout>
  );
}
