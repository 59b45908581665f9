import { CorvaneApiSignedInFactory, CorvaneApiSignedOffFactory, type HttpResponse } from '@/core/http';

import { FeatureNameEnum } from './FeatureNameEnum';

export interface ToggleResponse {
  enabled?: boolean;
}

export class FeatureFlagService {
  routes = { getTogglz: '/v2/feature-flag/togglz' };

  async isLatestVersion(name: string): Promise<HttpResponse<ToggleResponse>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getTogglz, params: { name } });
  }

  /** Only this toggle comes as a list, whose first element counts. */
  async isGeneralMaintenance(): Promise<HttpResponse<ToggleResponse[]>> {
    return this.askSignedOff(FeatureNameEnum.GENERAL_MAINTENANCE);
  }

  async isQAMode(): Promise<HttpResponse<ToggleResponse>> {
    return this.askSignedOff(FeatureNameEnum.QA_MODE);
  }

  private askSignedOff<Body>(name: FeatureNameEnum): Promise<HttpResponse<Body>> {
    return CorvaneApiSignedOffFactory().request({ method: 'get', url: this.routes.getTogglz, params: { name } });
  }
}
