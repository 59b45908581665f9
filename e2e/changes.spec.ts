// What members change goes out once, also under a hurried or shaking finger, and they read what became of it.
import type { Locator, Page } from '@playwright/test';

import type { Wishes } from '../sandbox/frame/control';
import { button, enter, enterAs, enterHome, expect, goTo, leaveFor, seeCard, test, unsaid, type Sandbox } from './app';

async function goToData(page: Page, row: RegExp) {
  await goTo(page, 'MyProfileV2Navigator');
  await button(page, row).click();
}

const openPrivacy = (page: Page) => goTo(page, 'MyProfileV2Navigator', 'LoginAndPrivacy');

interface Change {
  name: string;
  /** Signs in and goes to the home. Without it, the everyday member does. */
  enter?: (page: Page) => Promise<void>;
  /** Fills in everything, and returns the button that sends it. */
  reach: (page: Page) => Promise<Locator>;
  path: string;
  /** What members read once the change is made. */
  done?: string | RegExp;
  /** Goes from the home to where the change shows once the back end has it, and returns what shows it. */
  held?: (page: Page) => Promise<Locator>;
  /**
   * Given if members read what became of the change whatever the answer. `failed` is what they read if it wasn't made.
   */
  told?: {
    method: string;
    failed: string | RegExp;
    /** A good answer has no body, so an empty one proves the change. */
    isEmpty?: boolean;
    /** The button that leads out of the form that sends it. */
    wayOut?: 'Voltar';
  };
}

/** The one to which the appointment is moved. */
let hour = '';

