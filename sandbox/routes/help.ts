/*
 * Opens a protocol for a member's message and hands out the address of a chat room. Messages are
 * held to one per member in five minutes, while the chat routes keep no state.
 */
import { pageAddress } from '../frame/pages';
import { answer, area, kept, text } from '../frame/route';
import { openProtocol } from '../members/protocols';
import type { Member } from '../members/types';

const wait = 5 * 60 * 1000;
/**
 * Zero lies far enough back for a first message to pass.
 */
const lastMessage = kept((_member: Member) => ({ at: 0 }));

/**
 * A `roomType` outside this list is refused, so a new room has to be entered here.
 */
const rooms = [
  'C_DODIROV_APP_CONSULTAS',
  'C_DODIROV_APP_EXAMES',
  'C_DODIROV_APP_SAC',
  'C_DODIROV_APP_ODONTO',
  'C_DODIROV_APP_SAC_ODONTO',
  'CHAT_DODIROV_NEGOCIACAO',
  'CHAT_DODIROV_SEGUNDA_VIA_BOLETO',
];

export default area({
  access: {
    'POST /v1/helpdesk/new-sac': ({ member, body }) => {
      // This is the kept object itself, so setting `at` below is what the next call sees.
      const last = lastMessage(member);
      if (Date.now() - last.at < wait) {
        return answer(400, {
          detail:
            'Vimos que você acabou de registrar uma demanda. Por gentileza, aguarde 5 minutos para abrir uma nova.',
        });
      }
      if (!text(body.message) || !text(body.email))
        return answer(400, { detail: 'Informe seu e-mail e escreva a mensagem.' });
      // Set after the checks, so an incomplete message does not start the wait and can be
      // corrected at once.
      last.at = Date.now();
      return { Ds_registro: openProtocol(member, 'SAC', [Number(body.subject), 'Mensagem pelo aplicativo']) };
    },

    'GET /v1/chat-flow/chat': ({ query, headers }) => {
      const { roomType = '', nmUsuario = '' } = query;
      if (!rooms.includes(roomType)) return answer(422, { detail: 'Sala de atendimento não encontrada.' });
      return {
        url: `${pageAddress(headers.host, 'atendimento-online')}?sala=${roomType}&nome=${encodeURIComponent(nmUsuario)}`,
      };
    },
    'POST /v2/chat-flow/chat': ({ body }) =>
      Array.isArray(body.destinations) && body.channelId === 19
        ? { sucesso: true }
        : answer(422, { detail: 'Não foi possível transferir o atendimento.' }),
  },
});
