import './texts';

export { HelpService, type FaqUrlResponse } from './HelpService';
