// Sign-up, forgotten passwords and changes of password. A new password is taken only after a good code for the same
// person, or on the token of a first access.
import { byPersonCode, identify, rightCode } from '../frame/identify';
import { answer, area, digits, kept, needs, refuse, text, type Call } from '../frame/route';
import type { Member } from '../members/types';

/** What somebody has proved or typed so far, on the way to a password. */
const progress = kept(() => ({ codeSent: false, codeAccepted: false, email: '', phone: '' }));

/**
 * Keeps enough for the owner to recognise: a mailbox `maria` shows as `ma*****` before its domain,
 * and 11987654321 as `(11) *****-4321`. An empty contact stays empty through the replacement and
 * so becomes null.
 */
const hidden = {
  email: (email: string) => email.replace(/^(.{2})[^@]*/, '$1*****') || null,
  phone: (phone: string) => phone.replace(/^(\d{2})\d*(\d{4})$/, '($1) *****-$2') || null,
};

/**
 * Gives the refusal to send back, or undefined when the password may be used. Exactly six
 * characters with an upper-case letter, a lower-case letter, a digit and something outside those
 * three: `Abc12!` passes, `Abc123` does not.
 */
function passwordFault(password: string, repetition: unknown) {
  const isGood = password.length === 6 && [/[A-Z]/, /[a-z]/, /\d/, /[^A-Za-z0-9]/].every((rule) => rule.test(password));
  if (!isGood) return refuse(422, 'A senha não atende aos requisitos.');
  // Sign-up has no second entry to compare and passes undefined, which skips this test.
  if (repetition !== undefined && password !== text(repetition))
    return refuse(422, 'As senhas informadas não são iguais.');
  return undefined;
}

/**
 * Checks nothing itself, so callers run `passwordFault` and their own proof first. Dropping
 * `codeAccepted` makes an accepted code good for one password; the next change needs a fresh
 * check.
 */
function setPassword({ account, person }: Member, password: string) {
  account.password = password;
  account.mustSetPassword = false;
  progress(person).codeAccepted = false;
}

/** The member whom identifier and birth date name together. */
function proven({ state }: Call, { id, dtNascimento }: Record<string, unknown>) {
  // A member who has no password yet does not count as proven, even with the right birth date.
  // They have to come in through sign-up, which uses `identify` directly.
  const member = identify(state, id);
  return member?.account.password && member.person.birthDate === text(dtNascimento) ? member : undefined;
}

const identity = 'id tipoId dtNascimento cdEmpresaPlano';
const contacts = 'dsEmailLogin celular';

/**
 * One answer for a wrong identifier, a wrong birth date and a member without a password, so it
 * does not tell which of them failed.
 */
const unknown = () => refuse(422, 'Dados de usuário e/ou carteirinha incorretos.');

function sendCode(call: Call) {
  const member = proven(call, call.body);
  if (!member) return unknown();
  const { email, phone } = member.person;
  // With neither email nor phone on record no code counts as sent. The answer then holds two
  // nulls, and check-token refuses whatever code follows.
  progress(member.person).codeSent = Boolean(email || phone);
  return { content: { emailMascarado: hidden.email(email), telefoneMascarado: hidden.phone(phone) } };
}

/** Checks a code for a person; sign-up and the signed-in change of password share this path. */
function checkPersonCode({ state, query }: Call) {
  const member = byPersonCode(state, query.cdPessoa);
  // A right code is not enough: one must have been sent to this person before. The acceptance is
  // remembered on the person, and the call that sets the password looks for it.
  if (!member || !progress(member.person).codeSent || query.cdToken !== rightCode) return refuse(422, 'Token inválido');
  progress(member.person).codeAccepted = true;
  return { sucesso: true };
}

/**
 * Takes the person code as an argument because the callers find it in different places: the body
 * for sign-up, the query for the resend of a forgotten password, the proven member for its first
 * step.
 */