const changes: Change[] = [
  {
    name: 'a presence',
    path: '/v2/booking-flow/health/scheduled-appointments',
    reach: async (page) => {
      await page.getByRole('button', { name: 'Confirmar presença' }).first().click();
      await page.getByText('Deseja confirmar sua presença na consulta abaixo?').waitFor();
      return page.getByRole('button', { name: 'Confirmar presença' }).last();
    },
    told: {
      method: 'PATCH',
      failed: 'Não foi possível confirmar sua presença',
      isEmpty: true,
    },
    done: 'Presença confirmada',
    held: async (page) => page.getByText('Presença confirmada'),
  },
  {
    name: 'a cancellation',
    path: '/v2/booking-flow/health/scheduled-appointments',
    reach: async (page) => {
      await goTo(page, 'My_Schedules_Navigator');
      await button(page, 'Ver detalhes').click();
      await button(page, 'Cancelar').click();
      return button(page, 'Confirmar cancelamento');
    },
    told: {
      method: 'DELETE',
      failed: 'Não foi possível cancelar a consulta',
    },
    done: 'A consulta foi cancelada',
    held: async (page) => {
      await goTo(page, 'My_Schedules_Navigator');
      return page.getByText('Não há agendamentos');
    },
  },
  {
    name: 'a move',
    path: '/v2/booking-flow/health/scheduled-appointments',
    reach: async (page) => {
      await goTo(page, 'My_Schedules_Navigator');
      await button(page, 'Ver detalhes').click();
      await button(page, 'Remarcar').click();
      await button(page, 'Avançar').click();
      await button(page, /^Agendar/).click();
      const free = page.getByRole('button', { name: /^\d\d:\d\d/ }).filter({ visible: true });
      hour = (await free.nth(1).textContent())?.slice(0, 5) ?? '';
      await free.nth(1).click();
      return button(page, 'Confirmar agendamento');
    },
    done: 'Sua consulta foi agendada',
    held: async (page) => {
      await goTo(page, 'My_Schedules_Navigator');
      return page.getByText(new RegExp(hour)).filter({ visible: true });
    },
  },
  {
    name: 'the digital invoice',
    path: '/v1/my-payments-flow/set-electronic-bill',
    reach: async (page) => {
      await button(page, /^Notificações/).click();
      await button(page, 'Ativar boleto digital').click();
      return button(page, 'Confirmar');
    },
    done: 'Boleto digital ativado',
    held: async (page) => {
      await button(page, /^Notificações/).click();
      await page.getByText('Você tem um boleto vencido').filter({ visible: true }).waitFor();
      return page.getByRole('main').filter({ hasNot: page.getByRole('button', { name: 'Ativar boleto digital' }) });
    },
  },
  {
    name: "the company's access",
    enter: (page) => enterAs(page, 'm42', /^Patrícia/),
    path: '/v1/company-authorization/enable',
    reach: async (page) => {
      await openPrivacy(page);
      await page.getByRole('switch', { name: 'Acesso da empresa' }).click();
      return button(page, 'Retirar acesso');
    },
    told: { method: 'POST', failed: 'Não conseguimos salvar sua escolha', isEmpty: true },
    held: async (page) => {
      await openPrivacy(page);
      return page.getByRole('switch', { name: 'Acesso da empresa', checked: false });
    },
  },
  {
    name: 'a message',
    path: '/v1/helpdesk/new-sac',
    reach: async (page) => {
      await goTo(page, 'ContactUs');
      await page.getByLabel('Digite sua mensagem').fill('Gostaria de marcar exames também aos domingos.');
      await button(page, /^Motivo da mensagem/).click();
      await button(page, 'Sugestões').click();
      return button(page, 'Enviar mensagem');
    },
  },
  {
    name: 'the code for a new password',
    path: '/v1/entry-flow/forgot-password/esqueci/usuario',
    reach: async (page) => {
      await button(page, /^Meu perfil/).click();
      await button(page, 'Acesso e privacidade').click();
      return button(page, 'Alterar senha');
    },
  },
  {
    name: 'the code for a new phone',
    path: '/v1/beneficiary-flow/celular',
    reach: async (page) => {
      await goToData(page, /^Celular/);
      return button(page, 'Salvar');
    },
  },
  {
    name: 'a new address',
    path: '/v2/beneficiary/address',
    reach: async (page) => {
      await goToData(page, /^Endereço/);
      await page.getByLabel('CEP').fill('60165121');
      await page.getByLabel('Número').fill('12');
      return button(page, 'Salvar');
    },
    told: {
      method: 'POST',
      failed: 'Por favor, tente novamente mais tarde.',
      wayOut: 'Voltar',
    },
    done: /, 12 - .*CEP: 60165-121/,
    held: async (page) => {
      await goTo(page, 'MyProfileV2Navigator');
      return button(page, /^Endereço.*, 12 - .*CEP: 60165-121/);
    },
  },
  {
    name: 'a bank account',
    path: '/v1/refund-flow/beneficiary-bank',
    reach: async (page) => {
      await goToData(page, /^Dados bancários/);
      await page.getByLabel('Conta', { exact: true }).fill('998877');
      await button(page, 'Salvar').click();
      return button(page, 'Confirmar');
    },
    told: {
      method: 'PUT',
      failed: /^Não conseguimos salvar seus dados bancários/,
      wayOut: 'Voltar',
    },
    done: 'Dados bancários salvos com sucesso.',
    held: async (page) => {
      await goTo(page, 'MyProfileV2Navigator');
      return button(page, /^Dados bancários.*conta 998877/);
    },
  },
  {
    name: 'an attendance left without an opinion',
    enter: (page) => enter(page, 'a2'),
    path: '/v1/five-stars-flow/five-stars',
    reach: async (page) => {
      await page.getByText('1 de 3').waitFor();
      await button(page, 'Não quero avaliar').click();
      return page.getByRole('dialog').getByRole('button', { name: 'Não quero avaliar' });
    },
  },
];

// The same at any hour.
const tomorrow: Wishes = {
  appointments: { 'm1@example.com': [{ kind: 'saude', code: '25', minutes: 24 * 60 }] },
};

const timesSent = async (sandbox: Sandbox, path: string) =>
  (await sandbox.requests()).filter((one) => one.method !== 'GET' && one.path === path).length;

for (const { name, enter = enterHome, reach, path } of changes) {
  test(`two presses send ${name} once`, async ({ page, sandbox }) => {
    await sandbox.set(tomorrow);
    await enter(page);
    const last = await reach(page);
    await expect(last).toBeEnabled();
    await sandbox.forgetRequests();
    await sandbox.set({ answers: [{ path, delay: 600 }] });
    // Both in the same moment, before the first can show anything.
    await last.evaluate((element: HTMLElement) => {
      element.click();
      element.click();
    });
    await expect.poll(() => timesSent(sandbox, path)).toBeGreaterThan(0);
    await page.waitForTimeout(1500);
    expect(await timesSent(sandbox, path)).toBe(1);
  });
}

