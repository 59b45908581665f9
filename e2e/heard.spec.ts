// What members get who hear the app and press keys: where the focus is, and what is told of by itself.
import {
  beginAuthorization,
  beginRefund,
  button,
  enterHome,
  expect,
  goTo,
  holdAnswers,
  openSpecialties,
  test,
} from './app';

test('each screen and dialog begins at its title, also when a dialog goes on in place', async ({ page, sandbox }) => {
  await sandbox.set({ appointments: { 'm1@example.com': [{ kind: 'saude', code: '25', minutes: 60 * 24 * 9 }] } });
  const title = (name: string) => page.getByRole('heading', { name, exact: true }).filter({ visible: true });
  await enterHome(page);
  await page.evaluate(() => app.goTo('My_Schedules_Navigator'));
  await expect(title('Meus agendamentos')).toBeFocused();
  await expect(page).toHaveTitle(/^Meus agendamentos/);

  await button(page, 'Ver detalhes').click();
  await expect(title('Detalhes do agendamento')).toBeFocused();
  // Whoever comes back is where they went on from.
  await button(page, 'Voltar').click();
  await expect(button(page, 'Ver detalhes')).toBeFocused();
  await button(page, 'Ver detalhes').press('Enter');
  await expect(title('Detalhes do agendamento')).toBeFocused();
  await page.goBack();
  await expect(button(page, 'Ver detalhes')).toBeFocused();
  await button(page, 'Ver detalhes').click();
  await button(page, 'Cancelar').click();
  await expect(title('Cancelar consulta')).toBeFocused();
  await button(page, 'Confirmar cancelamento').press('Enter');
  await expect(title('Consulta cancelada')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(title('Meus agendamentos')).toBeFocused();
});

test('the keyboard passes a search without opening it; how much is found is told', async ({ page }) => {
  await enterHome(page);
  await openSpecialties(page);
  await page.getByPlaceholder('Buscar especialidade').fill('cardiologia');
  await expect(page.getByRole('status').getByText('1 resultado encontrado')).toBeAttached();

  await button(page, 'Cardiologia').click();
  // Space presses a box.
  const all = page.getByRole('checkbox', { name: 'Todos' });
  await all.press('Space');
  await expect(all).not.toBeChecked();
  await all.press('Space');
  await button(page, 'Avançar').click();
  await button(page, 'Agendar').click();

  const hour = button(page, /^\d\d:\d\d, Dra?\. /);
  await expect(hour).toBeVisible();
  await page.getByPlaceholder('Buscar profissional').focus();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Datas mais próximas')).toBeFocused();
  await expect(hour).toBeVisible();
  await page.getByPlaceholder('Buscar profissional').press('a');
  await expect(hour).toBeHidden();
});

test('a step is told by its own title, not by that of its flow', async ({ page }) => {
  await enterHome(page);
  await page.evaluate(() => app.goTo('ReimbursementNavigator'));
  await button(page, 'Solicitar reembolso').click();
  await expect(page).toHaveTitle(/^Solicitar reembolso/);
  await page.getByRole('checkbox', { name: 'Li e concordo com os termos' }).click();
  await button(page, 'Continuar').click();
  await expect(page.getByRole('heading', { name: 'Confira seus dados antes de continuar' })).toBeFocused();
  await expect(page).toHaveTitle(/^Confira seus dados/);
});

test('faults are told with their fields, and the first one gets the focus', async ({ page }) => {
  await enterHome(page);
  await beginRefund(page, 'Consulta');
  await page.getByLabel('CPF do profissional').fill('40150160178');
  await button(page, 'Buscar').click();
  await page.getByRole('radio', { name: 'Helena Prado' }).click();
  await button(page, 'Continuar').click();
  await expect(page.getByText('Dados do paciente', { exact: true })).toBeFocused();
  await button(page, 'Continuar').click();
  await expect(page.locator(':focus')).toHaveText('Paciente: Este campo é obrigatório.');
  await expect(button(page, 'Especialidade, Este campo é obrigatório.')).toBeVisible();
});

test('a drawer that closes leaves the focus to a field that has it already', async ({ page }) => {
  await enterHome(page);
  await page.evaluate(() => app.goTo('ReimbursementNavigator'));
  await button(page, 'Envio de documentos complementares').click();
  await page.getByRole('checkbox', { name: 'Li e concordo com os termos' }).click();
  await button(page, 'Continuar').click();
  await expect(page.getByText('@example.com').filter({ visible: true })).toBeVisible();
  await button(page, 'Continuar').click();
  const number = page.getByLabel('Digite o número do reembolso');
  await number.click();
  await button(page, 'Entendi').click();
  const notes = page.getByLabel('Conte o que você vai enviar');
  await notes.focus();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.keyboard.type('Segue a nota.');
  await expect(notes).toHaveValue('Segue a nota.');
  await expect(number).toHaveValue('');
});

test('the keyboard finds no buttons of a tab that was left', async ({ page }) => {
  await enterHome(page);
  const save = page.getByRole('button', { name: 'Salvar Imagem', includeHidden: true });
  await page.getByRole('tab', { name: 'Carteirinha' }).click();
  await save.focus();
  await expect(save).toBeFocused();
  await page.getByRole('tab', { name: 'Benefícios' }).click();
  await expect(save).toBeAttached();
  await save.evaluate((element) => element.focus());
  await expect(save).not.toBeFocused();
});

test('a drawer gives the focus back to the button that opened it, where it stays', async ({ page }) => {
  await enterHome(page);
  await page.evaluate(() => app.goTo('SolicitationAuthorizationNavigator'));
  const opener = button(page, 'Nova solicitação');
  await opener.press('Enter');
  await expect(page.getByRole('heading', { name: 'Confirme os dados' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // A title takes the focus a moment later.
  await page.evaluate(() => new Promise((done) => setTimeout(done, 250)));
  await expect(opener).toBeFocused({ timeout: 1 });
});

test('whoever adds or deletes a file by keys goes on from there', async ({ page }) => {
  await enterHome(page);
  await beginAuthorization(page);
  await page.getByRole('radio', { name: 'Não' }).click();
  await button(page, 'Continuar').click();
  const add = button(page, /^Adicionar anexo/);
  await add.press('Enter');
  await button(page, 'Entendi').press('Enter');
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Enviar foto').press('Enter');
  await (await chooser).setFiles({ name: 'pedido.png', mimeType: 'image/png', buffer: Buffer.from('pedido') });
  await expect(button(page, 'Excluir pedido.png')).toBeVisible();
  await expect(add).toBeFocused();
  await button(page, 'Excluir pedido.png').press('Enter');
  await button(page, 'Excluir').press('Enter');
  await expect(page.locator(':focus')).toContainText('Adicionar anexo');
  await page.keyboard.press('Tab');
  await expect(add).toBeFocused();
});

test('that something loads is told, and that it has come, also right after another wait', async ({ page, sandbox }) => {
  await sandbox.set({ answers: [{ path: '/v2/entry-flow/beneficiary/home', delay: 1500 }] });
  await enterHome(page);
  const told = (text: string) => page.getByRole('status').getByText(text);
  // The home tells of its own loading.
  await button(page, 'Ver detalhes').waitFor();
  await expect(told('Carregando...')).toHaveCount(0);
  const answer = await holdAnswers(page, /\/my-referrals\/procedures/);
  await goTo(page, 'MyReferralsNavigator');
  await expect(told('Carregando...')).toBeAttached();
  answer();
  await expect(told('Conteúdo carregado')).toBeAttached();
});
