// The lists that a request for reimbursement chooses from, and its guides.
import { citiesOf, plain, states } from '../data/places';
import {
  citiesOfSaoPaulo,
  councils,
  refundProviders,
  refusedProviders,
  services,
  specialties,
  therapies,
} from '../data/refunds';
import { pageAddress } from '../frame/pages';
import { answer, area, digits, needs, refuse, type MemberCall } from '../frame/route';

type Query = MemberCall['query'];

/** One page of a list, or all of it where the request names no page size. */
function paged<Item>(name: string, items: readonly Item[], { limit, page = '1' }: Query) {
  const size = Number(limit) || items.length;
  const first = (Number(page) - 1) * size;
  return { content: { [name]: items.slice(first, first + size), total: items.length, totalPerPage: size } };
}

const matching = <Item>(items: readonly Item[], { search }: Query, nameOf: (item: Item) => string) =>
  items.filter((item) => plain(nameOf(item)).includes(plain(search)));

function findProviders({ query }: MemberCall) {
  const document = digits(query.document);
  const refused = refusedProviders[document];
  if (refused === 'always' || (refused && query['modality-code'] === '1')) {
    return refuse(422, 'Prestador sem direito a reembolso.');
  }
  const council = [query['council-acronym'], query['council-number'], query.state].join();
  // Two numbers lead to the same long list.
  const wanted = council === 'CRM,20002,CE' ? 'CRM,1000,CE' : council;
  const found = refundProviders.filter((one) =>
    document ? one.document === document : one.council?.join() === wanted,
  );
  if (found.length === 0) return undefined;
  return paged(
    'providers',
    found.map((one) => ({
      document: one.isSentAsNumber ? Number(one.document) : one.document,
      providerName: one.name,
      providerCode: one.code,
      performerName: one.performer,
      acronym: one.council?.[0],
      councilNumber: one.council?.[1],
      councilState: one.council?.[2],
    })),
    query,
  );
}

const listOfCodes = (items: readonly (readonly [string | number, string])[]) =>
  items.map(([code, description]) => ({ code, description }));

export default area({
  access: {
    'GET /v1/refund-flow/modalities': ({ query }) => paged('modalities', listOfCodes(services), query),
    'GET /v1/refund-flow/procedure-therapies': ({ query }) => paged('therapies', listOfCodes(therapies), query),
    'GET /v1/refund-flow/specialties': ({ query }) =>
      paged(
        'specialties',
        matching(specialties, query, ({ description }) => description),
        query,
      ),
    'GET /v1/refund-flow/beneficiaries': ({ member, query }) =>
      paged(
        'beneficiaries',
        matching(member.plan.members, query, ({ person }) => person.socialName || person.name).map(
          ({ code, person, holder }) => ({
            userCode: code,
            fullName: person.name,
            fullSocialName: person.socialName || null,
            beneficiaryType: holder ? 'TITULAR' : 'DEPENDENTE',
          }),
        ),
        query,
      ),
    'GET /v1/refund-flow/professionals-councils': ({ query }) =>
      paged(
        'professionalsCouncils',
        matching(councils, query, (names) => names.join(' ')).map(([acronym, description]) => ({
          acronym,
          description,
        })),
        query,
      ),
    'GET /v1/refund-flow/states': ({ query }) =>
      paged(
        'states',
        matching(states, query, ({ name, code }) => `${name} ${code}`).map(({ name, code }) => ({ state: name, code })),
        query,
      ),
    'GET /v1/refund-flow/cities': needs('state', ({ query }: MemberCall) => {
      const place = states.findIndex(({ code }) => code === query.state);
      if (place < 0) return answer(422, { detail: 'Estado desconhecido.' });
      const cities = query.state === 'SP' ? citiesOfSaoPaulo : citiesOf(query.state ?? '');
      const coded = cities.map((city, index) => ({ city, ibgedocumentcity: 1_100_000 + place * 100_000 + index * 10 }));
      return paged(
        'cities',
        matching(coded, query, ({ city }) => city),
        query,
      );
    }),
    'GET /v1/refund-flow/providers': findProviders,
    'GET /v1/refund-flow/refund-table': ({ headers }) => ({ url: pageAddress(headers.host, 'tabela-de-reembolso') }),
    'GET /v1/refund-flow/ppo-reimbursement-guide': ({ headers }) => ({
      url: pageAddress(headers.host, 'guia-de-reembolso'),
    }),
  },
});
