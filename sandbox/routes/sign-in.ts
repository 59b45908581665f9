import { byCardNumber, identify } from '../frame/identify';
import { pageAddress } from '../frame/pages';
import { answer, area, refuse, text, type LoginCall } from '../frame/route';
import type { State } from '../frame/state';
import { giveToken, readToken, type TokenKind } from '../frame/tokens';
import { beneficiaryRecord, planRecord } from '../members/records';
import type { Member } from '../members/types';

const tokenFor = (state: State, member: Member, kind: TokenKind, signedIn: string) =>
  giveToken({
    kind,
    // The person code is a number here and a text elsewhere, as it comes from the real back end.
    data: { cdPessoa: Number(member.person.code), cdUsuario: member.code, nmUsuario: member.person.name },
    sub: signedIn,
    sid: state.id,
  });

/** All of the account's members for its own person, else only that person: dependants see nobody but themselves. */
const visible = ({ account, signedIn }: LoginCall) =>
  account.plans
    .flatMap(({ members }) => members)
    .filter(({ person }) => signedIn.holder || person.code === signedIn.person.code);

function signIn({ usuario, senha }: Record<string, unknown>, state: State, host?: string) {
  if (!text(usuario) || !text(senha)) return refuse(400, 'Informe usuário e senha.');
  const member = identify(state, usuario);
  if (member?.account.otherApp) {
    return answer(422, {
      detail: `Acesse sua conta pelo aplicativo do seu plano: ${pageAddress(host, member.account.otherApp)}`,
    });
  }
  if (!member?.account.password || member.account.password !== text(senha)) {
    return answer(422, { detail: 'Usuário ou senha incorretos' });
  }
  const { person, account } = member;
  const { code } = person;
  if (account.firstAccessCode) {
    return {
      cdAcesso: account.firstAccessCode,
      login_token: tokenFor(state, member, 'firstAccess', code),
      refresh_token: tokenFor(state, member, 'firstAccessRefresh', code),
      flRedefinicaoSenha: false,
    };
  }
  return { login_token: tokenFor(state, member, 'login', code), flRedefinicaoSenha: account.mustSetPassword };
}

/** Every refresh token works once, and brings the next. */
function refresh(body: Record<string, unknown>, state: State) {
  const token = readToken(text(body.refresh_token));
  const isFirstAccess = token?.kind === 'firstAccessRefresh';
  if (!token || (token.kind !== 'refresh' && !isFirstAccess) || state.isExpired(token)) {
    return answer(401, { detail: 'Sessão expirada' });
  }
  const member = byCardNumber(state, token.data.cdUsuario);
  const signedIn = state.members.find(({ person }) => person.code === token.sub);
  if (!member || !signedIn) return answer(401, { detail: 'Sessão expirada' });
  state.usedTokens.add(token.jti);
  if (isFirstAccess) {
    const login = tokenFor(state, member, 'firstAccess', token.sub);
    return {
      login_token: login,
      access_token: login,
      refresh_token: tokenFor(state, member, 'firstAccessRefresh', token.sub),
    };
  }
  return {
    login_token: tokenFor(state, signedIn, 'login', token.sub),
    access_token: tokenFor(state, member, 'access', token.sub),
    refresh_token: tokenFor(state, member, 'refresh', token.sub),
  };
}

export default area({
  none: {
    'POST /v1/entry-flow/auth/signin': ({ body, state, headers }) => signIn(body, state, headers.host),
    'POST /v1/entry-flow/auth/refresh-token': ({ body, state }) => refresh(body, state),
    'POST /v2/entry-flow/auth/refresh-token': ({ body, state }) =>
      readToken(text(body.login_token)) ? refresh(body, state) : answer(401, { detail: 'Sessão expirada' }),
  },

  login: {
    'GET /v3/entry-flow/beneficiary/plans': (call) => {
      const members = visible(call);
      const plans = call.account.plans.flatMap((plan) => {
        const viewer = members.find(
          (member) => member.plan === plan && member.person.code === call.signedIn.person.code,
        );
        return viewer ? [planRecord(plan, viewer)] : [];
      });
      return { planos: plans };
    },

    'GET /v3/entry-flow/beneficiary/beneficiaries': (call) => ({
      beneficiarios: visible(call)
        .filter(({ plan }) => plan.contract === call.query.nuContrato)
        .map((member) => ({
          ...beneficiaryRecord(member),
          cdPessoaC: Number(member.person.code),
          nuCpfC: member.person.cpf.startsWith('0') ? member.person.cpf : Number(member.person.cpf),
        })),
    }),

    'POST /v1/entry-flow/beneficiary': (call) => {
      const { nuContrato, cdUsuarioC, nmUsuarioC } = call.body;
      const onPlan = visible(call).filter(({ plan }) => plan.contract === text(nuContrato));
      // Stored plans carry no card number: then the name tells who is meant.
      const member = onPlan.find(({ code, person }) =>
        text(cdUsuarioC) ? code === text(cdUsuarioC) : person.name === text(nmUsuarioC),
      );
      if (!member) return refuse(422, 'Beneficiário não encontrado.');
      const { code } = call.signedIn.person;
      return {
        access_token: tokenFor(call.state, member, 'access', code),
        refresh_token: tokenFor(call.state, member, 'refresh', code),
        beneficiary: beneficiaryRecord(member),
      };
    },
  },
});
