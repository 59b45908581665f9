import { settings } from '@/core/settings';
import type { TokenArea, TypeToken } from '@/core/storage';

import type { HttpRequest, HttpResponse, UploadProgress } from './types';

/** The one way to the back end. */
export class AxiosHttpClient {
  constructor(
    private readonly area: TokenArea,
    private readonly slot?: TypeToken,
    private readonly baseUrl = settings.API_URL_V2,
    private readonly gatewayKey = settings.OCP_APIM_SUBSCRIPTION_KEY_V2,
  ) {}

  /** Never fails: an error status, or no answer at all, is a result like any other. */
  async request<Body = unknown>(
    request: HttpRequest,
    onUploadProgress?: (progress: UploadProgress) => void,
  ): Promise<HttpResponse<Body>> {
    throw new Error(
      `not yet: ${[this.area, this.slot, this.baseUrl, this.gatewayKey, request, onUploadProgress].length}`,
    );
  }
}
