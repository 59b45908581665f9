import '../texts';

export { ExamResultsNavigator } from './ExamResultsNavigator';
