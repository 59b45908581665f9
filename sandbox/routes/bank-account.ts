// The account into which reimbursements are paid.
import { banks } from '../data/banks';
import { plain } from '../data/places';
import { answer, area, digits, needs, text, type MemberCall } from '../frame/route';

/** `done` is the status of a good answer: a new account is created, one on file is changed. */
const save = (done: number) =>
  needs('bank agency agencyDigit account accountDigit', ({ member: { person }, body }: MemberCall) => {
    if (Boolean(person.bank) === (done === 201)) return answer(409, { detail: 'Conta já cadastrada ou inexistente.' });
    const bank = text(body.bank);
    if (!banks.some(({ code }) => code === bank)) return answer(422, { detail: 'Banco desconhecido.' });
    const account = digits(body.account);
    if (account.length < 4) {
      return answer(412, { detail: 'O banco não reconhece essa conta. Confira a agência e a conta.' });
    }
    person.bank = {
      bank,
      branch: digits(body.agency),
      branchDigit: text(body.agencyDigit),
      account,
      digit: text(body.accountDigit),
    };
    return answer(done, {});
  });

export default area({
  access: {
    'GET /v1/refund-flow/beneficiary-bank': ({ member: { person } }) =>
      person.bank && {
        content: {
          bank: banks.find(({ code }) => code === person.bank?.bank),
          agency: person.bank.branch,
          agencyDigit: person.bank.branchDigit ?? '',
          account: person.bank.account,
          accountDigit: person.bank.digit,
        },
      },
    'POST /v1/refund-flow/beneficiary-bank': save(201),
    'PUT /v1/refund-flow/beneficiary-bank': save(200),

    'GET /v1/refund-flow/banks': ({ query }) => {
      const found = banks.filter(({ code, description }) =>
        plain(`${code} ${description}`).includes(plain(query.search)),
      );
      const size = Number(query.limit) || 20;
      const first = (Number(query.page || 1) - 1) * size;
      return found.length > 0
        ? { content: { banks: found.slice(first, first + size), total: found.length } }
        : undefined;
    },
  },
});