function sendPersonCode({ state }: Call, personCode: unknown) {
  const member = byPersonCode(state, personCode);
  if (!member) return unknown();
  progress(member.person).codeSent = true;
  return { cdPessoa: member.person.code, mensagem: 'Código reenviado.' };
}

function startSignUp({ state, body }: Call) {
  // The CPF goes first; the card number is used when the CPF is missing or empty.
  const member = identify(state, text(body.cpf) || body.cdUsuario);
  if (!member || member.person.birthDate !== text(body.dtNascimento))
    return refuse(422, 'Os dados não conferem com o cadastro do plano.');
  // Comes after the birth date test, so this hint about an existing account is given only to
  // somebody who knows both identifier and date.
  if (member.account.password) return refuse(422, 'Você já tem cadastro. Acesse sua conta ou recupere a senha.');
  const email = text(body.dsEmailLogin);
  const phone = digits(body.celular);
  if (!email || email !== text(body.dsEmailLoginConfirmacao) || phone.length !== 11)
    return refuse(422, 'Confira o e-mail e o celular.');
  // An address blocks a new sign-up just when its account has a password. A login on an account
  // without one does not count as taken.
  if (state.accounts.some(({ login, password }) => password && login === email)) {
    return refuse(422, 'E-mail já cadastrado com outro CPF ou Carteirinha.');
  }
  // Starting again voids a code accepted earlier and replaces the typed contacts, so that the code
  // and the contacts belong to the same attempt.
  Object.assign(progress(member.person), { codeSent: true, codeAccepted: false, email, phone });
  return { cdPessoa: member.person.code };
}

function finishSignUp({ state, body }: Call) {
  const member = byPersonCode(state, body.cdPessoa);
  // The code is asked for again here, besides the earlier acceptance; either one missing ends the
  // sign-up.
  if (!member || !progress(member.person).codeAccepted || text(body.token) !== rightCode)
    return refuse(422, 'Token inválido');
  const password = text(body.cdSenha);
  const fault = passwordFault(password, undefined);
  if (fault) return fault;
  // Email and phone come from what `startSignUp` checked and stored, not from this request's body.
  // They reach the person's record and the login only now, after the code and the password have
  // passed.
  const { email, phone } = progress(member.person);
  Object.assign(member.person, { email, phone });
  member.account.login = email;
  setPassword(member, password);
  return answer(201, { sucesso: true });
}

