// node walk.mjs android|ios: what members do on a phone, from the first visit to one without network.
import { faultsOf } from './faults.mjs';
import { judgeFaults } from './judge.mjs';
import { isText, wordsOf } from './nodes.mjs';
import { startApp } from './phone.mjs';

const [os] = process.argv.slice(2);
const fail = (error) => {
  console.log(`On ${os} the app fails. ${(error.stack ?? String(error)).slice(0, 3000)}`);
  process.exit(1);
};
process.on('unhandledRejection', fail);
const expect = (found, wanted, what) => {
  if (found !== wanted) throw new Error(wanted === '' ? `${what}:\n${found}` : `${what}: ${found}, not ${wanted}`);
};

/** What can't be read or pressed, each with where it was seen first. */
const faults = new Map();
async function judge(app, where) {
  const found = () => faultsOf(app.look()).filter((fault) => !faults.has(fault));
  if (found().length === 0) return;
  // What has just been drawn may still be on its way to its place.
  await app.pause(200);
  for (const fault of found()) faults.set(fault, where);
}

/** A small phone whose every step is looked at, with letters one step larger than usual. */
function startJudged(wishes) {
  const size = os === 'android' ? { width: 360, height: 780 } : { width: 375, height: 667 };
  const app = startApp({ ...wishes, size, letters: 1.15 });
  const { press, fill } = app;
  return Object.assign(app, {
    async fill(text, value) {
      await fill(text, value);
      // The keyboard may still be on its way, and the page after it.
      await app.pause(300);
      const { places, keyboard } = app.look();
      const { top = 0, height = 0 } = places.get(app.focused()?.tag) ?? {};
      if (top + height > size.height - keyboard) throw new Error(`The keyboard covers "${text}"`);
    },
    async press(text) {
      await app.see(text);
      await judge(app, `Before "${text}" is pressed`);
      await press(text);
    },
  });
}

/** Nobody is asked about messages before they have signed in; on Android the start asks. */
async function signIn(app) {
  await app.control({
    answers: [
      { path: '/v2/token', body: { access_token: 'token' } },
      { path: '/v1/devices', status: 204 },
    ],
  });
  await app.see('Acessar conta');
  const asked = () => app.opened.filter((what) => what === 'question: notifications').length;
  expect(asked(), os === 'ios' ? 0 : 1, 'questions about messages at the start');
  await app.fill('Usuário', '10720411196');
  expect(await app.correct('Usuário', '11-96', '⌫⌫33'), '107.203.311-96', 'A CPF corrected in its middle');
  await app.fill('Usuário', 'm1@example.com');
  await app.fill('Senha', 'Demo1!');
  await app.press('Acessar conta');
  await app.press('Li e concordo');
  await app.press('Pular');
  await app.see('Próximos agendamentos');
  while (!(await app.requests()).some(({ path }) => path === '/v1/devices')) await app.pause(100);
  expect(asked(), 1, 'questions about messages');
}

/** These need what their callers hand over, or a choice of people, and lead back home. */
const leadBack = [
  'StartNavigator',
  'PlanBeneficiaryInitial',
  'PlanBeneficiary',
  'ProfileChangePasswordNavigator',
  'ChangeDataVerificationOtpCode',
  'Notices',
  'PreviewPdfFile',
];

async function openRoutes(app) {
  for (const route of app.routes) {
    try {
      app.goTo(route);
      if (!leadBack.includes(route)) await app.gone('Próximos agendamentos');
      await app.rest();
      await judge(app, route);
      app.goTo('StartNavigator');
      await app.see('Próximos agendamentos');
    } catch (error) {
      throw new Error(`${route}: ${error.message}`, { cause: error });
    }
  }
}

/** The second half of a double tap presses nothing of what the first one has brought. */
async function tremble(app) {
  app.goTo('HelpNavigator');
  await app.see(/^Ajuda$/);
  app.goTo('TokenScreen');
  await app.see(/^Token$/);
  await app.pressTwice('Voltar');
  await app.gone(/^Token$/);
  await app.pause(300);
  await app.see(/^Ajuda$/);
  await app.press('Voltar');
  await app.see('Próximos agendamentos');
}

async function choosePlace(app) {
  await app.press('Confirmar e continuar');
  await app.press('Escolher local');
  await app.press('Ceará');
  await app.press(/^Fortaleza/);
}

async function book(app) {
  await app.press(/^Agendar(,|$)/);
  await app.drag('O que você quer agendar?', { y: 400 });
  await app.gone('O que você quer agendar?');
  await app.press(/^Agendar(,|$)/);
  await app.press('Agendar consulta');
  await choosePlace(app);
  await app.press(/^Clinico Geral/);
  await app.press('Avançar');
  await app.press(/^Agendar/);
  await app.press(/^\d\d:\d\d/);
  await app.press('Confirmar agendamento');
  await app.see('Protocolo de agendamento');
  await app.press('Entendi');
  await app.see('Como foi agendar');
  await app.press('Fechar');
}

