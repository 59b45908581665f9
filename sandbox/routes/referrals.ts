import { clinics } from '../data/clinics';
import { brazilianDay, inDays, readDay } from '../frame/dates';
import { area } from '../frame/route';
import type { Member } from '../members/types';

interface Referral {
  kind: 'EXAME' | 'CIRURGIA' | 'CONSULTA';
  name: string;
  code: string;
  status: 'LIBERADO' | 'PENDENTE' | 'CONCLUIDO' | 'INDEFERIDO';
  askedFor: Date;
}

function referrals({ account }: Member): Referral[] {
  if (account.key !== 'everyday') return [];
  return [
    { kind: 'EXAME', name: 'ECOCARDIOGRAMA', code: '40901106', status: 'LIBERADO', askedFor: inDays(-3) },
    { kind: 'CIRURGIA', name: 'FACECTOMIA COM IMPLANTE', code: '30306027', status: 'LIBERADO', askedFor: inDays(-8) },
    {
      kind: 'CONSULTA',
      name: 'CONSULTA COM FISIOTERAPEUTA',
      code: '50000144',
      status: 'PENDENTE',
      askedFor: inDays(-9),
    },
    { kind: 'EXAME', name: 'RESSONÂNCIA DO JOELHO', code: '41101316', status: 'PENDENTE', askedFor: inDays(-12) },
    { kind: 'EXAME', name: 'HOLTER 24 HORAS', code: '20102011', status: 'CONCLUIDO', askedFor: inDays(-70) },
    {
      kind: 'CONSULTA',
      name: 'CONSULTA COM NUTRICIONISTA',
      code: '50000560',
      status: 'INDEFERIDO',
      askedFor: inDays(-85),
    },
  ];
}

const password = ({ code }: Referral) => `7${code}`;

export default area({
  access: {
    'GET /v1/my-referrals/procedures': ({ member, query }) => {
      const { status = '', tipoProcedimento, nomeProcedimento = '' } = query;
      const [first = 0, last = Infinity] = [query.dtInicio, query.dtFim].map((day) => readDay(day ?? '')?.getTime());
      const found = referrals(member).filter(
        (one) =>
          status.split(',').includes(one.status) &&
          (!tipoProcedimento || one.kind === tipoProcedimento) &&
          one.name.includes(nomeProcedimento.toUpperCase()) &&
          one.askedFor.getTime() >= first &&
          one.askedFor.getTime() <= last,
      );
      if (found.length === 0) return undefined;
      const [page, limit] = [Number(query.page ?? 1), Number(query.limit ?? 3)];
      return {
        total: found.length,
        page,
        limit,
        encaminhamentos: found.slice((page - 1) * limit, page * limit).map((one) => ({
          protocolo: `60${one.code}`,
          status: one.status,
          cdSenha: password(one),
          tipoProcedimento: one.kind,
          nomeProcedimento: one.name,
          dtSolicitacao: brazilianDay(one.askedFor),
          nomePrestador: clinics.hospital.name,
        })),
      };
    },

    'GET /v1/my-referrals/procedure': ({ member, query }) => {
      const found = referrals(member).find((one) => password(one) === query.cdSenha);
      const { name, street, number, neighbourhood, city, state, phones } = clinics.hospital;
      return (
        found && {
          senha: password(found),
          dataValidade: brazilianDay(inDays(30)),
          procedimentos: [{ codigoProcedimento: found.code, descricaoProcedimento: found.name }],
          telefones: phones.map((numero) => ({ numero })),
          prestador: { nome: name, endereco: `${street}, ${number} - ${neighbourhood} - ${city}/${state}` },
        }
      );
    },
  },
});
