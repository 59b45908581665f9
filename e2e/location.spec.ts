// Until a feature of the app asks for a place, the developers' gallery does.
import { expect, test } from './app';

const gallery = `http://127.0.0.1:${process.env.GALLERY_PORT}`;
const page = (name: string) => `/?page=features/${name}`;

test.skip(!process.env.GALLERY_PORT, 'GALLERY_PORT names no running gallery');
test.use({ baseURL: gallery });

test('a state and a city by a few letters, with and without accents, and the place chosen last', async ({
  page: app,
}) => {
  await app.goto(page('location/Location'));
  const search = app.getByRole('searchbox');
  const choose = (name: string) => app.getByRole('button', { name, exact: true }).click();

  await choose('Consulta');
  await expect(app.getByText('Acre', { exact: true })).toBeVisible();
  await search.fill('para');
  await expect(app.getByRole('button', { name: /^Par/ })).toHaveCount(3);
  await search.fill('CEARÁ');
  await choose('Ceará');
  await search.fill('eusebio');
  await choose('Eusébio');
  await expect(app.getByTestId('answer')).toHaveText(/"city":"EUSÉBIO","state":"CEARÁ","uf":"CE","typeCity":"CIDADE"/);

  await choose('Outra cidade');
  await choose('Fortaleza - Zona Leste');
  await expect(app.getByTestId('answer')).toHaveText(/"typeCity":"ZONA"/);

  await app.goto(page('location/Location'));
  await choose('Guia médico');
  await expect(app.getByText('Roraima')).toBeAttached();
  await expect(app.getByText('Selecionado recentemente')).toHaveCount(0);
  await app.getByRole('button', { name: 'Fechar' }).click();
  await choose('Consulta');
  await app.getByText('Selecionado recentemente').click();
  await expect(app.getByTestId('answer')).toHaveText(/ZONA LESTE/);
});

test('a list without an answer is asked for again as it opens', async ({ page: app, sandbox }) => {
  await app.goto(page('location/Location'));
  await app.getByRole('button', { name: 'Dentista' }).waitFor();
  await sandbox.set({ answers: [{ path: '/v1/guide-flow/dental-guide/get-states', status: 500, times: 1 }] });
  await app.getByRole('button', { name: 'Dentista' }).click();
  await expect(app.getByText('Não conseguimos carregar os estados')).toBeVisible();
  await app.getByRole('button', { name: 'Fechar' }).click();
  await app.getByRole('button', { name: 'Dentista' }).click();
  await expect(app.getByText('Amapá')).toBeVisible();
});

test('favourite addresses: filled from the postal code, chosen, changed and removed', async ({ page: app }) => {
  await app.goto(page('addresses/Addresses'));
  const press = (name: string) => app.getByRole('button', { name, exact: true }).last().click();
  const card = (name: string) => app.getByRole('button', { name: new RegExp(`^${name}`) });

  await press('Adicionar endereço');
  await app.getByLabel('CEP').fill('22250040');
  await expect(app.getByLabel('Rua ou avenida')).toHaveValue('Praia De Botafogo');
  await app.getByLabel('Número').fill('300');
  await app.getByRole('radio', { name: 'Outro' }).click();
  await app.getByLabel('Digite um nome para o local').fill('Praia');
  await press('Salvar endereço');
  await expect(card('Praia')).toContainText('Praia de Botafogo, 300 - Botafogo, Rio de Janeiro - RJ, CEP: 22250-040');

  await card('Praia').click();
  await expect(app.getByTestId('guide-location')).toHaveText(/"city":"RIO DE JANEIRO".*"neighborhoods":\["Botafogo"\]/);
  await press('Voltar');
  await expect(app.getByText('Selecionado recentemente')).toBeVisible();

  await press('Opções de Praia');
  await press('Editar');
  await app.getByRole('checkbox', { name: 'Sem número' }).click();
  await press('Salvar endereço');
  await expect(card('Praia')).toContainText('Praia de Botafogo - Botafogo');

  await press('Opções de Praia');
  await press('Excluir');
  await app.getByRole('dialog', { name: 'Aviso' }).getByRole('button', { name: 'Excluir' }).click();
  await expect(card('Trabalho')).toBeVisible();
  await expect(card('Praia')).toHaveCount(0);
});
