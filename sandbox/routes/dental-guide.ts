// The guide of dentists, who are called, and what members pay them.
import { dentalSpecialties } from '../data/care';
import { neighbourhoodsOf, streetOf } from '../data/clinics';
import { coPayments, dentalServices, dentalUnits, findGuideUnit } from '../data/guide';
import { findPlace, plain } from '../data/places';
import { answer, area, listed, needs, text } from '../frame/route';

/**
 * One entry of `filtroBairro`. The request body is cast to this without a check, so each part may
 * be absent.
 */
interface Chosen {
  uf?: string;
  cidade?: string;
  bairro?: string;
}

export default area({
  access: {
    'GET /v1/guide-flow/dental-guide/get-services': needs('cdUf nmCidade', ({ query }) => {
      // A town that is not found is treated like one without units: an empty list goes to
      // `listed`. Where units exist, they do not shape the answer, which is the same
      // `dentalServices` for all towns.
      const place = findPlace(query.nmCidade, query.cdUf);
      return listed(place ? dentalUnits(place) : [], () => ({ servicos: dentalServices.map((nome) => ({ nome })) }));
    }),

    'GET /v1/guide-flow/dental-guide/get-specialties': needs('cdUf', ({ query }) =>
      listed(
        dentalSpecialties.filter(({ reach, city }) => !reach && (!city || plain(query.cdUf) === 'SP')),
        (found) => ({
          especialidades: found.map(({ code, name }) => ({ cdEspecialidade: Number(code), dsEspecialidade: name })),
        }),
      ),
    ),

    'GET /v1/guide-flow/dental-guide/get-neighborhoods': needs('tpLocalidade', ({ query }) => {
      // `nmCidade` steps in when `nmLocal` is absent; an `nmLocal` that is present but empty still
      // wins.
      const place = findPlace(query.nmLocal ?? query.nmCidade, query.cdUf);
      return listed(place ? neighbourhoodsOf('dental', place) : [], (found) => ({
        bairros: found.map(({ name, city, state }) => ({
          nmBairro: name,
          nmCidade: city,
          cdUf: state,
          district: name,
        })),
      }));
    }),

    'POST /v1/guide-flow/dental-guide/providers': needs(
      'cdEspecialidade dsTipo tpLocalidade filtroBairro',
      ({ body }) => {
        // Anything but an array counts as no choice of neighbourhood.
        const chosen = (Array.isArray(body.filtroBairro) ? body.filtroBairro : []) as Chosen[];
        // The place is taken from `nmLocal` or else from the first chosen entry, and the state
        // from that first entry alone. Further entries narrow by neighbourhood but do not add
        // another town.
        const place = findPlace(text(body.nmLocal) || chosen[0]?.cidade, chosen[0]?.uf);
        // No entries at all, or one entry without `bairro`, lets all units of the place through.
        // Otherwise both names go through `plain` before they are compared.
        const found = (place ? dentalUnits(place) : []).filter(
          ({ neighbourhood }) =>
            chosen.length === 0 || chosen.some(({ bairro }) => !bairro || plain(bairro) === plain(neighbourhood)),
        );
        // Two references are made up from the unit's code: `123456` gives `CE 123456` and
        // `04466612300181`, the latter from its first three characters.
        return listed(found, () => ({
          prestadores: found.map((unit) => ({
            codigo: unit.code,
            nome: unit.name,
            nomeFantasia: unit.tradeName,
            tipo: text(body.dsTipo) || 'CONSULTORIOS/CLINICAS',
            logradouro: streetOf(unit),
            numero: unit.number,
            complemento: unit.complement,
            bairro: unit.neighbourhood,
            cidade: unit.city,
            uf: unit.state,
            cep: unit.postalCode,
            pontoReferencia: unit.reference,
            contatos: unit.phones,
            qualificacoes: unit.marks?.map((cdTipoQualificacao) => ({ cdTipoQualificacao })),
            crmcnes: `CE ${unit.code}`,
            cgccpf: `044666${unit.code.slice(0, 3)}00181`,
            latitude: unit.latitude,
            longitude: unit.longitude,
            distancia: unit.distance,
          })),
        }));
      },
    ),

    'GET /v1/guide-flow/dental-guide/get-providers-details': needs('cdPrestador cdUf nmCidade dsTipo', ({ query }) => {
      const unit = findGuideUnit(query.cdPrestador ?? '');
      // `refusal` is itself the status to answer with, so a unit can be listed in the guide and
      // still fail when its details are opened.
      if (!unit || unit.refusal) return answer(unit?.refusal ?? 404);
      const especialidades = dentalSpecialties.slice(0, 3).map(({ name }) => ({ descricao: name }));
      return { detalhamento: { especialidades, informativo: unit.notice } };
    }),

    'GET /v1/booking-flow/odonto/procedure': needs('limit page', ({ query }) => {
      const [limit, page] = [Number(query.limit), Number(query.page)];
      const found = coPayments.filter(
        ({ cdGrupo, nmProcedimento }) =>
          (!query.cdGrupo || cdGrupo === query.cdGrupo) && plain(nmProcedimento).includes(plain(query.nmProcedimento)),
      );
      // The map keeps one entry per `cdGrupo`. It is built from all co-payments, not from the
      // matches, so the list of groups stays the same while somebody searches.
      const groups = [...new Map(coPayments.map(({ cdGrupo, dsGrupo }) => [cdGrupo, { cdGrupo, dsGrupo }])).values()];
      // Pages count from 1: page 2 with a limit of 10 takes the matches at index 10 to 19.
      const rows = found.slice((page - 1) * limit, page * limit);
      // Rows are cut to the page before they are grouped, so a group can continue on the next
      // page, and groups without a row on this one are dropped. `totalItems` counts the matches of
      // all pages.
      return listed(rows, () => ({
        grupoProcedimento: groups
          .map((group) => ({
            ...group,
            procedimentos: rows
              .filter(({ cdGrupo }) => cdGrupo === group.cdGrupo)
              .map(({ cdGrupo: _, dsGrupo: __, ...procedure }) => procedure),
          }))
          .filter(({ procedimentos }) => procedimentos.length > 0),
        totalItems: found.length,
        itemsPerPage: limit,
        grupos: groups,
      }));
    }),
  },
});
