/*
 * Keeps for each member a list of attendances waiting to be rated. GET shows the list, and both
 * POST and PUT shorten it through `settle`: POST with a rating, PUT with status 4 and no rating.
 * The rating itself is checked for presence and not stored. Which attendances wait at the start
 * depends on the account's key.
 */
import { brazilianDay, inDays } from '../frame/dates';
import { answer, area, kept, refuse, text } from '../frame/route';
import type { Member } from '../members/types';

const answers = ['sim', 'não', 'não se aplica'];

/**
 * Ids count from 1 within each motivator, so a question is identified by the motivator and its id
 * together.
 */
const questions = (...texts: string[]) =>
  texts.map((descricao, index) => ({ id_quest_3estrelas_abaixo: index + 1, descricao, possiveis_respostas: answers }));

const motivator = (id: number, titulo: string, descricao: string, ...asked: string[]) => ({
  id,
  titulo,
  descricao,
  questoes_3_estrelas_abaixo: questions(...asked),
});

/**
 * `keys` is what `settle` later matches on, and `values` is for display. `days` counts from today,
 * with a negative number for the past.
 */
function attendance(
  member: Member,
  cdatendimento: number,
  tipo: number,
  especialidade: string,
  days: number,
  motivadores: object[],
) {
  const local = 'CLÍNICA SELVAN ALDEOTA';
  return {
    keys: { cdatendimento, cdusuario: member.code, tipo },
    values: {
      email: member.person.email,
      especialidade,
      local,
      info: { info: [`${especialidade} - ${brazilianDay(inDays(days))}`, local] },
      motivadores: { motivadores },
    },
  };
}

const reception = motivator(1, 'Recepção', 'Como você foi recebida ao chegar?');
const care = motivator(
  1,
  'Atendimento',
  'O cuidado da equipe com você.',
  'A equipe explicou o que ia fazer?',
  'Outros',
);

/**
 * Accounts with other keys start with an empty list. The array made here is the one that `settle`
 * later shortens.
 */
const pending = kept((member: Member) => {
  if (member.account.key === 'withNotices')
    return [attendance(member, 7101, 2, 'ORTOPEDIA E TRAUMATOLOGIA', -3, [care])];
  if (member.account.key !== 'pendingAssessments') return [];
  const cardiology = attendance(member, 7001, 2, 'CARDIOLOGIA', -4, [
    motivator(
      1,
      'Consulta',
      'A conversa com o profissional.',
      'O profissional ouviu você com atenção?',
      'Suas dúvidas foram esclarecidas?',
      'Outros',
    ),
    motivator(2, 'Tempo de espera', 'Do horário marcado até a consulta.', 'Outros'),
    motivator(3, 'Ambiente', 'Limpeza e conforto da clínica.'),
  ]);
  // The back end lists one attendance twice now and then.
  return [
    cardiology,
    structuredClone(cardiology),
    attendance(member, 7002, 5, 'CLÍNICO GERAL', -9, [care]),
    attendance(member, 7003, 8, 'EXAMES LABORATORIAIS', -12, [reception]),
  ];
});

/** Takes an attendance off the list, however often it stands there. */
function settle(member: Member, entry: Record<string, unknown>) {
  const list = pending(member);
  // An entry stays if either its number or its type differs. Rating 7001 of type 2 removes both
  // copies, which takes the list from four to two.
  const others = list.filter(
    ({ keys }) => text(entry.cdatendimento) !== String(keys.cdatendimento) || text(entry.tipo) !== String(keys.tipo),
  );
  // Equal length means that nothing matched, as when the same attendance is settled twice.
  if (others.length === list.length) return refuse(422, 'Avaliação não encontrada.');
  // Changes the kept array in place; a new array in a local variable would be lost by the next
  // `pending(member)`.
  list.splice(0, list.length, ...others);
  return { sucesso: true };
}

export default area({
  access: {
    'GET /v1/five-stars-flow/five-stars': ({ member }) => {
      const items = pending(member);
      return items.length > 0 ? { count: items.length, items } : undefined;
    },
    'POST /v1/five-stars-flow/five-stars': ({ member, body }) => {
      // Just the first item is read; further ones in the same request are ignored.
      const entry = (Array.isArray(body.items) ? body.items[0] : undefined) as Record<string, unknown> | undefined;
      return entry && text(entry.avaliacao) ? settle(member, entry) : answer(400, { detail: 'Avaliação incompleta.' });
    },
    'PUT /v1/five-stars-flow/five-stars': ({ member, body }) =>
      body.status === 4 ? settle(member, body) : answer(400, { detail: 'Situação inválida.' }),
  },
});
