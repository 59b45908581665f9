import { hushErrors } from '@/core/feedback';
import { holdFront } from '@/core/platform/foreground';
import { untilConnected } from '@/core/platform/network';
import { SendError } from '@/core/reporting';
import { readTokenOwner } from '@/core/session/tokenPayload';
import { settings } from '@/core/settings';
import { endRefusedSession, readToken, TypeToken, type TokenArea } from '@/core/storage';

import { tellsError } from './refusalIn';
import { refreshTokens } from './refreshTokens';
import { send, type Answer } from './transport';
import type { HttpRequest, HttpResponse, UploadProgress } from './types';

/** What is needed to send a request again. */
interface Sending {
  /** Sends the request again. Returns nothing if it must not be sent any more. */
  again: () => Promise<Answer | undefined>;
  /** The refresh token that was stored when the request was sent. */
  refreshToken: string | null;
  token?: string;
  once?: boolean;
  isAside?: boolean;
}

const MOST_RETRIES = 3;
/** The answer for a request that was not carried out, although the session may still be good. */
const UNAVAILABLE: Answer = { statusCode: 503 };

/** Fetches the tokens of the chosen person if they are missing, and returns whether requests may be sent. */
let bringTokens = async () => true;
/** Called by the session, which knows who is chosen. */
export const connectTokens = (bring: typeof bringTokens): void => {
  bringTokens = bring;
};

/** The changes that are being sent, each by its content. */
const running = new Map<string, Promise<Answer>>();

/**
 * Sends all requests to the back end. The two counters of repetitions belong to the object, so a service that keeps one
 * client shares them among its requests.
 */
export class AxiosHttpClient {
  private retry = 0;
  private retryRefresh = 0;

  constructor(
    private readonly area: TokenArea,
    private readonly slot?: TypeToken,
    private readonly baseUrl = settings.API_URL_V2,
    private readonly gatewayKey = settings.OCP_APIM_SUBSCRIPTION_KEY_V2,
  ) {}

  /** Sends a request. Never fails: an error status is a result like any other, and so is 0 when no answer came. */
  async request<Body = unknown>(
    request: HttpRequest,
    onUploadProgress?: (progress: UploadProgress) => void,
  ): Promise<HttpResponse<Body>> {
    try {
      const { statusCode, body } = await (request.once && !(request.body instanceof FormData)
        ? this.settleOnce(request)
        : this.settle(request, onUploadProgress));
      // The back end's own form of a refusal is one, whatever its status.
      if (request.once && isGood({ statusCode }) && tellsError(body)) return { statusCode: 422, body: body as Body };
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

  /**
   * Sends a change once. If the member presses twice before the screen shows that it is sending, the second call gets
   * the answer to the first.
   */
  private async settleOnce(request: HttpRequest): Promise<Answer> {
    const change = JSON.stringify([this.baseUrl, await this.getToken(), request]);
    const answer = running.get(change) ?? this.settle(request).finally(() => running.delete(change));
    running.set(change, answer);
    return answer;
  }

  private async settle(request: HttpRequest, onUploadProgress?: (progress: UploadProgress) => void): Promise<Answer> {
    const { method, body, params, signal, asBytes, once, isAside } = request;
    // The transport adds the boundary between the form's parts to this type. With the JSON type the files would be
    // lost.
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

    // A request without a token is sent even if the database can't be opened: it may ask whether a newer app is needed.
    if (this.slot === TypeToken.ACCESS_TOKEN && !(await this.getToken()) && !(await bringTokens())) return UNAVAILABLE;
    const wasAway = holdFront();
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
    // When no answer came to a change, the app asks the back end what became of it. Without a network that would fail
    // too, and the member would read of a failure although the change may be saved. So this waits for the network;
    // meanwhile the member sees that they are offline.
    if (once && answer.statusCode === 0 && this.slot === TypeToken.ACCESS_TOKEN && !signal?.aborted)
      await untilConnected();
    // Phones cut requests off when the app is put away. The member who is back finds an answer then, and no failure.
    const isLost = answer.statusCode === 0 || answer === UNAVAILABLE;
    const isCutOff = isLost && !once && !signal?.aborted && (await wasAway());
    const current = await this.getToken();
    // The login token is also deleted when the session ends because its refresh was refused. Then this 401 still
    // belongs to the member.
    const isSessionOver = !current && this.slot === TypeToken.TOKEN && answer.statusCode === 401;
    if (isSamePerson(token, current) || isSessionOver)
      return isCutOff ? this.settle(request, onUploadProgress) : answer;
    hushErrors();
    return { statusCode: 0 };
  }

  /**
   * Tries to get a better answer: with new tokens after a 401, and by sending again after a time-out or a 502. Any other
   * failure is final.
   */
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

  /**
   * Sends a request again until a good answer comes. A request that may be sent only once more returns that answer,
   * whatever it is.
   */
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
        // A login token without other tokens beside it can't be renewed.
        if (this.slot === TypeToken.TOKEN) await endRefusedSession(sending.token);
        return undefined;
      }
      if (outcome === 'failed') failures += 1;
      if (outcome === 'unanswered' || failures === MOST_RETRIES) return UNAVAILABLE;
      if (outcome === 'failed') continue;
      if (outcome === 'refused') break;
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

/**
 * Whether the present token belongs to the person for whom a request was made. If not, the request isn't sent again,
 * and nobody sees its answer.
 */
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
