import { ReimbursementScreensEnum } from '@/navigation/names';

import { consultationFlow } from './consultation';
import { EstimateCard } from './EstimateCard';
import { estimates } from './estimates';
import { ResultScreen } from './ResultScreen';
import { SearchScreen } from './SearchScreen';

const SearchPreviewConsult = () => <SearchScreen of={estimates} />;
const ResultPreviewConsult = () => (
  <ResultScreen of={estimates} renderCard={(estimate) => <EstimateCard estimate={estimate} />} />
);

const steps = {
  [ReimbursementScreensEnum.SEARCH_PREVIEW_CONSULT_REIMBURSEMENT]: { Screen: SearchPreviewConsult },
  [ReimbursementScreensEnum.RESULT_PREVIEW_CONSULT_REIMBURSEMENT]: { Screen: ResultPreviewConsult, needs: 'search' },
} as const;

/** The estimates that were asked for. */
export const ReimbursementPreviewConsultNavigator = () => <consultationFlow.Flow steps={steps} known={() => ({})} />;
