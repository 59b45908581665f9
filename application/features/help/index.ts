import './texts';

export { handleFaqRedirect, useGetFaqUrlMutation } from './faq';
export { HelpService, newMessageAnswer, type NewMessage } from './HelpService';
