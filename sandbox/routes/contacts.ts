/*
 * Shows a member their contacts and address and lets them change both. A new phone or email takes
 * two calls: the POST parks the value in `awaited`, and the PATCH copies it to the person once it
 * repeats that value together with the right code. Until then the person's record keeps the old
 * contact. An address needs no code and is written in one call, while the lookup by postal code
 * just hands back what a form can be filled with.
 */
import { atPostalCode } from '../data/places';
import { rightCode } from '../frame/identify';
import { answer, area, digits, kept, refuse, text, type MemberCall } from '../frame/route';
import type { Person } from '../members/types';

/** The new number and address to which codes went. */
const awaited = kept((_person: Person) => ({ phone: '', email: '' }));

const isEmail = (value: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(value);

/**
 * Serves the first request and the resend alike, so a resend has to carry the number again and
 * replaces the one awaited. A number that does not come to 11 digits leaves the earlier awaited
 * one in place.
 */
function askForPhone({ member, body }: MemberCall) {
  const phone = digits(body.celular);
  if (phone.length !== 11) return { sucess: false };
  awaited(member.person).phone = phone;
  return { sucess: true };
}

function askForEmail({ member, body }: MemberCall) {
  const email = text(body.email);
  if (!isEmail(email)) return { sucess: false };
  awaited(member.person).email = email;
  return { sucess: true };
}

/** Street types as the profile's form sends them. */
const streetKinds: Record<string, string> = {
  AC: 'ACESSO',
  AL: 'ALAMEDA',
  AV: 'AVENIDA',
  BC: 'BECO',
  CIRC: 'CIRCULAR',
  CJ: 'CONJUNTO',
  COND: 'CONDOMÍNIO',
  CPO: 'CAMPO',
  EST: 'ESTRADA',
  ETA: 'ESTAÇÃO',
  ETD: 'ESTÁDIO',
  FAV: 'FAVELA',
  FAZ: 'FAZENDA',
  GAL: 'GALERIA',
  GJA: 'GRANJA',
  JD: 'JARDIM',
  LD: 'LADEIRA',
  LG: 'LAGO',
  LOT: 'LOTEAMENTO',
  LRG: 'LARGO',
  PC: 'PRAÇA',
  PR: 'PRAIA',
  PRQ: 'PARQUE',
  PSG: 'PASSAGEM',
  Q: 'QUADRA',
  QD: 'QUADRA',
  R: 'RUA',
  RET: 'RETORNO',
  ROD: 'RODOVIA',
  SIT: 'SÍTIO',
  ST: 'SETOR',
  TER: 'TERMINAL',
  TV: 'TRAVESSA',
  VD: 'VIADUTO',
  VL: 'VILA',
  VLE: 'VALE',
};

export default area({
  access: {
    'GET /v1/entry-flow/beneficiary/contacts': ({ member: { person } }) => ({
      contato: {
        emails: person.email ? [{ email: person.email }] : [],
        telefones: person.phone ? [{ telefone: person.phone }] : [],
      },
    }),

    'GET /v2/beneficiary/contacts': ({ member }) => {
      const { email, phone, address } = member.person;
      // Empty texts leave as null here, and a person without an address gets `endereco: null`
      // instead of an object of blanks.
      return {
        contato: {
          email: email || null,
          // Of a dependant without a phone it comes as an empty text.
          telefone: phone || (member.holder ? null : ''),
          endereco: address
            ? {
                cdUsuario: member.code,
                nmTipoLogradouro: address.kind,
                nmRua: address.street,
                nuEndereco: address.number,
                dsComplemento: address.complement,
                nmBairro: address.neighbourhood,
                nmCidade: address.city,
                nmUf: address.state,
                nuCep: address.postalCode,
              }
            : null,
        },
      };
    },

    'POST /v1/beneficiary-flow/celular': askForPhone,
    'POST /v1/beneficiary-flow/celular/resend': askForPhone,
    'PATCH /v1/beneficiary-flow/celular': ({ member: { person }, body }) => {
      const phone = digits(body.celular);
      // `awaited` starts with empty texts, so without the `!phone` test a request that names no
      // number would equal '' and, with the right code, wipe the stored phone.
      if (!phone || phone !== awaited(person).phone || text(body.token) !== rightCode)
        return refuse(422, 'Token inválido');
      person.phone = phone;
      // Emptying the awaited number uses the code up: the same PATCH sent twice is refused the
      // second time.
      awaited(person).phone = '';
      return { sucess: true };
    },

    'POST /v1/beneficiary-flow/email': askForEmail,
    'POST /v1/beneficiary-flow/email/resend': askForEmail,
    'PATCH /v1/beneficiary-flow/email': ({ member: { person }, body }) => {
      const email = text(body.email);
      if (!email || email !== awaited(person).email || text(body.token) !== rightCode)
        return refuse(422, 'Token inválido');
      person.email = email;
      awaited(person).email = '';
      return { sucess: true };
    },

    'GET /v2/beneficiary/address': ({ query }) => {
      const place = atPostalCode(digits(query.cep));
      if (!place) return undefined;
      // A place without a street still has a name, but that name is then not sent as the
      // neighbourhood.
      return {
        nmTipoLogradouro: place.kind,
        nmRua: place.street,
        nmBairro: place.street ? place.name : '',
        nmCidade: place.city,
        nmUf: place.state,
      };
    },
    'POST /v2/beneficiary/address': ({ member, body }) => {
      const postalCode = digits(body.nuCep);
      // Number, complement, neighbourhood and state may stay empty; eight digits, a street and a
      // city are the least that is stored.
      if (postalCode.length !== 8 || !text(body.nmRua) || !text(body.nmCidade))
        return answer(422, { detail: 'Endereço incompleto.' });
      const kind = text(body.nmTipoLogradouro);
      // Replaces the whole address, so a field left out of the request does not keep its former
      // value. A short street type is written out, `AV` as `AVENIDA`, and one that the table lacks
      // is stored as it came.
      member.person.address = {
        kind: streetKinds[kind] ?? kind,
        street: text(body.nmRua),
        number: text(body.nuEndereco),
        complement: text(body.dsComplemento),
        neighbourhood: text(body.nmBairro),
        city: text(body.nmCidade),
        state: text(body.nmUf),
        postalCode,
      };
      return { sucesso: true };
    },

    'GET /v1/my-profile/progress': ({ member: { person }, query }) => {
      // Six fields count at the start, and each flag set to the text 'true' adds one, filled or
      // not. With both flags and neither phone nor bank account, the answer is 8 in total and 6
      // filled.
      const fields = [person.name, person.cpf, person.birthDate, person.sex, person.email, person.phone];
      if (query.isBeneficiaryBank === 'true') fields.push(person.bank?.account ?? '');
      if (query.isAddress === 'true') fields.push(person.address?.postalCode ?? '');
      return { totalFields: fields.length, filledFields: fields.filter(Boolean).length };
    },
  },
});
