import { button, enterAs, enterHome, expect, test, type SentRequest } from './app';
import { attach, beginEstimate, choosePatient } from './receipts';

const named = (requests: SentRequest[], method: string, end: string) =>
  requests.filter((one) => one.method === method && one.path.endsWith(end));

test('one press works an estimate out, and goes on where a refusal stopped it', async ({ page, sandbox }) => {
  await enterHome(page);
  await beginEstimate(page);
  await sandbox.set({ answers: [{ path: '/v1/refund-flow/beneficiaries', status: 500, times: 1 }] });
  await button(page, 'Terapias').click();
  await button(page, 'Tentar novamente').click();
  await choosePatient(page, 'Marina Alencar Duarte');
  const search = page.getByLabel('Digite o nome ou o código');
  // It stands on the last page of the list, and with an accent.
  await search.fill('RESPIRATORIA');
  await button(page, 'Buscar').click();
  await page.getByRole('radio', { name: 'Fisioterapia respiratória' }).click();

  const stages = [
    ['calculate-reimbursement-preview', 'Cancelar'],
    ['request-preview', 'Tentar novamente'],
    ['previews-procedure', 'Tentar novamente'],
    ['request-preview/*', 'Tentar novamente'],
    ['previews-analysis', 'Cancelar'],
  ] as const;
  await sandbox.set({
    answers: stages.map(([path]) => ({ path: `/v1/refund-flow/${path}`, status: 500, times: 1 })),
  });
  for (const [, close] of stages) {
    await button(page, 'Calcular prévia').click();
    await button(page, close).click();
  }
  await button(page, 'Calcular prévia').click();
  await expect(page.getByText('Sua prévia está pronta')).toBeVisible();
  await expect(page.getByText('R$\u00a086,35')).toBeVisible();
  const saved = page.waitForEvent('download');
  await button(page, 'Baixar').click();
  expect((await saved).suggestedFilename()).toMatch(/^\d+-\d+-\d+\.pdf$/);

  // One estimate more than the 23 of former days.
  await button(page, 'Voltar ao menu de reembolso').click();
  await expect(button(page, 'Solicitar prévia de reembolso')).toBeVisible();
  const requests = await sandbox.requests();
  expect(named(requests, 'POST', '/request-preview').map(({ status }) => status)).toEqual([500, 200]);
  expect(named(requests, 'POST', '/previews-analysis').map(({ status }) => status)).toEqual([500, 200]);
});

test('who is chosen last has the estimate, with the files that were sent for it', async ({ page, sandbox }) => {
  await enterAs(page, 'm2', /Renata Félix Barroso/);
  await beginEstimate(page);
  await button(page, 'Internação').click();
  await choosePatient(page, 'Tomás Félix Barroso');
  await page.getByLabel('Descreva o atendimento previsto').fill('Cirurgia de joelho em outubro');
  const path = '/v1/refund-flow/request-preview';
  const save = button(page, 'Continuar para anexos');
  const saveAgain = async () => {
    await save.click();
    await page.getByRole('dialog').getByRole('button', { name: 'Tentar novamente' }).click();
    await save.click();
  };
  await sandbox.set({ answers: [{ path, method: 'POST', lost: true, times: 1 }] });
  await saveAgain();
  await attach(page, 'Relatório médico (1).pdf', 'Relatorio_medico_1.pdf');
  await button(page, 'Continuar para revisão').click();
  await page.getByRole('link', { name: 'Alterar Dados do paciente' }).click();
  await choosePatient(page, 'Carla Félix Barroso');
  await sandbox.set({ answers: [{ path, method: 'PUT', lost: true, times: 1 }] });
  await saveAgain();
  await attach(page, 'orcamento.pdf');
  await button(page, 'Continuar para revisão').click();
  await expect(page.getByText('Carla Félix Barroso').filter({ visible: true })).toBeVisible();
  await sandbox.set({ answers: [{ path: `${path}/*`, method: 'PATCH', status: 500, times: 1 }] });
  await button(page, 'Enviar solicitação').click();
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Tentar novamente' })).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, 'Enviar solicitação').click();
  await expect(page.getByRole('dialog', { name: 'Conclusão' })).toBeVisible();

  const requests = await sandbox.requests();
  expect(named(requests, 'POST', '/request-preview')).toHaveLength(2);
  const changed = named(requests, 'PUT', '/request-preview').at(-1);
  expect(changed).toMatchObject({
    status: 200,
    body: { patientName: 'CARLA FÉLIX BARROSO', patientCode: '11420632248002', userCode: '11420632248002' },
  });
  const { protocolCode } = (changed as SentRequest).body as Record<string, unknown>;
  expect(named(requests, 'POST', '/attachment')).toMatchObject([
    { status: 200, body: { file: { name: 'Relatorio_medico_1.pdf' }, 'protocol-code': protocolCode } },
    { status: 200, body: { file: { name: 'orcamento.pdf' }, 'protocol-code': protocolCode } },
  ]);
  // What was sent is the request that has the files.
  expect(named(requests, 'PATCH', `/request-preview/${String(protocolCode)}`).at(-1)?.status).toBe(200);
  await button(page, 'Voltar ao menu de reembolso').click();
  await expect(button(page, 'Solicitar prévia de reembolso')).toBeVisible();
});
