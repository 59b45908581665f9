// Whoever leaves something half-done for another area finds it again, or is asked first.
import type { Page } from '@playwright/test';

import {
  beginAuthorization,
  beginRefund,
  button,
  enterHome,
  expect,
  goTo,
  openSpecialties,
  test,
  type Sandbox,
} from './app';
import { fillRest, findDoctor } from './receipts';

test.use({ permissions: ['geolocation'], geolocation: { latitude: -3.7319, longitude: -38.5267 } });

const order = { name: 'pedido.png', mimeType: 'image/png', buffer: Buffer.from('iVBORw0KGgo=', 'base64') };
/** By an address from outside. */
const follow = (page: Page, path: string) =>
  page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);
const question = (page: Page) => page.getByRole('dialog').filter({ hasText: 'Sair sem terminar?' });

async function beginWithFile(page: Page, preference?: string) {
  await beginAuthorization(page);
  await page.getByRole('radio', { name: preference ? 'Sim' : 'Não' }).click();
  if (preference) await page.getByPlaceholder(/^Digite o prestador/).fill(preference);
  await button(page, 'Continuar').click();
  await button(page, /^Adicionar anexo/).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Entendi' }).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Enviar foto').click();
  await (await chooser).setFiles(order);
}

const seen = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
const field = (page: Page, label: string) => page.getByLabel(label, { exact: true }).filter({ visible: true });
const confirm = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Confirmar' }).click();

async function beginReimbursement(page: Page, what: string, service: string) {
  await goTo(page, 'ReimbursementNavigator');
  await button(page, what).click();
  await page.getByRole('checkbox', { name: 'Li e concordo com os termos' }).click();
  await button(page, 'Continuar').click();
  await expect(seen(page, /^Confira seus dados|^Confirme/)).toBeVisible();
  await button(page, 'Continuar').click();
  await button(page, service).click();
}

/** Back to the services, where the flow began. */
async function closeFlow(page: Page) {
  await button(page, 'Fechar').click();
  await confirm(page);
  await button(page, 'Voltar').click();
}

interface HalfDone {
  begin: (page: Page) => Promise<void>;
  /** By what it is known. */
  isThere: (page: Page) => Promise<void>;
  /** Gives it up. */
  leave: (page: Page) => Promise<void>;
}

const halfDone: Record<string, HalfDone> = {
  'a change of account': {
    begin: async (page) => {
      await goTo(page, 'MyProfileV2Navigator');
      await button(page, /^Dados bancários/).click();
      await field(page, 'Conta').fill('998877');
    },
    isThere: (page) => expect(field(page, 'Conta')).toHaveValue('998877'),
    leave: (page) => goTo(page, 'StartNavigator').then(() => confirm(page)),
  },
  'a refund': {
    begin: async (page) => {
      await beginReimbursement(page, 'Solicitar reembolso', 'Consulta');
      await field(page, 'CPF do profissional').fill('401.501.601-78');
    },
    isThere: (page) => expect(field(page, 'CPF do profissional')).toHaveValue('401.501.601-78'),
    leave: closeFlow,
  },
  'an authorization with a file': {
    begin: (page) => beginWithFile(page),
    isThere: (page) => expect(seen(page, order.name)).toBeVisible(),
    leave: closeFlow,
  },
  'an estimate': {
    begin: async (page) => {
      await beginReimbursement(page, 'Solicitar prévia de reembolso', 'Internação');
      await field(page, 'Descreva o atendimento previsto').fill('Cirurgia de joelho');
    },
    isThere: (page) => expect(field(page, 'Descreva o atendimento previsto')).toHaveValue('Cirurgia de joelho'),
    leave: closeFlow,
  },
  'a booking': {
    begin: async (page) => {
      await follow(page, '/schedule/HEALTH');
      await button(page, 'Agendar consulta presencial').click();
      await button(page, 'Selecionar local').click();
      // It was chosen for the authorization, and is offered again.
      await button(page, /Fortaleza/).click();
      await button(page, 'Confirmar seleção').click();
      await button(page, 'Confirmar e continuar').click();
      await button(page, /^Clinico Geral$/).click();
    },
    isThere: (page) => expect(seen(page, 'Selecionar unidade')).toBeVisible(),
    leave: async (page) => {
      await button(page, 'Fechar').click();
      await confirm(page);
    },
  },
  'a message': {
    begin: async (page) => {
      await goTo(page, 'ContactUs');
      await page.getByRole('textbox').filter({ visible: true }).last().fill('Minha dúvida');
    },
    isThere: (page) => expect(page.getByRole('textbox').filter({ visible: true }).last()).toHaveValue('Minha dúvida'),
    leave: async (page) => {
      await button(page, 'Voltar').click();
      await confirm(page);
    },
  },
};

