import { FactoryKeys, provide } from '@/core/container';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export interface WelcomeMessageStatus {
  /** The beneficiary does not want to see the message again. */
  visualizou: boolean;
  dataHoraVisualizacao: string;
}

/** Remembers for each beneficiary whether the family doctor's welcome has been read. */
export class DotareServiceHttp {
  routes = { dotareMainRoute: '/v1/entry-flow/dotare-message' };

  async getBeneficiaryAlreadySawWelcomeMessage(): Promise<HttpResponse<WelcomeMessageStatus>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.dotareMainRoute });
  }

  async handleGotItWelcomeMessage(body: { entryPointCode: number }): Promise<HttpResponse<unknown>> {
    return CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.dotareMainRoute, body });
  }
}

export const dotareService = provide(FactoryKeys.DotareService, () => new DotareServiceHttp());
