import type { Page } from '@playwright/test';

import { enter, enterHome, expect, holdAnswers, signIn, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const documents = async (page: Page, collection: string) =>
  (await page.request.get(`/sandbox/documents/${collection}`)).json();

test('a face on the home opens the rating, which is kept and goes on to the store', async ({ page }) => {
  await enterHome(page);
  await page.getByRole('radio', { name: 'Nota 2 de 5' }).click();
  await expect(page.getByRole('radio', { name: 'Nota 2 de 5' }).last()).toBeChecked();
  await button(page, 'Enviar avaliação').click();
  await expect(page.getByText('Escreva um comentário.')).toBeVisible();
  await page.getByLabel('Digite sua mensagem').fill('Os horários demoram a aparecer.');
  await button(page, 'Enviar avaliação').click();
  await button(page, 'Avaliar na loja').click();
  await expect(page.getByText('Avaliação enviada')).toBeVisible();
  expect(await documents(page, 'reviews')).toEqual([
    expect.objectContaining({
      status: 'Completed',
      reviewScore: 2,
      reviewCommentText: 'Os horários demoram a aparecer.',
      planName: 'PLANO ESSENCIAL COMPLETO',
    }),
  ]);
  await button(page, 'Fechar').last().click();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
});

test('who cannot be heard is told so', async ({ page, sandbox }) => {
  await sandbox.set({ answers: [{ path: '/v1/projects/*', status: 500 }] });
  await enterHome(page);
  await page.getByRole('radio', { name: 'Nota 5 de 5' }).click();
  await button(page, 'Enviar avaliação').click();
  await expect(page.getByText('Não conseguimos enviar sua avaliação')).toBeVisible({ timeout: 15_000 });
  await expect(button(page, 'Avaliar na loja')).toBeHidden();
});

test('attendances are rated step by step, or left out, until none is left', async ({ page, sandbox }) => {
  await sandbox.set({
    answers: [
      { method: 'POST', path: '/v1/five-stars-flow/five-stars', status: 500, times: 1 },
      // taken, but nobody hears of it
      { method: 'POST', path: '/v1/five-stars-flow/five-stars', lost: true },
    ],
  });
  await signIn(page, 'a2');
  await button(page, 'Pular').click();
  await expect(page.getByText('1 de 3')).toBeVisible();
  await button(page, 'Avaliar atendimento').click();

  const next = button(page, 'Avançar');
  await next.click();
  await expect(page.getByText('Escolha de 1 a 5 estrelas.')).toBeVisible();
  await page.getByRole('radio', { name: '2 estrelas' }).click();
  await expect(page.getByRole('radio', { name: 'Sim' })).toHaveCount(2);
  await expect(page.getByText('Responda a esta pergunta.')).toHaveCount(0);
  await next.click();
  await expect(page.getByText('Responda a esta pergunta.')).toHaveCount(2);
  for (const answer of await page.getByRole('radio', { name: 'Sim' }).all()) await answer.click();
  await page.getByPlaceholder('Conte como foi sua experiência').fill('Esperei muito.');
  // Who hesitates loses nothing.
  await button(page, 'Voltar').click();
  await button(page, 'Voltar e avaliar').click();
  await next.click();
  await page.getByRole('radio', { name: '5 estrelas' }).click();
  await next.click();
  await page.getByRole('radio', { name: '4 estrelas' }).click();
  await button(page, 'Concluir').click();
  await button(page, 'Tentar novamente').click();
  await button(page, 'Continuar').click();

  const sent = (await sandbox.requests()).filter(
    ({ method, path }) => method === 'POST' && path.endsWith('five-stars'),
  );
  expect(sent.map(({ status }) => status)).toEqual([500, 200]);
  const [item] = (sent[1]!.body as { items: { avaliacao: string }[] }).items;
  expect(JSON.parse(item?.avaliacao ?? '')).toEqual([
    {
      id_motivador: '1',
      nota: 2,
      nota_negativa: [
        { id_motivador: '1', id_quest_3estrelas_abaixo: 1, resposta: 'sim' },
        { id_motivador: '1', id_quest_3estrelas_abaixo: 2, resposta: 'sim' },
        { id_motivador: '1', id_quest_3estrelas_abaixo: 3, resposta: 'Esperei muito.' },
      ],
    },
    { id_motivador: '2', nota: 5, nota_negativa: [] },
    { id_motivador: '3', nota: 4, nota_negativa: [] },
  ]);

  // The home leads back to what is left.
  await expect(page.getByText('1 de 2')).toBeVisible();
  await sandbox.set({ answers: [{ method: 'PUT', path: '/v1/five-stars-flow/five-stars', status: 500, times: 1 }] });
  await button(page, 'Não quero avaliar').click();
  await button(page, 'Não quero avaliar').last().click();
  await button(page, 'Tentar novamente').click();
  await expect(page.getByText(/^EXAMES LABORATORIAIS/)).toBeVisible();
  // The last one is left out from within.
  await button(page, 'Avaliar atendimento').click();
  await button(page, 'Fechar').click();
  await button(page, 'Não quero avaliar').last().click();
  await expect(page.getByText('Próximos agendamentos')).toBeVisible();
});

test('whoever leaves out the second of three attendances goes on with the first, and leaves out what they see', async ({
  page,
}) => {
  await enter(page, 'a2');
  const attendances = page.getByText(/^(CARDIOLOGIA|CLÍNICO GERAL|EXAMES LABORATORIAIS) - /);
  const leaveOut = async () => {
    await button(page, 'Não quero avaliar').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Não quero avaliar' }).click();
  };
  await button(page, 'Próximo').click();
  await expect(page.getByText('2 de 3')).toBeVisible();
  await leaveOut();
  await expect(attendances.filter({ hasText: 'CARDIOLOGIA' })).toBeInViewport();
  await leaveOut();
  await expect(attendances).toHaveText([/^EXAMES/]);
  // The back end waits for the same one.
  await page.goto('/');
  await expect(attendances).toHaveText([/^EXAMES/]);
});

test('whoever has opened something is asked for their opinion once they have closed it, and never waits for the list', async ({
  page,
}) => {
  const path = /five-stars-flow\/five-stars/;
  const answer = await holdAnswers(page, path, { times: 1 });
  await enterHome(page, 'a2');
  await page.getByRole('button', { name: /^Meu perfil/ }).click();
  const drawer = page.getByRole('dialog');
  await expect(drawer).toBeVisible();
  await holdAnswers(page, path);
  const answered = page.waitForResponse(path);
  answer();
  await answered;
  await page.waitForTimeout(300);
  await expect(drawer).toBeVisible();
  await drawer.getByRole('button', { name: 'Fechar' }).click();
  await expect(page.getByText('1 de 3')).toBeVisible();
  await expect(button(page, 'Avaliar atendimento')).toBeVisible();
});

test('what went wrong can be reported, and a message that was not sent stays', async ({ page, sandbox }) => {
  await enterHome(page);
  await sandbox.set({ answers: [{ path: '/v1/projects/*', status: 500, times: 1 }] });
  await page.goto('/report-bug');
  const message = page.getByLabel('Digite sua mensagem');
  await message.fill('curto');
  await expect(button(page, 'Enviar')).toBeDisabled();
  await message.fill('A tela ficou em branco.');
  await button(page, 'Enviar').click();
  await expect(page.getByText('Ocorreu um erro ao enviar sua mensagem')).toBeVisible();
  await button(page, 'Fechar').last().click();
  await expect(message).toHaveValue('A tela ficou em branco.');
  await button(page, 'Enviar').click();
  await expect(page.getByText('Mensagem enviada com sucesso')).toBeVisible();
  expect(await documents(page, 'reportedBugs-homolog')).toEqual([
    expect.objectContaining({
      message: 'A tela ficou em branco.',
      scheduleTypeName: 'not schedule',
      isTeleconsultation: false,
      specialty: 'not selected',
    }),
  ]);
  await button(page, 'Fechar').last().click();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
});