const ways: Record<string, (page: Page) => Promise<void>> = {
  'the guide': async (page) => {
    await goTo(page, 'MedicalGuideNavigator');
    await expect(button(page, 'Próximo a mim')).toBeVisible();
    await button(page, 'Voltar').click();
  },
  'a link to the profile, whose way home asks': async (page) => {
    await follow(page, '/my-profile');
    await expect(seen(page, 'Meu perfil')).toBeVisible();
    await button(page, 'Fechar').click();
    await question(page).getByRole('button', { name: 'Cancelar' }).click();
    await button(page, 'Voltar').click();
  },
  'a link that comes while the way home asks': async (page) => {
    await goTo(page, 'StartNavigator');
    await expect(question(page)).toBeVisible();
    await follow(page, '/my-profile');
    await expect(seen(page, 'Meu perfil')).toBeVisible();
    await expect(question(page)).toHaveCount(0);
    await button(page, 'Voltar').click();
  },
  'the home, by its name': async (page) => {
    await goTo(page, 'StartNavigator');
    await question(page).getByRole('button', { name: 'Cancelar' }).click();
  },
};

test('what is half-done outlives whatever is begun above it', async ({ page }) => {
  test.slow(); // six flows
  await enterHome(page);
  for (const [what, { begin, isThere }] of Object.entries(halfDone)) {
    await test.step(`${what} begins`, async () => {
      await begin(page);
      await isThere(page);
    });
  }
  const latestFirst = Object.entries(halfDone).reverse();
  for (const [way, take] of Object.entries(ways)) {
    await test.step(way, async () => {
      await take(page);
      await latestFirst[0]?.[1].isThere(page);
    });
  }
  for (const [what, { isThere, leave }] of latestFirst) {
    await test.step(`${what} is still there`, async () => {
      await isThere(page);
      await leave(page);
    });
  }
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
});

test('an authorization outlives a booking finished from the guide, and another request', async ({ page, sandbox }) => {
  test.slow(); // three flows
  await enterHome(page);
  await beginWithFile(page);
  await page.getByRole('textbox').filter({ visible: true }).fill('Dor no joelho');

  await page.getByText('Ver rede de atendimento').click();
  await button(page, 'Próximo a mim').click();
  await page.getByRole('radio', { name: 'Exames, procedimentos e terapias' }).click();
  await button(page, 'Buscar').click();
  await button(page, /^Agendar/).click();
  await button(page, 'Confirmar e continuar').click();
  await button(page, 'Escolher local').click();
  await button(page, /Fortaleza/).click();
  await button(page, /^Hemograma Completo$/).click();
  await page.getByText('Li as orientações e quero agendar').click();
  await button(page, 'Continuar').click();
  await button(page, 'Avançar').click();
  await button(page, /^Agendar/).click();
  await button(page, /^\d\d:\d\d/).click();
  await button(page, 'Confirmar agendamento').click();
  await button(page, 'Entendi').click();
  await expect(seen(page, 'Como foi agendar seu exame?')).toBeVisible();
  await button(page, 'Fechar').click();
  await button(page, 'Ver meus agendamentos').click();
  await button(page, 'Entendi').click();
  await button(page, 'Voltar').click();
  await expect(seen(page, 'Resultados da busca')).toBeVisible();
  await button(page, 'Fechar').click();
  await confirm(page);
  await expect(seen(page, order.name)).toBeVisible();

  await goTo(page, 'MyReferralsNavigator');
  await page.getByRole('searchbox').filter({ visible: true }).fill('zzz');
  await button(page, 'Solicitar autorização').click();
  await button(page, 'Confirmar e continuar').click();
  await page.getByRole('radio', { name: 'Não' }).click();
  await button(page, 'Continuar').click();
  await expect(seen(page, 'Detalhes da solicitação')).toBeVisible();
  await expect(seen(page, order.name)).toHaveCount(0);
  await button(page, 'Fechar').click();
  await confirm(page);
  await button(page, 'Voltar').click();
  await button(page, 'Voltar').click();

  await button(page, 'Enviar solicitação').click();
  await expect(page.getByText('Solicitação enviada com sucesso')).toBeVisible();
  const sent = (await sandbox.requests()).filter(({ method, path }) => method !== 'GET' && /request\/\d+/.test(path));
  const [number] = /\d+/.exec(sent[0]?.path.split('/request/')[1] ?? '') ?? [];
  expect(sent.map(({ path }) => path.split('/request/')[1])).toEqual([`${number}/file`, number, `${number}/register`]);
  expect(sent[1]?.body).toEqual({ observacoes: 'Dor no joelho' });
});

