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
 * Phones have four to six connections to the back end. Toggles that nobody answers take them all, and nothing else loads
 * until they are given up.
 */
const LONGEST = 30_000;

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

  private async ask<Body>(name: string, client: AxiosHttpClient): Promise<HttpResponse<Body>> {
    const end = new AbortController();
    const timer = setTimeout(() => end.abort(), LONGEST);
    const request = { method: 'get', url: this.routes.getTogglz, params: { name }, signal: end.signal } as const;
    return client.request<Body>(request).finally(() => clearTimeout(timer));
  }
}
