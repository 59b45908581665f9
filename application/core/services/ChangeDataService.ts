import { object, optional, text, type ValueOf } from '@/core/fields';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

const address = object({
  cdUsuario: optional(text),
  nmTipoLogradouro: optional(text),
  nmRua: optional(text),
  nuEndereco: optional(text),
  dsComplemento: optional(text),
  nmBairro: optional(text),
  nmCidade: optional(text),
  nmUf: optional(text),
  nuCep: optional(text),
});
export type AddressRecord = ValueOf<typeof address>;

const contacts = object({
  email: optional(text),
  /** The mobile phone's number, only its digits. */
  telefone: optional(text),
  endereco: optional(address),
});
export type ContactsRecord = ValueOf<typeof contacts>;
export const contactsAnswer = object({ contato: optional(contacts) });

/** The address that belongs to a postal code. Each part may be empty. */
export type AddressByZipCode = Pick<AddressRecord, 'nmTipoLogradouro' | 'nmRua' | 'nmBairro' | 'nmCidade' | 'nmUf'>;

export interface SaveAddressRequest {
  cdUsuario: string;
  dsComplemento: string;
  flTipoEndereco: '1';
  nmBairro: string;
  nmCidade: string;
  nmRua: string;
  /** Empty if the address has no number. */
  nuEndereco: string;
  /** The code for the type of street, such as "AV". Empty if the type is unknown. */
  nmTipoLogradouro: string;
  nuCep: string;
  nmUf: string;
}

/** Whether a code was sent to the new phone or e-mail address. The misspelt name is the back end's. */
export interface CodeSentResponse {
  sucess?: boolean;
}

/** When the back end refuses, `detail` contains a JSON text with the reason. */
export interface CodeRefusedResponse {
  detail?: string;
}

/**
 * Reads and changes the member's own phone, e-mail and address. To change a phone or an e-mail address, first a code is
 * sent to it; then the change is sent together with that code.
 */
export class ChangeDataService {
  routes = {
    getContacts: '/v2/beneficiary/contacts',
    changePhones: '/v1/beneficiary-flow/celular',
    resendCodePhones: '/v1/beneficiary-flow/celular/resend',
    patchPhones: '/v1/beneficiary-flow/celular',
    changeEmail: '/v1/beneficiary-flow/email',
    resendCodeEmail: '/v1/beneficiary-flow/email/resend',
    patchEmail: '/v1/beneficiary-flow/email',
    getAddressByZipCode: '/v2/beneficiary/address',
    saveAddress: '/v2/beneficiary/address',
  };

  private readonly client = CorvaneApiSignedInFactory();

  async getContacts(): Promise<HttpResponse> {
    return this.client.request({ method: 'get', url: this.routes.getContacts });
  }

  async changePhones(body: { celular: string }): Promise<HttpResponse<CodeSentResponse>> {
    return this.client.request({ method: 'post', url: this.routes.changePhones, body, once: true });
  }

  async resendCodePhones(body: { celular: string }): Promise<HttpResponse<CodeSentResponse>> {
    return this.client.request({ method: 'post', url: this.routes.resendCodePhones, body, once: true });
  }

  async savePhones(body: { celular: string; token: string }): Promise<HttpResponse<CodeRefusedResponse>> {
    return this.client.request({ method: 'patch', url: this.routes.patchPhones, body, once: true });
  }

  async changeEmail(body: { email: string }): Promise<HttpResponse<CodeSentResponse>> {
    return this.client.request({ method: 'post', url: this.routes.changeEmail, body, once: true });
  }

  async resendCodeEmail(body: { email: string }): Promise<HttpResponse<CodeSentResponse>> {
    return this.client.request({ method: 'post', url: this.routes.resendCodeEmail, body, once: true });
  }

  async saveEmail(body: { email: string; token: string }): Promise<HttpResponse<CodeRefusedResponse>> {
    return this.client.request({ method: 'patch', url: this.routes.patchEmail, body, once: true });
  }

  /** Answers with a 204 if there is no such postal code. */
  async searchAddressByZipCode(cep: string): Promise<HttpResponse<AddressByZipCode>> {
    return this.client.request({ method: 'get', url: this.routes.getAddressByZipCode, params: { cep } });
  }

  async saveAddress(body: SaveAddressRequest): Promise<HttpResponse> {
    return this.client.request({ method: 'post', url: this.routes.saveAddress, body, once: true });
  }
}
