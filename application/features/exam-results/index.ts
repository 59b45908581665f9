export { kindOf, type ExamKind } from './reports/examKind';
export {
  examReport,
  FlExamEnum,
  getMostRecentReport,
  isReleased,
  picturesOf,
  reportKey,
  type ExamReport,
} from './reports/examReport';
export type { ReportTrouble } from './reports/reportFile';
export { releaseText } from './reports/releaseText';
export { useReportDesk } from './reports/useReportDesk';
