// What members change goes out once, also under a hurried or shaking finger, and they read what became of it.
import type { Locator, Page } from '@playwright/test';

import type { Wishes } from '../sandbox/frame/control';
import { button, enter, enterHome, expect, test, unsaid, type Sandbox } from './app';

const goTo = (page: Page, route: string) => page.evaluate((to) => globalThis.app.goTo(to), route);

async function goToData(page: Page, row: RegExp) {
  await goTo(page, 'MyProfileV2Navigator');
  await button(page, row).click();
}

interface Change {
  name: string;
  /** Without one the everyday member, from the home on. */
  member?: string;
  /** Goes up to the press that sends, and gives its button. */
  reach: (page: Page) => Promise<Locator>;
  path: string;
  /** What members read of it. */
  told?: {
    method: string;
    failed: string | RegExp;
    done: string | RegExp;
    /** What shows from the home on, once the back end holds the change. */
    held: (page: Page) => Promise<Locator>;
    /** A good answer has no body. */
    isEmpty?: boolean;
  };
}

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
      done: 'Sua presença está confirmada',
      held: async (page) => page.getByText('Presença confirmada'),
      isEmpty: true,
    },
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
      done: 'Sua consulta foi cancelada',
      held: async (page) => {
        await goTo(page, 'My_Schedules_Navigator');
        return page.getByText('Você não tem agendamentos');
      },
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
      done: /, 12 - .*CEP: 60165-121/,
      held: async (page) => {
        await goTo(page, 'MyProfileV2Navigator');
        return button(page, /^Endereço.*, 12 - .*CEP: 60165-121/);
      },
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
      done: 'Dados bancários salvos com sucesso.',
      held: async (page) => {
        await goTo(page, 'MyProfileV2Navigator');
        return button(page, /^Dados bancários.*conta 998877/);
      },
    },
  },
  {
    name: 'an attendance left without an opinion',
    member: 'a2',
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

for (const { name, member, reach, path } of changes) {
  test(`two presses send ${name} once`, async ({ page, sandbox }) => {
    await sandbox.set(tomorrow);
    await (member ? enter(page, member) : enterHome(page));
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

for (const { name, reach, path, told } of changes) {
  if (!told) continue;
  const { method, failed, done, held, isEmpty } = told;
  test(`what became of ${name} is told, whatever the answer`, async ({ page, sandbox }) => {
    await sandbox.set(tomorrow);
    await enterHome(page);
    const sendAndHear = async (answer: object, text: string | RegExp) => {
      const last = await reach(page);
      await sandbox.set({ answers: [{ path, method, ...answer }] });
      await sandbox.forgetRequests();
      await last.click();
      await expect(page.getByText(text)).toBeVisible();
      expect(await timesSent(sandbox, path)).toBe(1);
      await sandbox.set({ answers: [{ path }] });
      await page.goto('/');
      await page.getByRole('tab', { name: 'Início' }).waitFor();
    };
    for (const answer of Object.values(unsaid)) {
      if (!isEmpty || answer.status !== 204) await sendAndHear(answer, failed);
    }
    await sendAndHear({ lost: true }, done);
    await expect(await held(page)).toBeVisible();
  });
}
