import { hushErrors } from '@/core/feedback';
import { holdFront } from '@/core/platform/foreground';
import { untilConnected } from '@/core/platform/network';
import { SendError } from '@/core/reporting';
import { readTokenOwner } from '@/core/session/tokenPayload';
import { settings } from '@/core/settings';
import { endRefusedSession, readToken, TypeToken, type TokenArea } from '@/core/storage';

import { refreshTokens } from './refreshTokens';
import { send, type Answer } from './transport';
import type { HttpRequest, HttpResponse, UploadProgress } from './types';

/** A request that may need more than one sending. */
interface Sending {
  /** Nothing when it must not go out any more. */
  again: () => Promise<Answer | undefined>;
  /** The refresh token that was stored as it went out, if there was one. */
  refreshToken: string | null;
  token?: string;
  once?: boolean;
  isAside?: boolean;
}

const MOST_RETRIES = 3;
/** The session may still be good, and the request has not been carried out. */
const UNAVAILABLE: Answer = { statusCode: 503 };

/** Fetches tokens for a chosen person who has none, and tells whether requests may go out. */
let bringTokens = async () => true;
/** The session knows who is chosen. */
export const connectTokens = (bring: typeof bringTokens): void => {
  bringTokens = bring;
};

/** The changes under way. */
const running = new Map<string, Promise<Answer>>();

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
      const { statusCode, body } = await (request.once && !(request.body instanceof FormData)
        ? this.settleOnce(request)
        : this.settle(request, onUploadProgress));
      return statusCode === 0 ? { statusCode } : { statusCode, body: body as Body };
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

  /** A second press may come before the first one shows: the same change by the same person gets the answer under way. */
  private async settleOnce(request: HttpRequest): Promise<Answer> {
    const change = JSON.stringify([this.baseUrl, await this.getToken(), request]);
    const answer = running.get(change) ?? this.settle(request).finally(() => running.delete(change));
    running.set(change, answer);
    return answer;
  }

  private async settle(request: HttpRequest, onUploadProgress?: (progress: UploadProgress) => void): Promise<Answer> {
    const { method, body, params, signal, asBytes, once, isAside } = request;
    // The transport puts the boundary of the form's parts behind this type; as JSON the files would be lost.
    const headers = { ...(body instanceof FormData && { 'Content-Type': 'multipart/form-data' }), ...request.headers };
    const sendWith = (token?: string) =>
      send({
        baseURL: this.baseUrl,
        url: `/${request.url.replace(/^\/+/, '')}`,
        method,
        data: body,
        params,
        headers: this.createHeaders(token, headers),
        onUploadProgress,
        signal,
        ...(asBytes && { responseType: 'arraybuffer' }),
      });

    // What needs no token goes out also when the database cannot be opened: it may be the question for a newer app.
    if (this.slot === TypeToken.ACCESS_TOKEN && !(await this.getToken()) && !(await bringTokens())) return UNAVAILABLE;
    const wasPutAway = holdFront();
    const refreshToken = (await readToken(TypeToken.REFRESH_TOKEN, this.area).catch(() => undefined)) ?? null;
    const token = await this.getToken();
    const again = async () => {
      const current = await this.getToken();
      return !signal?.aborted && isSamePerson(token, current) ? sendWith(current) : undefined;
    };
    const answer = await this.recover(await sendWith(token), {
      again,
      refreshToken,
      token,
      once: once || asBytes,
      isAside,
    });
    // Whoever hears that no answer came looks what has become of the change: without a network that would tell nothing, and
    // the member reads of a failure where there was none. They see by then that they are offline.
    if (once && answer.statusCode === 0 && this.slot === TypeToken.ACCESS_TOKEN && !signal?.aborted)
      await untilConnected();
    // Phones cut off whatever is on its way when an app is put away. Whoever comes back finds it answered, not failed.
    const isUnanswered = answer.statusCode === 0 || answer === UNAVAILABLE;
    const isCutOff = isUnanswered && !once && !asBytes && !signal?.aborted && (await wasPutAway());
    const current = await this.getToken();
    // The login token also goes because its refresh was refused; that 401 is the member's own.
    const isSessionOver = !current && this.slot === TypeToken.TOKEN && answer.statusCode === 401;
    if (isSamePerson(token, current) || isSessionOver)
      return isCutOff ? this.settle(request, onUploadProgress) : answer;
    hushErrors();
    return { statusCode: 0 };
  }

  /** Makes the best of a first answer: new tokens after a 401, more sendings where nobody answered. */
  private async recover(first: Answer, sending: Sending): Promise<Answer> {
    if (isGood(first)) {
      this.retry = 0;
      this.retryRefresh = 0;
    } else if (first.statusCode === 401) {
      const answer = await this.retryRequestRefreshToken(sending).catch(SendError);
      return answer ?? first;
    } else if ((first.isTimeout || first.statusCode === 502) && !sending.once) {
      return (await this.retryRequest(sending)) ?? first;
    }
    return first;
  }

  /** Gives the first good answer. A request that may go out only once more brings its answer, whatever it is. */
  private async retryRequest({ again, once }: Sending): Promise<Answer | undefined> {
    while (this.retry < MOST_RETRIES) {
      this.retry += 1;
      const answer = await again();
      if (!answer || once || isGood(answer)) return answer;
    }
    return undefined;
  }

  private async retryRequestRefreshToken(sending: Sending): Promise<Answer | undefined> {
    let failures = 0;
    while (this.retryRefresh < MOST_RETRIES) {
      const outcome = await refreshTokens(this.area, sending.refreshToken);
      if (outcome === 'impossible') {
        // Nothing renews a login token that has no others beside it.
        if (this.slot === TypeToken.TOKEN) await endRefusedSession(sending.token);
        return undefined;
      }
      if (outcome === 'failed') failures += 1;
      if (outcome === 'unanswered' || failures === MOST_RETRIES) return UNAVAILABLE;
      if (outcome === 'failed') continue;
      this.retryRefresh += 1;
      if (outcome === 'renewed') return this.retryRequest(sending);
      if (outcome === 'withheld') return undefined;
    }
    if (!sending.isAside) await endRefusedSession(sending.refreshToken);
    return undefined;
  }

  private async getToken(): Promise<string | undefined> {
    return this.slot && readToken(this.slot, this.area);
  }
}

const isGood = ({ statusCode }: Answer) => statusCode >= 200 && statusCode < 300;

/** A request belongs to the person it was made for: once the token is somebody else's, it stays unsent and its answer unseen. */
function isSamePerson(former?: string, current?: string): boolean {
  return !former || (Boolean(current) && ownerOf(former) === ownerOf(current));
}

function ownerOf(token = ''): string {
  try {
    return JSON.stringify(readTokenOwner(token));
  } catch {
    return '';
  }
}
