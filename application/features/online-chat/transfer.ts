import { appBrand, BrandsTypeEnum, COMPANY_ID } from '@/core/brand';
import type { Beneficiary } from '@/core/database';

import { ChatRoom } from './rooms';

/** The brands' channels at the messaging service. */
const channels: Partial<Record<BrandsTypeEnum, number>> = {
  [BrandsTypeEnum.VEVIZAZIVO]: 15,
  [BrandsTypeEnum.MORVELIA]: 16,
  [BrandsTypeEnum.RLK]: 17,
  [BrandsTypeEnum.CORVANE]: 18,
  [BrandsTypeEnum.RIRUDIVIR]: 19,
};

/** Why a member is handed over, for the rooms in which appointments are made. */
export const bookingReasons: Partial<Record<ChatRoom, string>> = {
  [ChatRoom.C_APP_BETA]: 'AGENDAR_CONSULTAS',
  [ChatRoom.C_APP_EXAMES_BETA]: 'AGENDAR_EXAMES',
  [ChatRoom.C_APP_ODONTO_BETA]: 'ODONTO',
};

export const getBeneficiaryName = (member?: Beneficiary) => member?.nmSocialUsuarioC || member?.nmUsuarioC || '';

interface Conversation {
  member: Beneficiary;
  phone: string;
  /** Given when the member wants an appointment. */
  reason?: string;
}

export type Transfer = ReturnType<typeof transferOf>;

/** What hands a member over from a chat room to the messaging channel. */
export const transferOf = ({ member, phone, reason }: Conversation) => ({
  destinations: [{ to: { phoneNumber: phone } }],
  whatsApp: {
    templateName: reason ? 'canais_digitais' : 'continuar_atendimento',
    templateData: [getBeneficiaryName(member)],
    language: 'pt_BR',
  },
  additionalInformation: {
    contractNumber: member.nuContratoC ?? '',
    cpfNumberC: String(member.nuCpfC ?? '').padStart(11, '0'),
    companyPlanCode: COMPANY_ID[0],
    userCodeC: member.cdUsuarioC ?? '',
    ...(reason && { codigoTransferencia: 'APLICATIVO', MotivoDatransferencia: reason }),
  },
  channelId: channels[appBrand],
});
