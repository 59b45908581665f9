import { useCallback, useState } from 'react';

import type { Beneficiary } from '@/core/database';
import { openAddress } from '@/core/platform/links';
import { SendError } from '@/core/reporting';
import { session } from '@/core/session';
import { settings } from '@/core/settings';
import { t } from '@/core/translations';
import { HttpStatusCode, loadingStatesEnum } from '@/core/vocabulary';
import { useToast } from '@/design-system';

import { ChatService } from './ChatService';
import type { ChatRoom } from './rooms';

const nameOf = ({ nmSocialUsuarioC, nmUsuarioC }: Beneficiary) => nmSocialUsuarioC || nmUsuarioC || '';

function entrance(room: ChatRoom, member: Beneficiary): string {
  const values = {
    WSNewChatSession: '',
    calltype: room,
    language: 'PT',
    nome: nameOf(member),
    login: member.cdUsuarioC,
  };
  const query = Object.entries(values).map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`);
  return `${settings.URL_CHAT}/corvane/corvane.dll?${query.join('&')}`;
}

/** Some addresses come encoded, some hold a name as it is written. */
const encodeOnce = (url: string) => encodeURI(url).replace(/%25(?=[\dA-F]{2})/gi, '%');

async function addressOf(room: ChatRoom, member: Beneficiary): Promise<string> {
  const { statusCode, body } = await new ChatService().getRoomChat({ roomType: room, nmUsuario: nameOf(member) });
  if (statusCode !== HttpStatusCode.ok) throw new Error('Failed to get room chat');
  return body?.url ? encodeOnce(body.url) : entrance(room, member);
}

/** Opens the chat rooms, which live outside the app. */
export function useWebView() {
  const [loadingUrl, setLoadingUrl] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const { createToast } = useToast();

  const handleChangeRouteWebView = useCallback(
    async (room: ChatRoom): Promise<void> => {
      const { selectedBeneficiary } = session();
      if (!selectedBeneficiary) return;
      setLoadingUrl(loadingStatesEnum.PENDING);
      try {
        await openAddress(await addressOf(room, selectedBeneficiary));
      } catch (error) {
        SendError(error);
        createToast({ title: t('ONLINE_CHAT.NOT_OPENED') });
      }
      setLoadingUrl(loadingStatesEnum.DONE);
    },
    [createToast],
  );

  return { loadingUrl, handleChangeRouteWebView };
}
