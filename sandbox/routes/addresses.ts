import { atPostalCode } from '../data/places';
import { answer, area, digits, kept, refuse, text } from '../frame/route';
import type { Member, Person } from '../members/types';

interface Favourite {
  cdBeneficiarioEnderecoFavorito: number;
  cdPessoa: number;
  nmLocal: string;
  nmLogradouro: string;
  nuEndereco?: number;
  dsComplemento: string;
  nmBairro: string;
  nmCidade: string;
  nmUf: string;
  nuCep: string;
  cdLatitude: string;
  cdLongitude: string;
  flPrincipal: 'S' | 'N';
  flAtivo: 'S' | 'N';
}

const path = '/v1/beneficiary-flow/favorite-addresses';

function favourite(person: Person, place: number, nmLocal: string, nuCep: string, nuEndereco: number): Favourite {
  const found = atPostalCode(nuCep);
  return {
    cdBeneficiarioEnderecoFavorito: Number(person.code) * 10 + place,
    cdPessoa: Number(person.code),
    nmLocal,
    nmLogradouro: `${found?.kind} ${found?.street}`,
    nuEndereco,
    dsComplemento: '',
    nmBairro: found?.name ?? '',
    nmCidade: found?.city ?? '',
    nmUf: found?.state ?? '',
    nuCep,
    cdLatitude: '-3.7419',
    cdLongitude: '-38.4927',
    flPrincipal: 'N',
    flAtivo: 'S',
  };
}

const favourites = kept(({ account, person }: Member): Favourite[] =>
  account.key === 'everyday'
    ? [favourite(person, 1, 'Trabalho', '60025061', 1071), favourite(person, 2, 'Casa da mãe', '60840070', 98)]
    : [],
);

/** What the app may write; the rest is the back end's. */
function read(body: Record<string, unknown>) {
  const number = Number(body.nuEndereco);
  return {
    nmLocal: text(body.nmLocal),
    nmLogradouro: text(body.nmLogradouro),
    ...(body.nuEndereco != null && Number.isInteger(number) && { nuEndereco: number }),
    dsComplemento: text(body.dsComplemento),
    nmBairro: text(body.nmBairro),
    nmCidade: text(body.nmCidade),
    nmUf: text(body.nmUf),
    nuCep: digits(body.nuCep),
  };
}

const isComplete = (place: ReturnType<typeof read>) =>
  Boolean(place.nmLocal && place.nmLogradouro && place.nmCidade && place.nmUf && place.nuCep.length === 8);

export default area({
  access: {
    [`GET ${path}`]: ({ member }) => {
      const list = favourites(member);
      return list.length > 0 ? list : undefined;
    },

    [`POST ${path}`]: ({ member, body }) => {
      const place = read(body);
      if (!isComplete(place)) return refuse(422, 'Endereço incompleto.');
      const list = favourites(member);
      const code =
        Math.max(Number(member.person.code) * 10, ...list.map((entry) => entry.cdBeneficiarioEnderecoFavorito)) + 1;
      const made: Favourite = {
        ...place,
        cdBeneficiarioEnderecoFavorito: code,
        cdPessoa: Number(member.person.code),
        cdLatitude: '',
        cdLongitude: '',
        flPrincipal: 'N',
        flAtivo: 'S',
      };
      list.push(made);
      return answer(201, made);
    },

    [`PATCH ${path}/:code`]: ({ member, body, params }) => {
      const list = favourites(member);
      const index = list.findIndex((entry) => String(entry.cdBeneficiarioEnderecoFavorito) === params.code);
      const known = list[index];
      if (!known) return answer(404, { detail: 'Endereço não encontrado.' });
      const place = read(body);
      if (!isComplete(place)) return refuse(422, 'Endereço incompleto.');
      const changed: Favourite = {
        ...known,
        nuEndereco: undefined,
        ...place,
        flPrincipal: body.flPrincipal === 'S' ? 'S' : 'N',
      };
      list[index] = changed;
      return changed;
    },

    [`DELETE ${path}/:code`]: ({ member, params }) => {
      const list = favourites(member);
      const index = list.findIndex((entry) => String(entry.cdBeneficiarioEnderecoFavorito) === params.code);
      if (index < 0) return answer(404, { detail: 'Endereço não encontrado.' });
      list.splice(index, 1);
      return undefined;
    },
  },
});
