// What members are told as sent is at the back end, whole: each form that takes files, whatever becomes of the second one.
import { rmSync, writeFileSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { beginAuthorization, beginRefund, button, enterHome, expect, goTo, test, type Sandbox } from './app';
import { fillRest, findDoctor } from './receipts';

interface Form {
  name: string;
  /** From the home to the place where files are added. */
  reach: (page: Page) => Promise<void>;
  upload: string;
  /** Waits for the member's word before a file goes out. */
  sendsByHand?: boolean;
  /** Nobody can tell whether a file has come whose answer got lost: it is sent once more, and takes its place. */
  cannotLook?: boolean;
  /** A dialog tells that a file has failed; elsewhere a row names it. */
  hasDialog?: boolean;
  /** Ends at what tells that all was sent. */
  finish: (page: Page) => Promise<void>;
  /** The way on. */
  goOn?: string;
}

async function acceptAndConfirm(page: Page) {
  await page.getByRole('checkbox', { name: 'Li e concordo com os termos' }).click();
  await button(page, 'Continuar').click();
  await expect(page.getByText('@example.com').filter({ visible: true }).first()).toBeVisible();
  await button(page, 'Continuar').click();
}

const forms: Form[] = [
  {
    name: 'an authorization',
    reach: async (page) => {
      await beginAuthorization(page);
      await page.getByRole('radio', { name: 'Não' }).click();
      await button(page, 'Continuar').click();
      await page.getByPlaceholder('Digite os detalhes da solicitação').fill('Ressonância do joelho');
    },
    upload: '/v1/authorization-flow/request/*',
    hasDialog: true,
    goOn: 'Enviar solicitação',
    finish: (page) => expect(page.getByText('Solicitação enviada com sucesso')).toBeVisible(),
  },
  {
    name: 'a request that waits for papers',
    reach: async (page) => {
      await goTo(page, 'SolicitationAuthorizationNavigator');
      await page.getByRole('tab', { name: 'Em andamento' }).click();
      await button(page, /^Ver detalhes/).click();
    },
    upload: '/v1/authorization-flow/request/*',
    sendsByHand: true,
    finish: (page) => expect(page.getByText('Anexo enviado com sucesso')).toBeVisible(),
  },
  {
    name: 'an estimate',
    reach: async (page) => {
      await goTo(page, 'ReimbursementNavigator');
      await button(page, 'Solicitar prévia de reembolso').click();
      await acceptAndConfirm(page);
      await button(page, 'Internação').click();
      await button(page, /Paciente|Selecione o paciente/).click();
      await button(page, 'Marina Alencar Duarte').click();
      await page.getByLabel('Descreva o atendimento previsto').fill('Cirurgia de joelho em outubro');
      await button(page, 'Continuar para anexos').click();
    },
    upload: '/v1/refund-flow/request-preview/attachment',
    cannotLook: true,
    goOn: 'Continuar para revisão',
    finish: async (page) => {
      await button(page, 'Enviar solicitação').click();
      await expect(page.getByText('Solicitação enviada')).toBeVisible();
    },
  },
  {
    name: 'a refund',
    reach: async (page) => {
      await beginRefund(page, 'Consulta');
      await findDoctor(page, '401.501.601-78', 'Helena Prado');
      await fillRest(page, '11', '100,00');
      await button(page, 'Continuar para anexos').click();
    },
    upload: '/v1/refund-flow/attachment',
    goOn: 'Continuar para revisão',
    finish: async (page) => {
      await button(page, 'Enviar solicitação').click();
      await expect(page.getByText('Solicitação enviada')).toBeVisible();
    },
  },
  {
    name: 'documents for a refund',
    reach: async (page) => {
      await goTo(page, 'ReimbursementNavigator');
      await button(page, 'Envio de documentos complementares de reembolso').click();
      await acceptAndConfirm(page);
      const number = page.getByLabel('Digite o número do reembolso');
      await number.click();
      await button(page, 'Entendi').click();
      await number.fill('260000000107');
      await button(page, 'Buscar').click();
      await page.getByLabel('Conte o que você vai enviar').fill('Segue a nota fiscal do exame.');
      await button(page, 'Continuar para anexos').click();
    },
    upload: '/v1/refund-flow/attachment',
    hasDialog: true,
    goOn: 'Continuar para revisão',
    finish: async (page) => {
      await button(page, 'Concluir envio').click();
      await expect(page.getByText('Documentos enviados')).toBeVisible();
    },
  },
];

/** Up to the phone's own picker, which takes the file with `setFiles`. */
async function choose(page: Page) {
  await button(page, /^Adicionar (anexo|arquivo)/).click();
  const source = button(page, 'Documentos');
  const terms = page.getByRole('dialog').getByRole('checkbox', { name: 'Li e concordo' });
  const before = page.getByRole('dialog').getByRole('button', { name: /^(Entendi|Continuar)$/ });
  await expect(source.or(before)).toBeVisible();
  if (await terms.isVisible()) await terms.click();
  if (await before.isVisible()) await before.click();
  const chooser = page.waitForEvent('filechooser');
  await source.click();
  return chooser;
}

const paper = (name: string, size = 1000) => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.from('%PDF-1.4'.padEnd(size, ' ')),
});

