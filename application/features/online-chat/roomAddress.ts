import { CLINIC_WHATSAPP_LINK, DEBT_NEGOTIATION_LINK } from '@/core/brand';
import type { Beneficiary } from '@/core/database';
import { queryClient } from '@/core/query';
import { contactsQuery } from '@/core/services';
import { settings } from '@/core/settings';
import { featureQuery, FeatureNameEnum } from '@/core/toggles';
import { HttpStatusCode } from '@/core/vocabulary';
import { addressIn } from '@/features/links';

import { ChatService } from './ChatService';
import { ChatRoom } from './rooms';
import { bookingReasons, getBeneficiaryName, transferOf } from './transfer';

const isOn = (name: FeatureNameEnum) => queryClient.fetchQuery(featureQuery(name));

function entrance(room: ChatRoom, member: Beneficiary): string {
  const values = {
    WSNewChatSession: '',
    calltype: room,
    language: 'PT',
    nome: getBeneficiaryName(member),
    login: member.cdUsuarioC,
  };
  const query = Object.entries(values).map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`);
  return `${settings.URL_CHAT}/corvane/corvane.dll?${query.join('&')}`;
}

/** Some addresses come encoded, some hold a name as it is written. */
const encodeOnce = (url: string) => encodeURI(url).replace(/%25(?=[\dA-F]{2})/gi, '%');

async function askForRoom(room: ChatRoom, member: Beneficiary): Promise<string> {
  const answer = await new ChatService().getRoomChat({
    roomType: room,
    nmUsuario: getBeneficiaryName(member),
  });
  if (answer.statusCode !== HttpStatusCode.ok) throw new Error('Failed to get room chat');
  const address = addressIn(answer);
  return address ? encodeOnce(address) : entrance(room, member);
}

/** The operator answers by message; without a phone on file the member begins the conversation. */
async function handOver(room: ChatRoom, member: Beneficiary): Promise<string> {
  const reason = bookingReasons[room];
  const [isBooking, contacts] = await Promise.all([
    reason !== undefined && isOn(FeatureNameEnum.CONTROL_SCHEDULE_CHAT),
    queryClient.fetchQuery(contactsQuery(member.cdUsuarioC)),
  ]);
  const phone = contacts.body?.contato?.telefone ?? '';
  const { statusCode } = await new ChatService().getScheduleRoomChatV2(
    transferOf({ member, phone, reason: isBooking ? reason : undefined }),
  );
  if (statusCode !== HttpStatusCode.ok) throw new Error('Failed to get room chat');
  return CLINIC_WHATSAPP_LINK;
}

/** Where a member finds the people of a room. */
export async function roomAddress(room: ChatRoom, member: Beneficiary): Promise<string> {
  if (room === ChatRoom.C_APP_NEGOCIACAO_BETA) {
    return (await isOn(FeatureNameEnum.DEBIT_NEGOTIATION_HELP)) ? DEBT_NEGOTIATION_LINK : askForRoom(room, member);
  }
  return (await isOn(FeatureNameEnum.ROOM_CHAT)) ? handOver(room, member) : askForRoom(room, member);
}
