// The guide of dentists: partners, who are called.
import { neighbourhoodsOf, unitsIn } from '../data/clinics';
import { findPlace, plain } from '../data/places';
import { area, listed, needs, text } from '../frame/route';

interface Chosen {
  uf?: string;
  cidade?: string;
  bairro?: string;
}

export default area({
  access: {
    'GET /v1/guide-flow/dental-guide/get-neighborhoods': needs('tpLocalidade', ({ query }) => {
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
        const chosen = (Array.isArray(body.filtroBairro) ? body.filtroBairro : []) as Chosen[];
        const place = findPlace(text(body.nmLocal) || chosen[0]?.cidade, chosen[0]?.uf);
        const found = (place ? unitsIn('dental', place) : []).filter(
          ({ network, neighbourhood }) =>
            network !== 'own' &&
            (chosen.length === 0 || chosen.some(({ bairro }) => !bairro || plain(bairro) === plain(neighbourhood))),
        );
        return listed(found, () => ({
          prestadores: found.map((unit) => ({
            codigo: unit.code,
            nome: unit.name,
            tipo: 'CONSULTORIOS/CLINICAS',
            logradouro: `${unit.kind} ${unit.street}`,
            numero: unit.number,
            complemento: unit.complement,
            bairro: unit.neighbourhood,
            cidade: unit.city,
            uf: unit.state,
            cep: unit.postalCode,
            pontoReferencia: unit.reference,
            contatos: unit.phones,
            latitude: unit.latitude,
            longitude: unit.longitude,
            distancia: unit.distance,
          })),
        }));
      },
    ),
  },
});
