/*
 * Holds the notices about changes in the network that a holder has to confirm, and the welcome
 * message with its mark of having been seen. Both are kept per member and changed in place:
 * confirming takes a notice out of the list, and dismissing the welcome rewrites its record. The
 * reading routes therefore show the effect of earlier calls, which works only as long as kept
 * hands back the same object for the same member.
 */
import { brazilianTime, inDays } from '../frame/dates';
import { answer, area, kept, refuse, text } from '../frame/route';
import type { Member } from '../members/types';

/**
 * Street type, city and state are fixed, so callers give just the rest. A substitute spreads this
 * record and adds a telephone and an e-mail, which the current provider lacks. The notice about
 * opening hours has neither provider, and its dates are empty texts.
 */
const provider = (
  nmPrestador: string,
  nuCgcCpf: string,
  street: string,
  nuEndereco: string,
  nmBairro: string,
  nuCep: string,
) => ({
  nmPrestador,
  nuCgcCpf,
  nmLogradouro: 'RUA',
  nmEndereco: street,
  nuEndereco,
  nmBairro,
  nmCidade: 'FORTALEZA',
  nmUf: 'CE',
  nuCep,
});

/** What a holder is asked to confirm before anything else. */
const notices = kept(({ account }: Member) =>
  account.key !== 'withNotices'
    ? []
    : [
        {
          cdComunicado: 5101,
          dsComunicado:
            'A partir da data abaixo, a <b>Clínica Jardim das Dunas</b> deixa a nossa rede. Outro prestador do mesmo bairro passa a atender você.',
          cdTipoAltSubst: 3,
          dtEncerramentoAtendimento: brazilianTime(inDays(30, { hour: 0 })),
          dtInicioAtendSubstituto: brazilianTime(inDays(31, { hour: 0 })),
          prestadorAtual: provider(
            'CLÍNICA JARDIM DAS DUNAS',
            '11222333000181',
            'TIBÚRCIO FROTA',
            '415',
            'COCÓ',
            '60192105',
          ),
          prestadorSubstituto: {
            ...provider('CLÍNICA MANGUE AZUL', '22333444000181', 'ANDRADE FURTADO', '1190', 'COCÓ', '60192105'),
            nuTelefone: '8532651190',
            dsEmail: 'atendimento@mangueazul.example',
          },
        },
        {
          cdComunicado: 5102,
          dsComunicado: 'O <b>Laboratório Vila União</b> encerrou o atendimento por decisão da vigilância sanitária.',
          cdTipoAltSubst: 2,
          dtEncerramentoAtendimento: brazilianTime(inDays(-2, { hour: 18 })),
          dtInicioAtendSubstituto: brazilianTime(inDays(-1, { hour: 7 })),
          prestadorAtual: provider(
            'LABORATÓRIO VILA UNIÃO',
            '33444555000181',
            'DOUTOR JUSTA ARAÚJO',
            '72',
            'BENFICA',
            '60020181',
          ),
          prestadorSubstituto: {
            ...provider(
              'SELVAN LABORATÓRIO TAUAPE',
              '44555666000181',
              'PONTES VIEIRA',
              '810',
              'SÃO JOÃO DO TAUAPE',
              '60130241',
            ),
            nuTelefone: '8532650178',
            dsEmail: '',
          },
        },
        {
          cdComunicado: 5103,
          dsComunicado: 'Os horários do pronto atendimento infantil mudaram: <b>todos os dias, das 7h às 23h</b>.',
          cdTipoAltSubst: 3,
          dtEncerramentoAtendimento: '',
          dtInicioAtendSubstituto: '',
        },
      ],
);

const welcome = kept((_member: Member) => ({ visualizou: false, dataHoraVisualizacao: '' }));

export default area({
  access: {
    'GET /v1/communication-flow/communications': ({ member }) => {
      const pending = notices(member);
      // Undefined stands for nothing to confirm, both for members who are not holders and once the
      // last notice is gone.
      return member.holder && pending.length > 0 ? pending : undefined;
    },
    'PATCH /v1/communication-flow/confirm': ({ member, body }) => {
      const pending = notices(member);
      // The code is compared as text, so 5101 matches whether the body brings a number or a text
      // that text() passes on.
      const index = pending.findIndex(({ cdComunicado }) => String(cdComunicado) === text(body.communitation));
      // Must come before the splice: an index of -1 would take out the last notice.
      if (index < 0) return refuse(422, 'Comunicado não encontrado.');
      // Removes it from the kept list itself; a filtered copy would leave the notice pending on
      // the next call.
      pending.splice(index, 1);
      return { sucesso: true };
    },

    // The family doctor's welcome, until the member asks not to see it again.
    'GET /v1/entry-flow/dotare-message': ({ member }) => welcome(member),
    'POST /v1/entry-flow/dotare-message': ({ member }) => {
      // Writes into the kept record, so the next GET shows it as seen. Posting again only moves
      // the time.
      Object.assign(welcome(member), { visualizou: true, dataHoraVisualizacao: brazilianTime(new Date()) });
      return answer(201, welcome(member));
    },
  },
});
