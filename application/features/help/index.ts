import './texts';

export { handleFaqRedirect, useGetFaqUrlMutation } from './faq';
export { HelpService, type NewMessage, type NewMessageResponse } from './HelpService';