test('a booking begun above the authorizations is still there after a look at them', async ({ page }) => {
  await enterHome(page);
  await goTo(page, 'SolicitationAuthorizationNavigator');
  await expect(button(page, 'Nova solicitação')).toBeVisible();
  await follow(page, '/schedule/EXAM');
  await button(page, 'Selecionar local').click();
  await button(page, 'Ceará').click();
  await button(page, /^Fortaleza$/).click();
  await button(page, 'Confirmar seleção').click();
  await button(page, 'Confirmar e continuar').click();
  await button(page, /^Ressonancia/).click();
  await page.getByText('Li as orientações e quero agendar').click();
  await button(page, 'Continuar').click();
  await button(page, 'Solicitar autorização').click();
  await expect(button(page, 'Nova solicitação')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(seen(page, 'Selecionar exame')).toBeVisible();
});

interface Way {
  do: (page: Page, sandbox: Sandbox) => Promise<unknown>;
  /** Shows once the member has left. */
  leads: string | RegExp;
  /** The ways out, one after the other; without them "Voltar". */
  by?: string[];
}

const openData = async (page: Page, row: RegExp) => {
  await goTo(page, 'MyProfileV2Navigator');
  await button(page, row).click();
};

const nothingLost: Record<string, Way> = {
  'a phone that was changed': {
    do: async (page) => {
      await openData(page, /^Celular/);
      await field(page, 'Celular').fill('(85) 98765-4321');
      await button(page, 'Salvar').click();
      await field(page, 'Código de segurança').fill('1234567');
      await expect(seen(page, 'Celular alterado com sucesso.')).toBeVisible();
    },
    leads: 'Dados de cadastro',
  },
  'a phone typed as it was': {
    do: async (page) => {
      await openData(page, /^Celular/);
      const phone = await field(page, 'Celular').inputValue();
      await field(page, 'Celular').fill('');
      await field(page, 'Celular').fill(phone);
    },
    leads: 'Dados de cadastro',
  },
  "the page of a form that isn't the app's": {
    do: async (page) => {
      await page.evaluate(() =>
        globalThis.app.goTo('Embed', undefined, {
          url: `${location.origin}/health`,
          title: 'Formulário',
          hasClose: true,
        }),
      );
      await expect(page.locator('iframe')).toBeVisible();
    },
    by: ['Fechar'],
    leads: 'Buscar serviço',
  },
  'a message that may still arrive': {
    do: async (page, sandbox) => {
      await goTo(page, 'ContactUs');
      await field(page, 'Digite sua mensagem').fill('Gostaria de marcar exames também aos domingos.');
      await button(page, /^Motivo da mensagem/).click();
      await button(page, 'Sugestões').click();
      await sandbox.set({ answers: [{ path: '/v1/helpdesk/new-sac', lost: true }] });
      await button(page, 'Enviar mensagem').click();
    },
    by: ['Voltar para a tela inicial'],
    leads: 'Buscar serviço',
  },
};

const lost: Record<string, Way> = {
  'a receipt': {
    do: async (page) => {
      await beginReimbursement(page, 'Solicitar reembolso', 'Consulta');
      await field(page, 'CPF do profissional').fill('401.501.601-78');
    },
    by: ['Voltar', 'Voltar', 'Voltar'],
    leads: 'Solicitar reembolso',
  },
  'a favourite address': {
    do: async (page) => {
      await page.evaluate(() => globalThis.app.goTo('MedicalGuideNavigator', 'NewAddress'));
      await field(page, 'CEP').fill('60165121');
    },
    leads: 'Solicitar reembolso',
  },
  'a comment': {
    do: async (page) => {
      await goTo(page, 'RatingAppNavigator');
      await page.getByRole('textbox').filter({ visible: true }).fill('Muito bom');
    },
    leads: 'Solicitar reembolso',
  },
};

test('who leaves is asked where something is lost, and only there', async ({ page, sandbox }) => {
  test.slow(); // seven forms
  await enterHome(page);
  const go = async (ways: Record<string, Way>, isAsked: boolean) => {
    for (const [what, { do: begin, by = ['Voltar'], leads }] of Object.entries(ways)) {
      await test.step(what, async () => {
        await begin(page, sandbox);
        for (const way of by) await button(page, way).click();
        if (isAsked) await question(page).getByRole('button', { name: 'Confirmar' }).click();
        await expect(seen(page, leads)).toBeVisible();
        await expect(page.getByRole('dialog')).toHaveCount(0);
      });
    }
  };
  await go(nothingLost, false);
  await go(lost, true);
});

interface Doubt {
  /** Up to the press that sends it. */
  begin: (page: Page) => Promise<void>;
  send: string;
  /** Its answer gets lost, and nothing else tells what became of it. */
  lost: { path: string; method: string };
  /** Back to what was sent, from the news that nobody knows. */
  stay: string;
  /** The way out of it. */
  by: string;
  seenIn: string;
  leads: string | RegExp;
}

const doubts: Record<string, Doubt> = {
  'a message': {
    begin: async (page) => {
      await goTo(page, 'ContactUs');
      await field(page, 'Digite sua mensagem').fill('Gostaria de marcar exames também aos domingos.');
      await button(page, /^Motivo da mensagem/).click();
      await button(page, 'Sugestões').click();
    },
    send: 'Enviar mensagem',
    lost: { path: '/v1/helpdesk/new-sac', method: 'POST' },
    stay: 'Por favor, tente novamente',
    by: 'Voltar',
    seenIn: 'confira seus protocolos',
    leads: 'Início',
  },
  'an authorization': {
    begin: (page) => beginWithFile(page, 'De preferência na Aldeota'),
    send: 'Enviar solicitação',
    lost: { path: '/v1/authorization-flow/request/*', method: 'PATCH' },
    stay: 'Fechar',
    by: 'Fechar',
    seenIn: 'Em andamento',
    leads: /resultados encontrados/,
  },
  'a refund': {
    begin: async (page) => {
      await beginRefund(page, 'Consulta');
      await findDoctor(page, '401.501.601-78', 'Helena Prado');
      await fillRest(page, '11', '100,00');
      await button(page, 'Continuar para anexos').click();
      await button(page, 'Adicionar arquivo').click();
      await page.getByRole('checkbox', { name: 'Li e concordo' }).click();
      await button(page, 'Continuar').click();
      const chooser = page.waitForEvent('filechooser');
      await button(page, 'Documentos').click();
      await (await chooser).setFiles(order);
      await button(page, 'Continuar para revisão').click();
    },
    send: 'Enviar solicitação',
    lost: { path: '/v1/refund-flow/*', method: 'PATCH' },
    stay: 'Fechar',
    by: 'Fechar',
    seenIn: 'Consultar reembolso',
    leads: 'Solicitar reembolso',
  },
  'an appointment': {
    begin: async (page) => {
      await openSpecialties(page);
      await button(page, /^Clinico Geral$/).click();
      await button(page, 'Avançar').click();
      await button(page, /^Agendar/).click();
      await button(page, /^\d\d:\d\d/).click();
    },
    send: 'Confirmar agendamento',
    lost: { path: '/v2/booking-flow/health/scheduled-appointments', method: 'POST' },
    stay: 'Fechar',
    by: 'Fechar',
    seenIn: 'Meus agendamentos',
    leads: 'Início',
  },
};

for (const [what, { begin, send, lost: answer, stay, by, seenIn, leads }] of Object.entries(doubts)) {
  test(`${what} that may have arrived is not called lost, whichever way the member leaves`, async ({
    page,
    sandbox,
  }) => {
    await enterHome(page);
    await begin(page);
    await sandbox.set({
      answers: [
        { ...answer, lost: true },
        { path: '/v2/entry-flow/beneficiary/home', status: 500 },
        { path: '/v1/authorization-flow/request/*', method: 'GET', status: 500 },
      ],
    });
    await button(page, send).click();
    const news = page.getByRole('dialog');
    await expect(news).toContainText(/Não (recebemos a confirmação|sabemos)/);
    await news.getByRole('button', { name: stay }).last().click();
    await expect(news).toHaveCount(0);
    for (const [leave, word] of [
      [() => goTo(page, 'StartNavigator'), 'Cancelar'],
      [() => button(page, by).click(), /^(Confirmar|Sair)$/],
    ] as const) {
      await leave();
      await expect(news).toContainText(seenIn);
      await expect(news).not.toContainText(/perdid|não ser(á|ão) salv/);
      await news.getByRole('button', { name: word }).click();
      await expect(news).toHaveCount(0);
    }
    await expect(seen(page, leads)).toBeVisible();
  });
}
