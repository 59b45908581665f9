import { RegisterEvent } from '@/core/reporting';
import { session } from '@/core/session';
import { SchedulingType } from '@/core/vocabulary';

import type { LocationOption } from '../../places/options';
import type { RecentLocation } from '../../places/recentLocation';

const step = { agendamento_etapa_atual: 'Selecionar localização' };

function pick({ name }: LocationOption, isCity: boolean): void {
  if (isCity) void RegisterEvent('click_cidade', { cidade_selecionada: name });
  else void RegisterEvent('click_estado', { estado_selecionado: name });
}

function askForHelp(event: string): void {
  void RegisterEvent(event, {
    titulo_modal: 'Verifique o estado',
    ...step,
    specialty_name: '',
    beneficiary_card: session().selectedBeneficiary?.cdUsuarioC ?? '',
    booking_origin: 'agendarConsulta',
    booking_type: 'saude',
  });
}

const ofConsultations = {
  pick,
  recent({ city, state }: RecentLocation) {
    pick(state, false);
    pick(city, true);
    void RegisterEvent('click_selecionado_recentemente');
  },
  async notFound(isCity: boolean) {
    const place = isCity ? 'cidade' : 'estado';
    await RegisterEvent(isCity ? 'nao_encontrei_cidade_desejada' : 'nao_encontrei_estado_desejado', step);
    await RegisterEvent(`visualizou_modal_verifique_${place}`);
  },
  chat: () => askForHelp('click_falar_atendimento_online'),
  providerNetwork: () => askForHelp('click_consultar_rede_atendimento'),
};

const none: { [Name in keyof typeof ofConsultations]?: undefined } = {};

/** What analytics hears of a choice of place: next to nothing outside the booking of consultations. */
export const eventsOf = (scheduleType?: SchedulingType): Partial<typeof ofConsultations> =>
  scheduleType === SchedulingType.health ? ofConsultations : none;

export function closeNotFound(isCity: boolean): void {
  void RegisterEvent(`click_x_modal_verifique_${isCity ? 'cidade' : 'estado'}`);
}
