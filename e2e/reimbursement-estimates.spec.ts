import { button, enterAs, enterHome, expect, test, type SentRequest } from './app';
import { attach, beginEstimate, choosePatient } from './receipts';

const named = (requests: SentRequest[], method: string, end: string) =>
  requests.filter((one) => one.method === method && one.path.endsWith(end));

test('one press works an estimate out, and goes on where a refusal stopped it', async ({ page, sandbox }) => {
  await enterHome(page);
  await beginEstimate(page);
  await button(page, 'Terapias').click();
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
  // Nobody can know whether the first one was made: the member is told, and decides.
  await sandbox.set({ answers: [{ path: '/v1/refund-flow/request-preview', lost: true, times: 1 }] });
  await button(page, 'Continuar para anexos').click();
  await expect(page.getByText('Não recebemos a confirmação')).toBeVisible();
  await button(page, 'Fechar').click();
  await button(page, 'Continuar para anexos').click();
  await attach(page, 'Relatório médico (1).pdf', 'Relatorio_medico_1.pdf');
  await button(page, 'Continuar para revisão').click();
  await page.getByRole('link', { name: 'Alterar Dados do paciente' }).click();
  await choosePatient(page, 'Carla Félix Barroso');
  await button(page, 'Continuar para anexos').click();
  await attach(page, 'orcamento.pdf');
  await button(page, 'Continuar para revisão').click();
  await expect(page.getByText('Carla Félix Barroso').filter({ visible: true })).toBeVisible();
  const giveUp = async () => {
    await page.getByRole('link', { name: 'Alterar Dados do paciente' }).click();
    await choosePatient(page, 'Tomás Félix Barroso');
    await button(page, 'Continuar para anexos').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).click();
    await button(page, 'Cancelar e voltar à revisão').click();
    await expect(page.getByText('Carla Félix Barroso').filter({ visible: true })).toBeVisible();
  };
  // Contacts that were changed meanwhile show there, and go with it.
  const changeAddress = async (email: string) => {
    await sandbox.set({ office: { 'm2@example.com': { person: { email } } } });
    await page.evaluate(() => globalThis.app.goTo('HelpNavigator'));
    await page.goBack();
    await expect(page.getByText(email).filter({ visible: true })).toBeVisible();
  };
  await changeAddress('nova@example.com');
  const path = '/v1/refund-flow/request-preview';
  await sandbox.set({
    answers: [
      { path: `${path}/*`, method: 'PATCH', status: 500, times: 1 },
      { path: `${path}/*`, method: 'PATCH', lost: true, times: 1 },
    ],
  });
  await button(page, 'Enviar solicitação').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).click();
  // A change that is given up has arrived all the same: what the review shows goes out, and needs no more than a good
  // status.
  await sandbox.set({
    answers: [
      { path, method: 'PUT', lost: true, times: 1 },
      { path, method: 'PUT', status: 200, done: true, times: 1 },
    ],
  });
  await giveUp();
  await button(page, 'Enviar solicitação').click();
  await expect(page.getByText('Não recebemos a confirmação')).toBeVisible();
  await button(page, 'Fechar').click();
  // By then it has gone out and takes no change. Whoever tries goes on with what was sent, and reads what counts.
  await giveUp();
  await changeAddress('tarde@example.com');
  await button(page, 'Enviar solicitação').click();
  const ending = page.getByRole('dialog', { name: 'Conclusão' });
  await expect(ending).toContainText('vale com os dados anteriores');
  await expect(ending).toContainText('nova@example.com');

  const requests = await sandbox.requests();
  expect(named(requests, 'POST', '/request-preview')).toHaveLength(2);
  const taken = named(requests, 'PUT', '/request-preview').filter(({ status }) => status === 200);
  const [changed] = taken;
  const body = { patientCode: '11420632248002', email: 'nova@example.com' };
  expect(taken.at(-1)).toMatchObject({ body });
  expect(changed).toMatchObject({
    status: 200,
    body: { patientName: 'CARLA FÉLIX BARROSO', patientCode: '11420632248002', userCode: '11420632248002' },
  });
  const { protocolCode } = (changed as SentRequest).body as Record<string, unknown>;
  expect(named(requests, 'POST', '/attachment')).toMatchObject([
    { status: 200, body: { file: { name: 'Relatorio_medico_1.pdf' }, 'protocol-code': protocolCode } },
    { status: 200, body: { file: { name: 'orcamento.pdf' }, 'protocol-code': protocolCode } },
  ]);
  await button(page, 'Voltar ao menu de reembolso').click();
});