for (const { name, enter = enterHome, reach, path, told, done, held } of changes) {
  if (!told || !held) continue;
  const { method, failed, isEmpty } = told;
  for (const [kind, answer] of Object.entries({ ...unsaid, lost: { lost: true } })) {
    if (isEmpty && kind === 'empty') continue;
    test(`what became of ${name} is told, whatever the answer: ${kind}`, async ({ page, sandbox }) => {
      await sandbox.set(tomorrow);
      await enter(page);
      const last = await reach(page);
      await sandbox.set({ answers: [{ path, method, ...answer }] });
      await sandbox.forgetRequests();
      await last.click();
      const text = kind === 'lost' ? done : failed;
      await (text ? expect(page.getByText(text)).toBeVisible() : expect(last).toBeHidden());
      expect(await timesSent(sandbox, path)).toBe(1);
      if (kind !== 'lost') return;
      await sandbox.set({ answers: [{ path }] });
      await page.goto('/');
      await page.getByRole('tab', { name: 'Início' }).waitFor();
      await expect(await held(page)).toBeVisible();
    });
  }
}

for (const { name, enter = enterHome, reach, path, told, done } of changes) {
  if (!told || !done) continue;
  test(`the network goes before ${name} is answered, and they read that it is done`, async ({
    page,
    context,
    sandbox,
  }) => {
    await sandbox.set(tomorrow);
    await enter(page);
    await seeCard(page);
    await goTo(page, 'StartNavigator');
    const last = await reach(page);
    await sandbox.forgetRequests();
    await page.route(`**${path}`, async (route) => {
      if (route.request().method() !== told.method) return route.fallback();
      await route.fetch();
      await context.setOffline(true);
      return route.abort('internetdisconnected');
    });
    await last.click();
    await expect(page.getByRole('heading', { name: 'Você está sem internet' })).toBeVisible();
    await context.setOffline(false);
    await expect(page.getByText(done).filter({ visible: true }).first()).toBeVisible();
    expect(await timesSent(sandbox, path)).toBe(1);
  });
}

/**
 * Lets answers wait that tell how it was before a change: from the start on those to a second look at the appointments, and
 * all between `hold` and `pass`.
 */
async function followReads(page: Page) {
  let isHeld = (path: string) => path.endsWith('/beneficiary/home');
  let looks = 0;
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(/\/v\d\//, async (route) => {
    const { pathname } = new URL(route.request().url());
    const isFirstLook = pathname.endsWith('/beneficiary/home') && (looks += 1) === 1;
    if (isFirstLook || route.request().method() !== 'GET' || !isHeld(pathname)) return route.continue();
    const response = await route.fetch();
    await released;
    return route.fulfill({ response });
  });
  return {
    release,
    // What decides about other requests comes at once.
    hold: () => (isHeld = (path) => !path.includes('togglz')),
    pass: () => (isHeld = () => false),
  };
}

for (const { name, enter = enterHome, reach, done, held } of changes) {
  if (!held) continue;
  test(`what was asked for before ${name} and comes after it is not shown`, async ({ page, sandbox }) => {
    await sandbox.set(tomorrow);
    const reads = await followReads(page);
    await enter(page);
    const last = await reach(page);
    reads.hold();
    await leaveFor(page, 0.2);
    await page.waitForTimeout(500);
    reads.pass();
    await last.click();
    if (done) {
      await expect(page.getByText(done).filter({ visible: true }).first()).toBeVisible();
      // Some close by themselves.
      await page.keyboard.press('Escape');
    } else await expect(last).toBeHidden();
    await goTo(page, 'StartNavigator');
    const now = await held(page);
    await expect(now).toBeVisible();
    reads.release();
    await page.waitForTimeout(1000);
    await expect(now).toBeVisible();
  });
}

for (const { name, enter = enterHome, reach, path, told, held } of changes) {
  if (!told || !held) continue;
  const { method, wayOut } = told;
  test(`${name} that is left while it is sent shows as the back end holds it`, async ({ page, sandbox }) => {
    await sandbox.set(tomorrow);
    await enter(page);
    const last = await reach(page);
    let arrive = () => {};
    const isDue = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    await page.route(
      (url) => url.pathname.endsWith(path),
      async (route) => {
        if (route.request().method() === method) await isDue;
        await route.continue();
      },
    );
    const sent = page.waitForRequest((request) => request.url().includes(path) && request.method() === method);
    await last.click();
    await sent;
    if (wayOut) await button(page, wayOut).click();
    else await goTo(page, 'HelpNavigator');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    arrive();
    await goTo(page, 'StartNavigator');
    await expect(await held(page)).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}
