import { transport } from '@/core/http';
import * as push from '@/core/platform/push';
import { SendError } from '@/core/reporting';
import type { PushContact } from '@/core/session';
import { settings } from '@/core/settings';

const post = <Answer>(url: string, data: object, headers?: Record<string, string>) =>
  transport.request<Answer>({ method: 'post', url, data, headers, timeout: settings.HTTP_TIMEOUT });

async function askToken(): Promise<string> {
  const { data } = await post<{ access_token: string }>(`${settings.mc_auth_server_url}//v2/token`, {
    grant_type: 'client_credentials',
    client_id: settings.mc_CLIENT_ID,
    client_secret: settings.mc_CLIENT_SECRET,
  });
  return data.access_token;
}

async function register(contact: PushContact): Promise<void> {
  for (const [name, value] of Object.entries(contact)) push.setAttribute(name, String(value));
  push.setAttribute('EventDefinitionKey', settings.mc_EVENT_DEFINITION_KEY);
  push.setContactKey(String(contact.cdUsuario));

  const token = await askToken();
  const [deviceid, contactKey] = await Promise.all([push.getDeviceId(), push.getContactKey()]);
  // Told late, the service would send this member's messages to whoever has the phone by now.
  if (!contactKey || contactKey !== String(contact.cdUsuario)) return;
  const device = {
    cdpessoa: String(contact.cdPessoa),
    cdusuario: String(contact.cdUsuario),
    telefone: contact.telefone,
    deviceid,
    email: contact.email,
  };
  await post(
    settings.mc_app_base_url + settings.mc_push_url,
    { items: [device] },
    { Authorization: `Bearer ${token}` },
  );
}

/** Tells the push service whose phone this is, or fails. Does nothing in builds without such a service. */
async function setPushData(contact: PushContact): Promise<void> {
  push.logSdkState();
  if (!settings.mc_EVENT_DEFINITION_KEY) return;
  // Whoever has just signed in knows whose messages they are asked about. The phone is told to the service meanwhile.
  push.askToShowMessages().catch(SendError);
  // A transport error holds the token, the secret and the member's data: none of it may reach a report.
  await register(contact).catch(() => {
    throw new Error('The registration for push messages failed.');
  });
}

async function enablePush(): Promise<void> {
  if (!(await push.isPushEnabled())) await push.enablePush().catch(SendError);
}

async function disablePush(): Promise<void> {
  if (await push.isPushEnabled()) await push.disablePush().catch(SendError);
}

const operations = { setPushData, enablePush, disablePush, getDeviceId: push.getDeviceId };

/** Push messages: who gets them on this phone, and whether. */
export const useMarketingCloud = () => operations;
