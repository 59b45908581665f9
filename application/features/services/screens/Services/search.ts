import { normalizeString, searchFor } from '@/core/utils';

import type { ServiceId } from '../../catalogue/titles';

interface Searched {
  id?: ServiceId;
  title: string;
  session: string;
}

/** What members type for a service, besides the words of its title. */
const otherWords: Partial<Record<ServiceId, string>> = {
  AGENDAR_TELECONSULTA: 'marcar consulta médico psicólogo vídeo online',
  AGENDAR_CONSULTA: 'marcar médico especialista psicólogo',
  AGENDAR_EXAME: 'marcar sangue laboratório',
  AGENDAR_DENTISTA: 'marcar consulta',
  MEUS_AGENDAMENTOS: 'cancelar remarcar desmarcar confirmar consulta exame atestado receita',
  PRONTO_ATENDIMENTO_DIGITAL: 'urgência emergência socorro médico agora',
  RESULTADOS_DE_EXAMES: 'laudo sangue',
  AUTORIZACOES_SAUDE: 'liberação guia cirurgia procedimento',
  AUTORIZACOES_ODONTO: 'liberação guia dentista procedimento',
  REDE_DE_ATENDIMENTO:
    'hospital pronto socorro urgência emergência maternidade clínica laboratório médico guia credenciada',
  REDE_PROPRIA_DE_ATENDIMENTO: 'hospital clínica laboratório',
  REDE_DE_ATENDIMENTO_ODONTO: 'dentista clínica guia credenciada',
  MINHA_INTERNACAO: 'hospital internado',
  BOLETOS: 'pagar pagamento mensalidade fatura vencido atrasado segunda 2a 2ª via',
  DEMONSTRATIVO_DE_IR: 'imposto de renda informe declaração',
  OUVIDORIA: 'reclamar reclamação',
  PRECISA_DE_AJUDA: 'falar atendente atendimento telefone ligar contato chat dúvida sac',
  MUDANCA_DE_PLANO: 'mudar trocar',
  ALTERACAO_CADASTRAL: 'mudar cadastro endereço',
  INCLUSAO_DE_DEPENDENTES: 'incluir filho bebê cônjuge',
};

/** The menu is found by its sections too, as whoever types "financeiro" wants all of them; tiles by their own words alone. */
export function searchServices<Item extends Searched>(text: string, menu: Item[], shortcuts: Item[]) {
  const holds = searchFor(text);
  const fits = (words: string) => holds(normalizeString(words));
  const isMeant = ({ id, title }: Item) => fits(`${title} ${(id && otherWords[id]) ?? ''}`);
  return {
    menu: menu.filter((item) => isMeant(item) || fits(item.session)),
    shortcuts: shortcuts.filter(isMeant),
  };
}