export default area({
  none: {
    'GET /v1/entry-flow/auth/check-user-existence': needs(identity, (call) => {
      // Three outcomes: nothing for somebody unknown or without a password, otherwise `sucesso`
      // true or false by the birth date.
      const member = identify(call.state, call.query.id);
      return member?.account.password ? { sucesso: member.person.birthDate === call.query.dtNascimento } : undefined;
    }),
    'POST /v1/entry-flow/auth/send-token': needs(identity, sendCode),
    'POST /v1/entry-flow/auth/resend-token': needs(identity, sendCode),
    'POST /v1/entry-flow/auth/check-token': needs(`${identity} token`, (call) => {
      const member = proven(call, call.body);
      // Tested before the code itself, so a right code without a preceding send-token is refused
      // as unknown data.
      if (!member || !progress(member.person).codeSent) return unknown();
      if (text(call.body.token) !== rightCode) return refuse(422, 'Código de segurança inválido');
      progress(member.person).codeAccepted = true;
      return { success: true };
    }),
    'POST /v1/entry-flow/auth/confirm-registration': needs(`${identity} cdSenha contraSenha`, (call) => {
      const member = proven(call, call.body);
      if (!member) return unknown();
      // `codeAccepted` is set by check-token, so that call has to come between send-token and this
      // one.
      if (!progress(member.person).codeAccepted)
        return refuse(422, 'Valide o código de segurança antes de criar a senha.');
      const password = text(call.body.cdSenha);
      const fault = passwordFault(password, call.body.contraSenha);
      if (fault) return fault;
      setPassword(member, password);
      return { sucesso: true };
    }),

    'GET /v1/entry-flow/sign-up/cadastros': needs('cpf cd_usuario cdEmpresaPlano', ({ state, query }) => {
      const member = identify(state, query.cpf || query.cd_usuario);
      if (!member)
        return answer(422, { detail: 'Não encontramos esse CPF ou carteirinha entre os nossos beneficiários.' });
      const isNew = !member.account.password;
      const msg = isNew ? '' : 'Você já tem cadastro. Acesse sua conta ou recupere a senha.';
      // `detail` is JSON written as text, which the receiver has to parse a second time. A
      // newcomer gets `success: true` with an empty `msg`.
      return { detail: JSON.stringify({ existeCadastro: { success: isNew, msg } }) };
    }),
    'POST /v1/entry-flow/sign-up/cadastro/validar': () => ({ sucesso: true }),
    'POST /v1/entry-flow/sign-up/cadastro/novo': needs(
      `${contacts} cpf cdUsuario identificador dtNascimento dsEmailLoginConfirmacao cdEmpresaPlano`,
      startSignUp,
    ),
    'GET /v1/entry-flow/sign-up/cadastro/token/validar': needs('cdPessoa cdToken cdEmpresaPlano', checkPersonCode),
    'POST /v1/entry-flow/sign-up/cadastros/reenvio': needs('cdPessoa cdEmpresaPlano', (call) =>
      sendPersonCode(call, call.body.cdPessoa),
    ),
    'POST /v1/entry-flow/sign-up/cadastros': needs(
      `${contacts} cpf cdUsuario cdPessoa token cdSenha cdEmpresaPlano`,
      finishSignUp,
    ),

    'POST /v1/entry-flow/forgot-password/esqueci/usuario': needs(identity, (call) => {
      // Proof by identifier and birth date happens just at this step. The answer carries
      // `cdPessoa`, by which the following calls name the person.
      const member = proven(call, call.body);
      return member ? sendPersonCode(call, member.person.code) : unknown();
    }),
    'POST /v1/entry-flow/forgot-password/resgates/reenvio': needs('cdPessoa cdEmpresaPlano', (call) =>
      sendPersonCode(call, call.query.cdPessoa),
    ),
    'POST /v1/entry-flow/forgot-password/esqueci/confirmar': needs(
      'cdPessoa token cdSenha contraSenha',
      ({ state, body }) => {
        const member = byPersonCode(state, body.cdPessoa);
        if (!member || !progress(member.person).codeAccepted || text(body.token) !== rightCode) {
          return answer(422, { detail: 'Código de segurança inválido ou expirado.' });
        }
        const password = text(body.cdSenha);
        // Uses `passwordFault` as a yes or no: a repetition that differs gets this same text,
        // unlike in the other routes, which pass the fault on.
        if (passwordFault(password, body.contraSenha))
          return answer(422, { detail: 'A senha não atende aos requisitos.' });
        setPassword(member, password);
        return { sucesso: true };
      },
    ),
  },

  firstAccess: {
    'PATCH /v1/entry-flow/auth/change-password': needs(
      'cdAcesso email celular novaSenha contraSenha cdEmpresaPlano',
      ({ signedIn, account, body }) => {
        // The first test matters once the code is used up and empty: a request with an empty
        // `cdAcesso` would otherwise equal it.
        if (!account.firstAccessCode || text(body.cdAcesso) !== account.firstAccessCode)
          return refuse(422, 'Código de acesso inválido.');
        const password = text(body.novaSenha);
        const fault = passwordFault(password, body.contraSenha);
        if (fault) return fault;
        // Contacts are written after both the access code and the password have passed, so a
        // refused attempt changes nothing.
        Object.assign(signedIn.person, { email: text(body.email), phone: digits(body.celular) });
        account.firstAccessCode = '';
        setPassword(signedIn, password);
        return { sucesso: true };
      },
    ),
  },
});
