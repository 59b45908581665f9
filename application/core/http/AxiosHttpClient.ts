import { getRealm } from '@/core/database';
import { SendError } from '@/core/reporting';
import { readTokenOwner } from '@/core/session/tokenPayload';
import { settings } from '@/core/settings';
import { readToken, TypeToken, type TokenArea } from '@/core/storage';

import { refreshTokens } from './refreshTokens';
import { send, type Answer } from './transport';
import type { HttpRequest, HttpResponse, UploadProgress } from './types';

/** One more sending of a request; nothing when it must not go out any more. */
type SendAgain = () => Promise<Answer | undefined>;

const MOST_RETRIES = 3;

/** The one way to the back end. Its two counters belong to the object: a service that keeps one shares them among its calls. */
export class AxiosHttpClient {
  private retry = 0;
  private retryRefresh = 0;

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
    try {
      const owner = ownerOf(await this.getToken());
      const { statusCode, body } = await this.settle(request, owner, onUploadProgress);
      if (statusCode === 0 || !(await this.isStillFor(owner, statusCode))) return { statusCode: 0 };
      return { statusCode, body: body as Body };
    } catch (error) {
      SendError(error);
      return { statusCode: 0 };
    }
  }

  createHeaders(token?: string, headers?: Record<string, string>): Record<string, string> {
    return {
      'Content-Type': 'application/json',
      'Ocp-Apim-Subscription-Key': this.gatewayKey,
      ...(token && { Authorization: `Bearer ${token}` }),
      ...headers,
    };
  }

  private async settle(
    request: HttpRequest,
    owner: string | undefined,
    onUploadProgress?: (progress: UploadProgress) => void,
  ): Promise<Answer> {
    const { method, body, params, signal, asBytes, once } = request;
    // The transport puts the boundary of the form's parts behind this type; as JSON the files would be lost.
    const headers = { ...(body instanceof FormData && { 'Content-Type': 'multipart/form-data' }), ...request.headers };
    const sendNow = async () =>
      send({
        baseURL: this.baseUrl,
        url: `/${request.url.replace(/^\/+/, '')}`,
        method,
        data: body,
        params,
        headers: this.createHeaders(await this.getToken(), headers),
        onUploadProgress,
        signal,
        ...(asBytes && { responseType: 'arraybuffer' }),
      });
    const sendAgain = async () => (!signal?.aborted && (await this.isStillFor(owner)) ? sendNow() : undefined);

    const refreshToken = (await readToken(TypeToken.REFRESH_TOKEN, this.area)) ?? null;
    const first = await sendNow();
    if (isGood(first)) {
      this.retry = 0;
      this.retryRefresh = 0;
      return first;
    }
    if (first.statusCode === 401) {
      try {
        return (await this.retryRequestRefreshToken(sendAgain, refreshToken, once)) ?? first;
      } catch (error) {
        SendError(error);
        return first;
      }
    }
    if ((first.isTimeout || first.statusCode === 502) && !once) return (await this.retryRequest(sendAgain)) ?? first;
    return first;
  }

  /** Gives the first good answer. A request that may go out only once more brings its answer, whatever it is. */
  private async retryRequest(sendAgain: SendAgain, once = false): Promise<Answer | undefined> {
    while (this.retry < MOST_RETRIES) {
      this.retry += 1;
      const answer = await sendAgain();
      if (!answer || once || isGood(answer)) return answer;
    }
    return undefined;
  }

  private async retryRequestRefreshToken(
    sendAgain: SendAgain,
    refreshToken: string | null,
    once?: boolean,
  ): Promise<Answer | undefined> {
    while (this.retryRefresh < MOST_RETRIES) {
      const outcome = await refreshTokens(this.area, refreshToken);
      if (outcome === 'impossible' || outcome === 'unanswered') return undefined;
      this.retryRefresh += 1;
      if (outcome === 'renewed') return this.retryRequest(sendAgain, once);
      if (outcome === 'withheld') return undefined;
    }
    // The session hears of the deletion and signs the member off.
    await (await getRealm()).write((writer) => writer.deleteAll('Token'));
    return undefined;
  }

  private async getToken(): Promise<string | undefined> {
    return this.slot && readToken(this.slot, this.area);
  }

  /** A request belongs to the person it was made for: when the tokens are somebody else's by now, nobody sees its answer. */
  private async isStillFor(owner: string | undefined, statusCode?: number): Promise<boolean> {
    if (owner === undefined) return true;
    const token = await this.getToken();
    // The login token also goes because its refresh was refused; that 401 is the member's own.
    if (!token) return this.slot === TypeToken.TOKEN && statusCode === 401;
    return ownerOf(token) === owner;
  }
}

const isGood = ({ statusCode }: Answer) => statusCode >= 200 && statusCode < 300;

function ownerOf(token?: string): string | undefined {
  if (!token) return undefined;
  try {
    return JSON.stringify(readTokenOwner(token));
  } catch {
    return '';
  }
}
