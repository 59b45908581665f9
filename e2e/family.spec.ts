// A mother whose baby is still chosen, as the choice outlives a restart: each text says whose it is.
import { button, enterAs, expect, goTo, seeCard, test, tracesOf } from './app';

const [renata, tomas] = ['11420632248001', '11420632248003'];

test('an empty list says whose it is, and leads to the others', async ({ page, sandbox }) => {
  await sandbox.set({
    appointments: { [tomas]: [] },
    answers: ['payments', 'payments/history'].map((path) => ({ path: `/v1/my-payments-flow/${path}`, status: 204 })),
  });
  await enterAs(page, 'm2', /Tomás/);
  await page.reload();
  const nothing = (title: string) =>
    expect(page.getByText(title, { exact: true }).filter({ visible: true })).toBeVisible();
  await nothing('Tomás não tem agendamentos');

  for (const [title, route, screen] of [
    ['Tomás não tem agendamentos', 'My_Schedules_Navigator'],
    ['Tomás não tem resultados liberados', 'ExamResults'],
    ['Tomás não tem encaminhamentos neste período', 'MyReferralsNavigator'],
    ['Tomás não tem protocolos neste período', 'ConsultingProtocolsNavigator'],
    ['Tomás não tem solicitações de autorização', 'SolicitationAuthorizationNavigator'],
    ['Tomás não tem uma internação em andamento', 'MyHospitalizationNavigator'],
    // The whole family has the same bills.
    ['Este plano não tem boletos em aberto', 'MyFinancialNavigator'],
    ['Este plano não tem boletos pagos neste ano', 'MyFinancialNavigator', 'InvoicesPaid'],
  ] as const) {
    await goTo(page, route, screen);
    await nothing(title);
    await expect(page.getByText(/^Você não tem/).filter({ visible: true })).toHaveCount(0);
  }

  // Only the holder asks for refunds; hers are found once she is chosen.
  await goTo(page, 'ReimbursementNavigator');
  await expect(page.getByText('Só o titular pode solicitar os reembolsos de Tomás')).toBeVisible();
  const search = async () => {
    await button(page, 'Consultar reembolso').click();
    await page.getByLabel('Digite o número').fill('260000000001');
    await button(page, 'Buscar').click();
  };
  await search();
  await nothing('Tomás não tem reembolsos com este protocolo');
  await button(page, 'Alterar beneficiário').click();
  await button(page, /^Renata/).click();
  await search();
  await expect(button(page, 'Ver solicitação')).toBeVisible();
});

test('a mother reads whose appointments these are, whom the doctor will see, and who keeps the address', async ({
  page,
}) => {
  await enterAs(page, 'm2', /Tomás/);
  await page.reload();
  await button(page, /^Pronto atendimento/).click();
  const shown = (text: string | RegExp) => expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
  await shown('Pronto atendimento de Tomás');
  await goTo(page, 'My_Schedules_Navigator');
  await shown('1 agendamento de Tomás');
  await button(page, 'Entendi').click();
  await button(page, 'Ver detalhes').click();
  await button(page, 'Salvar na agenda').click();
  await expect.poll(() => tracesOf(page)).toContain('Tomás: Consulta');
  await goTo(page, 'MyProfileV2Navigator', 'RegistrationData');
  await shown(/^Só o titular do plano pode alterar o endereço e os dados bancários/);
});

test("a mother's new phone doesn't go into her baby's record unseen", async ({ page, sandbox }) => {
  await enterAs(page, 'm2', /Tomás/);
  const change = async (whose: string, phone: string) => {
    await goTo(page, 'MyProfileV2Navigator', 'RegistrationData');
    await expect(page.getByRole('heading', { name: `Cadastro de ${whose}` })).toBeVisible();
    await button(page, /^Celular/).click();
    await page.getByLabel(`Celular de ${whose}`, { exact: true }).filter({ visible: true }).fill(phone);
    await button(page, 'Salvar').click();
    await expect(page.getByText(`Para alterar o celular de ${whose}, digite o código`)).toBeVisible();
    await page.getByLabel('Código de segurança').fill('1234567');
    await expect(page.getByText(`Celular de ${whose} alterado com sucesso.`)).toBeVisible();
  };
  await change('Tomás', '85911112222');
  await goTo(page, 'StartNavigator');
  await button(page, /^Meu perfil, Tomás/).click();
  await page.getByRole('dialog').getByText('Alterar beneficiário').click();
  await button(page, /^Renata/).click();
  await expect(button(page, /^Meu perfil, Renata/)).toBeVisible();
  await change('Renata', '85933334444');

  const saved = (await sandbox.requests()).filter(
    ({ method, path }) => method === 'PATCH' && path === '/v1/beneficiary-flow/celular',
  );
  const ownerOf = ({ headers }: (typeof saved)[number]) =>
    JSON.parse(atob(headers.authorization?.split('.')[1] ?? '')).data.cdUsuario;
  expect(saved.map((request) => [ownerOf(request), request.body])).toMatchObject([
    [tomas, { celular: '85911112222' }],
    [renata, { celular: '85933334444' }],
  ]);
});

test("without network a baby without a card leads to the family's", async ({ page, context }) => {
  await enterAs(page, 'm2', /Renata/);
  await seeCard(page, renata);
  await button(page, 'Alterar beneficiário').click();
  await button(page, /^Tomás/).click();
  await expect(page.getByText('Carteirinha de Tomás indisponível').filter({ visible: true })).toBeVisible();
  await context.setOffline(true);
  await page.getByRole('link', { name: 'Ver outras carteirinhas' }).click();
  await button(page, /^Selecionar/).click();
  await button(page, /^Renata/).click();
  await expect(page.getByText(renata).filter({ visible: true }).first()).toBeVisible();
});
