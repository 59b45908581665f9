import { object, optional, text } from '@/core/fields';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';
import type { LinkResponse } from '@/features/links';

export interface NewMessage {
  /** The code of what it is about. */
  subject: string;
  email: string;
  /** May be empty. */
  phone: string;
  message: string;
}

export const newMessageAnswer = object({
  /** The protocol number of a message that was taken. */
  Ds_registro: optional(text),
  /** Why it was not. */
  detail: optional(text),
});

export class HelpService {
  routes = {
    sendMessage: '/v1/helpdesk/new-sac',
    getFaqUrl: '/v1/links-flow/faq',
    getTeaUrl: '/v1/links-flow/tea-form',
  };

  /** The page of frequent questions. */
  async getFAQUrl(): Promise<HttpResponse<LinkResponse>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getFaqUrl });
  }

  /** Writes to the customer service. */
  async SendMessage(body: NewMessage): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.sendMessage, body, once: true });
  }

  /** The form for a first consultation about the autism spectrum. */
  async getTeaUrl(): Promise<HttpResponse<LinkResponse>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getTeaUrl });
  }
}
