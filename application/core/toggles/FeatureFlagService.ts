import {
  CorvaneApiSignedInFactory,
  CorvaneApiSignedOffFactory,
  type AxiosHttpClient,
  type HttpResponse,
} from '@/core/http';

import { FeatureNameEnum } from './FeatureNameEnum';

export interface ToggleResponse {
  enabled?: boolean;
}

/**
 * Phones have four to six connections to the back end. If toggles were left without an answer, they would take all of
 * them, and nothing else would load.
 */
const MOST_AT_ONCE = 3;
let asked = 0;
const waiting: (() => void)[] = [];

async function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  while (asked >= MOST_AT_ONCE) await new Promise<void>((go) => waiting.push(go));
  asked += 1;
  try {
    return await ask();
  } finally {
    asked -= 1;
    waiting.shift()?.();
  }
}

export class FeatureFlagService {
  routes = { getTogglz: '/v2/feature-flag/togglz' };

  async isLatestVersion(name: string): Promise<HttpResponse<ToggleResponse>> {
    return this.ask(name, CorvaneApiSignedInFactory());
  }

  /** Only this toggle comes as a list, whose first element counts. */
  async isGeneralMaintenance(): Promise<HttpResponse<ToggleResponse[]>> {
    return this.ask(FeatureNameEnum.GENERAL_MAINTENANCE, CorvaneApiSignedOffFactory());
  }

  async isQAMode(): Promise<HttpResponse<ToggleResponse>> {
    return this.ask(FeatureNameEnum.QA_MODE, CorvaneApiSignedOffFactory());
  }

  private ask<Body>(name: string, client: AxiosHttpClient): Promise<HttpResponse<Body>> {
    return inTurn(() => client.request({ method: 'get', url: this.routes.getTogglz, params: { name } }));
  }
}
