import { useRef, useState } from 'react';

import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import type { BottomDrawerHandle } from '@/design-system';
import { PdfPreview } from '@/features/pdf-preview';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { consultationFlow } from './consultation';
import { tell } from './events';
import { RefundCard } from './RefundCard';
import { refunds, type Refund } from './refunds';
import { RefundTrail } from './RefundTrail';
import { ResultScreen } from './ResultScreen';
import { SearchScreen } from './SearchScreen';

const SearchConsult = () => <SearchScreen of={refunds} />;

function ResultConsult() {
  const { data: hasTrail } = useFeatureFlagQuery(FeatureNameEnum.TIMELINE_CONSULT_REIMBURSEMENT);
  const drawer = useRef<BottomDrawerHandle>(null);
  const [selected, setSelected] = useState<Refund>();
  const open = (refund: Refund) => {
    tell('CLICK_SEE_MORE_CHECK_REFUND');
    setSelected(refund);
    drawer.current?.open();
  };
  return (
    <ResultScreen
      of={refunds}
      renderCard={(refund) => (
        <RefundCard refund={refund} onSeeMore={hasTrail && refund.protocolCode ? () => open(refund) : undefined} />
      )}
    >
      <RefundTrail drawer={drawer} refund={selected} />
    </ResultScreen>
  );
}

const RefundStatementPreview = () => (
  <PdfPreview
    document={consultationFlow.useNeeded('paper')}
    title={t('REIMBURSEMENT.HOLDER_SHORTCUT')}
    onSavePress={() => tell('CLICK_DOWNLOAD_CONSULT_REEMBOLSO')}
  />
);

const { SEARCH_CONSULT_REIMBURSEMENT, RESULT_CONSULT_REIMBURSEMENT, PREVIEW_PDF_REFUND_REIMBURSEMENT } =
  ReimbursementScreensEnum;
const steps = {
  [SEARCH_CONSULT_REIMBURSEMENT]: { Screen: SearchConsult },
  [RESULT_CONSULT_REIMBURSEMENT]: { Screen: ResultConsult, needs: 'search' },
  [PREVIEW_PDF_REFUND_REIMBURSEMENT]: { Screen: RefundStatementPreview, needs: 'paper' },
} as const;

/** What became of the requests for reimbursement. */
export const ReimbursementConsultNavigator = () => <consultationFlow.Flow steps={steps} known={() => ({})} />;
