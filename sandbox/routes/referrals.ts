import { clinics } from '../data/clinics';
import { plain } from '../data/places';
import { brazilianDay, inDays, readDay } from '../frame/dates';
import { area, listed } from '../frame/route';
import { referrals, type Referral } from '../members/referrals';

const password = ({ code }: Referral) => `7${code}`;

export default area({
  access: {
    'GET /v1/my-referrals/procedures': ({ member, query }) => {
      const { status = '', tipoProcedimento, nomeProcedimento } = query;
      const [first = 0, last = Infinity] = [query.dtInicio, query.dtFim].map((day) => readDay(day ?? '')?.getTime());
      const found = referrals(member).filter(
        (one) =>
          status.split(',').includes(one.status) &&
          (!tipoProcedimento || one.kind === tipoProcedimento) &&
          plain(one.name).includes(plain(nomeProcedimento)) &&
          one.askedFor.getTime() >= first &&
          one.askedFor.getTime() <= last,
      );
      const [page, limit] = [Number(query.page ?? 1), Number(query.limit ?? 3)];
      return listed(found, () => ({
        total: found.length,
        page,
        limit,
        encaminhamentos: found.slice((page - 1) * limit, page * limit).map((one) => ({
          protocolo: one.protocol,
          status: one.status,
          cdSenha: password(one),
          tipoProcedimento: one.kind,
          nomeProcedimento: one.name,
          dtSolicitacao: one.isUndated ? null : brazilianDay(one.askedFor),
          nomePrestador: one.hasProvider ? clinics.hospital.name : null,
        })),
      }));
    },

    'GET /v1/my-referrals/procedure': ({ member, query }) => {
      const found = referrals(member).find((one) => password(one) === query.cdSenha);
      const { name, street, number, neighbourhood, city, state, phones } = clinics.hospital;
      return (
        found && {
          senha: password(found),
          dataValidade: brazilianDay(inDays(30)),
          procedimentos: [{ codigoProcedimento: found.code, descricaoProcedimento: found.name }],
          // One of them cannot be dialled.
          telefones: [...phones, '32334455', '85-3333'].map((numero) => ({ numero })),
          prestador: found.hasProvider
            ? { nome: name, endereco: `${street}, ${number} - ${neighbourhood} - ${city}/${state}` }
            : null,
        }
      );
    },
  },
});