/** Which files the back end has taken, with their sizes. */
async function held(sandbox: Sandbox) {
  const files = (await sandbox.requests()).flatMap(({ method, path, status, body }) => {
    const { arquivo, file = arquivo } = (body ?? {}) as Record<string, { name: string; size: number }>;
    return method === 'POST' && status === 200 && /\/(file|attachment)\/?$/.test(path) ? (file ?? []) : [];
  });
  return files.map(({ name, size }) => `${name} ${size}`);
}

for (const { name, reach, upload, sendsByHand, cannotLook, hasDialog, finish, goOn } of forms) {
  test(`${name} goes out with all its files: one fails, one vanishes, one comes late, one is lost`, async ({
    page,
    sandbox,
  }) => {
    await enterHome(page);
    await reach(page);
    const send = async () => {
      if (sendsByHand) await button(page, 'Enviar').click();
    };
    const arrives = async (file: string) => {
      if (!sendsByHand) return void (await expect(button(page, `Excluir ${file}`)).toBeVisible());
      await finish(page);
      await button(page, 'Acompanhar solicitação').click();
      await button(page, /^Ver detalhes/).click();
      await expect(page.getByText(file, { exact: true }).filter({ visible: true })).toBeVisible();
    };
    await (await choose(page)).setFiles(paper('a.pdf'));
    await send();
    await arrives('a.pdf');

    // One that failed is sent once more. One that has vanished from the phone meanwhile can only be given up.
    const vanishing = test.info().outputPath('x.pdf');
    writeFileSync(vanishing, paper('x.pdf').buffer);
    const webPage = { status: 200, body: '<!DOCTYPE html><p>Em manutenção' };
    for (const [file, answer] of [
      [paper('b.pdf'), { status: 500 }],
      [vanishing, webPage],
    ] as const) {
      await sandbox.set({ answers: [{ path: upload, method: 'POST', ...answer, times: 1 }] });
      await (await choose(page)).setFiles(file);
      await send();
      if (hasDialog) await page.getByRole('dialog').getByRole('button', { name: 'Tentar novamente' }).click();
      else await expect(page.getByText('Não conseguimos enviar o arquivo')).toBeVisible();
      if (file === vanishing) rmSync(vanishing);
      if (sendsByHand) await button(page, 'Reenviar').click();
      else if (file !== vanishing) await (await choose(page)).setFiles(file);
      if (file !== vanishing) await arrives('b.pdf');
    }
    if (sendsByHand) await button(page, 'Cancelar').click();

    // The picker has closed, and the photo is still on its way from the cloud.
    const late = await choose(page);
    await expect(button(page, 'Documentos')).toBeDisabled();
    await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).click();
    await expect(button(page, 'Documentos')).toBeHidden();
    if (goOn) {
      await button(page, goOn).click();
      await expect(page.getByText('Aguarde o envio do arquivo')).toBeVisible();
      await page.getByRole('dialog').getByRole('button', { name: 'Entendi' }).click();
    }
    await late.setFiles(paper('c.pdf'));
    await send();
    await arrives('c.pdf');

    await sandbox.set({ answers: [{ path: upload, method: 'POST', lost: true, times: 1 }] });
    await (await choose(page)).setFiles(paper('d.pdf'));
    await send();
    if (cannotLook) {
      await expect(page.getByText('Não conseguimos enviar o arquivo')).toBeVisible();
      await (await choose(page)).setFiles(paper('d.pdf'));
    }
    await arrives('d.pdf');

    if (goOn) await button(page, goOn).click();
    if (!sendsByHand) await finish(page);
    const files = (await held(sandbox)).filter((file) => !file.startsWith('x.pdf'));
    const sent = ['a.pdf 1000', 'b.pdf 1000', 'c.pdf 1000', 'd.pdf 1000'];
    expect(files).toEqual(cannotLook ? [...sent, 'd.pdf 1000'] : sent);
  });
}

test('a large photo reaches the back end however slow the network is', async ({ page, sandbox }) => {
  await enterHome(page);
  await forms[0]?.reach(page);
  await page.evaluate(() => (globalThis.app.settings.HTTP_TIMEOUT = 1500));
  const network = await page.context().newCDPSession(page);
  const speed = { offline: false, latency: 0, downloadThroughput: -1, uploadThroughput: 100_000 };
  await network.send('Network.emulateNetworkConditions', speed);
  await (await choose(page)).setFiles(paper('foto.pdf', 400_000));
  await expect(button(page, 'Excluir foto.pdf')).toBeVisible();
  expect(await held(sandbox)).toEqual(['foto.pdf 400000']);
});