async function askWithFile(app) {
  app.goTo('SolicitationAuthorizationNavigator');
  await app.press('Nova solicitação');
  await choosePlace(app);
  await app.press('Entendi');
  await app.press(/^Sim/);
  await app.press('Adicionar');
  await app.press(/Fortaleza/);
  await app.press('Confirmar');
  await app.see('1 de 3');
  await app.press('Continuar');
  await app.see(/^Adicionar anexo/);
  await app.pause(500);
  const faults = app.said.filter((text) => /Adicione um prestador|Entre 10 e 2000/.test(text));
  expect(faults.join(), '', 'The faults heard of a step that succeeded');
  await app.press(/^Adicionar anexo/);
  await app.press('Entendi');
  // The picker has closed, and the file is still on its way from the cloud.
  let arrive;
  app.picks.push(new Promise((done) => (arrive = done)));
  await app.press('Documentos');
  await app.press('Fechar');
  await app.press('Enviar solicitação');
  await app.see('Aguarde o envio do arquivo');
  await app.press('Entendi');
  arrive({ name: 'Pedido médico.PDF', type: 'application/pdf', content: '%PDF-1.4' });
  await app.see('Pedido_medico.pdf');
  await app.press('Enviar solicitação');
  await app.see('Conclusão');
}

/** The list opens above a form that is longer than the room beside the keyboard. */
async function searchSpecialty(app) {
  app.goTo('ReimbursementNavigator');
  await app.press('Solicitar reembolso');
  await app.press('Li e concordo com os termos');
  await app.press('Continuar');
  await app.see('001 - BANCO DA ALVORADA');
  await app.press('Continuar');
  await app.press(/^Consulta/);
  await app.fill('CPF do profissional', '40150160178');
  await app.press('Buscar');
  await app.press('Helena Prado');
  await app.press('Continuar');
  await app.press('Especialidade');
  await app.fill('Buscar', 'cardio');
  await app.gone('Acupuntura');
  await app.press(/^Cardiologia/);
  await app.gone('Cirurgia Cardiovascular');
  await app.see('Cardiologia');
}

/** The screen reader stands where the member went on from, and not before the first word of the screen. */
async function comeBack(app) {
  app.goTo('My_Schedules_Navigator');
  await app.activate('Entendi');
  await app.hear('Meus agendamentos');
  await app.activate(/^Ver detalhes/);
  await app.hear('Detalhes do agendamento');
  await app.activate('Cancelar');
  await app.hear(/^Cancelar /);
  await app.activate('Fechar');
  await app.hear(/^Cancelar$/);
  await app.activate('Voltar');
  await app.hear(/^Ver detalhes/);
}

/** The question opens above a form that slides back as the keyboard goes. */
async function changeAccount(app) {
  app.goTo('MyProfileV2Navigator');
  await app.press('Dados bancários');
  await app.fill(/^Conta$/, '20452');
  await app.press('Salvar');
  await app.press('Confirmar');
  await app.see('Dados bancários salvos com sucesso');
}

/** The number already has the keyboard, so its focus alone doesn't bring it back into sight. */
async function forgetNumber(app) {
  await app.press('Voltar');
  await app.press('Endereço');
  await app.fill('CEP', '60115171');
  await app.fill('Número', '');
  await app.press('Salvar');
  await app.hear('Informe o número');
  if (app.look().places.get(app.focused().tag).top < 100)
    throw new Error('The number that is missing stays out of sight');
}

/** With the largest letters a drawer is longer than the phone, and a finger on its text moves it. */
async function readOn(app) {
  const question = 'O que você quer agendar?';
  const topOf = () =>
    [...app.look().places.values()].find(({ node }) => isText(node) && wordsOf(node) === question).top;
  await app.press(/^Agendar(,|$)/);
  await app.see(question);
  await app.pause(400);
  const top = topOf();
  await app.drag(question, { y: -200 });
  if (topOf() >= top) throw new Error('The text of a long drawer does not move');
}

try {
  expect(judgeFaults().join('\n'), '', 'How screens are judged');
  const first = startJudged({ os });
  await signIn(first);
  await openRoutes(first);
  await tremble(first);
  await book(first);
  await askWithFile(first);
  await searchSpecialty(first);
  await changeAccount(first);
  await forgetNumber(first);
  if (os === 'android') await comeBack(first);
  const sent = (await first.requests()).flatMap(({ method, path, body }) =>
    method === 'POST' && /\/(book|scheduled-appointments|file)$/.test(path) ? (body.arquivo?.size ?? 'booking') : [],
  );
  expect(sent.join(), 'booking,8', 'What the back end was sent');
  const slips = first.reports.filter((report) => /^(Type|Reference|Range)Error|^Invariant/.test(report));
  expect(slips.join(), '', 'What went wrong unseen');
  first.stop();
  const told = [...faults].map(([fault, where]) => `${where}: ${fault}`);
  expect(told.join('\n'), '', "What members can't read or press");

  const large = startApp({ os, kept: first.kept, size: { width: 320, height: 568 }, letters: 2 });
  await readOn(large);
  large.stop();

  const next = startApp({ os, kept: first.kept, isOnline: false });
  await next.see('Você está sem internet');
  await next.see('Compartilhar');
  next.stop();
} catch (error) {
  fail(error);
}
process.exit(0);
