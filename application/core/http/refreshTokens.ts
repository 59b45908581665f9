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
 * - `renewed`: newer tokens are stored, from this refresh or from another one
 * - `refused`: the back end takes these tokens no more
 * - `withheld`: it answered well and gave no tokens; asking again is no use
 * - `failed`: it could not answer now, or what it gave could not be stored; the stored tokens may still be good
 * - `unanswered`: no answer came; the same holds for them
 * - `impossible`: a token that this takes is not stored, so nothing was asked
 */
export type RefreshOutcome = 'renewed' | 'refused' | 'withheld' | 'failed' | 'unanswered' | 'impossible';

const REFUSALS = [400, 401, 403, 422];

const running = new Map<TokenArea, Promise<RefreshOutcome>>();

/**
 * Exchanges the stored tokens for new ones. Each refresh token may work only once, so there is one exchange at a time and
 * whoever asks meanwhile shares it. `used` is the refresh token that was stored when a refused request went out: when
 * there is a newer one by now, nothing is asked.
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
  // The database only changes tokens that are there: without them the new ones would be spent and lost.
  const isStorable = area !== FlowStorage.GLOBAL || (loginToken && accessToken);
  if (!isStorable || (withLoginToken && !loginToken)) return 'impossible';

  let answer = await send({
    method: 'post',
    baseURL: settings.API_URL_V2,
    url: withLoginToken ? '/v2/entry-flow/auth/refresh-token' : '/v1/entry-flow/auth/refresh-token',
    headers: gatewayHeaders(),
    data: { ...(withLoginToken && { login_token: loginToken }), refresh_token: refreshToken },
  });
  if (REFUSALS.includes(answer.statusCode) && area === FlowStorage.GLOBAL && loginToken)
    answer = (await askByLogin(loginToken)) ?? answer;
  const stored = await readToken(TypeToken.REFRESH_TOKEN, area);
  // Another beneficiary was chosen meanwhile: what the former tokens are told does not concern these.
  if (stored && stored !== refreshToken) return 'renewed';
  const failure = badStatusOf(answer);
  if (REFUSALS.includes(answer.statusCode)) return 'refused';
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
 * A refresh whose answer got lost has spent its token: the network went again, or the app ended. The login token brings others
 * for the same person, as long as it holds.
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

/** Asked without a token and without the client, whose own refresh would lead here again. */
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
