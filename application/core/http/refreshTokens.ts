import { getRealm } from '@/core/database';
import { settings } from '@/core/settings';
import {
  FlowStorage,
  readToken,
  saveRenewedTokens,
  TypeToken,
  type RenewedTokens,
  type TokenArea,
} from '@/core/storage';
import { FeatureNameEnum } from '@/core/toggles/FeatureNameEnum';
import { PATIENCE } from '@/core/toggles/patience';

import { badStatusOf } from './badStatusOf';
import { send, type Answer } from './transport';

/**
 * - `renewed`: newer tokens are stored, from this exchange or from another one
 * - `refused`: the back end doesn't accept these tokens any more
 * - `withheld`: the back end gave a good answer without tokens, so asking again won't help
 * - `failed`: the back end could not answer, or its tokens could not be stored; the present ones may still be good
 * - `unanswered`: no answer came; the present tokens may still be good
 * - `impossible`: a token that is needed for this is not stored, so nothing was asked
 */
export type RefreshOutcome = 'renewed' | 'refused' | 'withheld' | 'failed' | 'unanswered' | 'impossible';

const isRefusal = ({ statusCode }: Answer) => [400, 401, 403, 422].includes(statusCode);
/** One odd refusal ends no session. */
const TRIES = 3;

const running = new Map<TokenArea, Promise<RefreshOutcome>>();

/**
 * Exchanges the stored tokens for new ones. Each refresh token may work only once, so there is one exchange at a time,
 * and callers that come meanwhile share it. `used` is the refresh token that was stored when the refused request was
 * sent: if a newer one is stored by now, nothing is asked.
 */
export async function refreshTokens(area: TokenArea, used: string | null): Promise<RefreshOutcome> {
  const current = await readToken(TypeToken.REFRESH_TOKEN, area);
  if (!current) return 'impossible';
  if (used !== current) return 'renewed';
  const exchange = running.get(area) ?? exchangeTokens(area, current).finally(() => running.delete(area));
  running.set(area, exchange);
  return exchange;
}

async function exchangeTokens(area: TokenArea, refreshToken: string): Promise<RefreshOutcome> {
  const loginToken = await readToken(TypeToken.TOKEN, area);
  const accessToken = await readToken(TypeToken.ACCESS_TOKEN, area);
  const withLoginToken = await isLoginTokenWanted();
  // The database only replaces tokens that are there. Without them the new tokens would be spent and could not be
  // stored.
  const isStorable = area !== FlowStorage.GLOBAL || (loginToken && accessToken);
  if (!isStorable || (withLoginToken && !loginToken)) return 'impossible';

  const ask = () =>
    send({
      method: 'post',
      baseURL: settings.API_URL_V2,
      url: withLoginToken ? '/v2/entry-flow/auth/refresh-token' : '/v1/entry-flow/auth/refresh-token',
      headers: gatewayHeaders(),
      data: { ...(withLoginToken && { login_token: loginToken }), refresh_token: refreshToken },
    });
  let answer = await ask();
  if (isRefusal(answer) && area === FlowStorage.GLOBAL && loginToken) answer = (await askByLogin(loginToken)) ?? answer;
  for (let tries = 1; tries < TRIES && isRefusal(answer); tries += 1) answer = await ask();
  const stored = await readToken(TypeToken.REFRESH_TOKEN, area);
  // Another beneficiary has been chosen meanwhile. What the back end says about the former tokens has nothing to do
  // with the present ones.
  if (stored && stored !== refreshToken) return 'renewed';
  const failure = badStatusOf(answer);
  if (isRefusal(answer)) return 'refused';
  if (failure || !answer.body) return failure === 'noAnswer' ? 'unanswered' : 'failed';
  const tokens = answer.body as Partial<RenewedTokens>;
  if (!tokens.refresh_token) return 'withheld';
  if (!tokens.access_token || !tokens.login_token) return 'failed';
  try {
    await saveRenewedTokens(tokens as RenewedTokens, area, refreshToken);
    return 'renewed';
  } catch {
    return 'failed';
  }
}

/**
 * Asks for new tokens with the login token. That is needed when the answer to an exchange got lost, because the refresh
 * token is spent then.
 */
async function askByLogin(loginToken: string): Promise<Answer | undefined> {
  const chosen = (await getRealm()).objects('Beneficiary').find(({ selected }) => selected);
  if (!chosen) return undefined;
  const { nuContrato, nmUsuarioC, nmPlano, cdUsuarioC } = chosen;
  const { body, ...answer } = await send({
    method: 'post',
    baseURL: settings.API_URL_V2,
    url: '/v1/entry-flow/beneficiary',
    headers: { ...gatewayHeaders(), Authorization: `Bearer ${loginToken}` },
    data: { nuContrato, nmUsuarioC, nmPlano, cdUsuarioC },
  });
  return { ...answer, body: body && { ...body, login_token: loginToken } };
}

/** Asks without a token and without the client, because the client's own exchange of tokens would lead back here. */
async function isLoginTokenWanted(): Promise<boolean> {
  const { body } = await send({
    baseURL: settings.API_URL_V2,
    url: '/v2/feature-flag/togglz',
    params: { name: FeatureNameEnum.REFRESH_TOKEN },
    headers: gatewayHeaders(),
    timeout: PATIENCE,
  });
  return (body as { enabled?: boolean } | undefined)?.enabled === true;
}

const gatewayHeaders = () => ({
  'Content-Type': 'application/json',
  'Ocp-Apim-Subscription-Key': settings.OCP_APIM_SUBSCRIPTION_KEY_V2,
});
