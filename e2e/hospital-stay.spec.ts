import { button, enter, enterHome, expect, test, tracesOf, type Sandbox } from './app';

const logged = async (sandbox: Sandbox) =>
  (await sandbox.requests())
    .filter(({ path }) => path.endsWith('/logging-access/beneficiary'))
    .map(({ body }) => (body as { actionType: string }).actionType);

test('from the home into the stay: the day, a search, a failure, a report', async ({ page, sandbox }) => {
  await enterHome(page, 'm40');
  await button(page, 'Acompanhar').click();
  await expect(page.getByText('Bem-vinda, Rosana')).toBeVisible();

  await button(page, 'Visitas médicas').click();
  await expect(page.getByText('Rui Bastos').first()).toBeVisible();
  await page.getByPlaceholder('Buscar médico').fill('lima');
  await expect(page.getByText('Joana Lima Reis').first()).toBeVisible();
  await expect(page.getByText('Rui Bastos')).toHaveCount(0);
  await button(page, 'Voltar').click();

  await sandbox.set({ answers: [{ path: '/v1/booked-flow/exams/results', status: 500, times: 1 }] });
  await button(page, 'Exames').click();
  await button(page, 'Tentar novamente').click();
  await button(page, 'Ver detalhes').click();
  await button(page, 'Ver resultado parcial').click();
  const saved = page.waitForEvent('download');
  await button(page, 'Baixar').click();
  expect((await saved).suggestedFilename()).toBe('Laudo-40805018.pdf');
  expect(await tracesOf(page)).not.toContain('/sandbox/files/');
  await button(page, 'Voltar').click();

  await page.getByRole('tab', { name: 'Exames solicitados' }).click();
  await expect(page.getByText('12 resultados encontrados')).toBeVisible();
  await button(page, 'Filtrar').click();
  await page.getByRole('radio', { name: 'Imagem', exact: true }).click();
  await button(page, 'Aplicar').click();
  await expect(page.getByText('3 resultados encontrados')).toBeVisible();
  expect(await logged(sandbox)).toEqual(['1', '4', '1', '8', '8', '3']);
});

test('a link opens a list above the home of the stay', async ({ page, sandbox }) => {
  await enterHome(page, 'm40');
  await sandbox.forgetRequests();
  await page.goto('/servicos/minha-internacao/prescricoes');
  await expect(page.getByText('Dipirona sodica')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(page.getByText('Bem-vinda, Rosana')).toBeVisible();
  await expect.poll(() => logged(sandbox)).toEqual(['6', '1']);
});

test('who has left the stay is not taken to the page they had asked for', async ({ page, sandbox }) => {
  await enterHome(page, 'm40');
  await button(page, 'Acompanhar').click();
  await sandbox.set({ answers: [{ path: '/v1/concierge/my-hospitalization/link', delay: 4000, times: 1 }] });
  const answered = page.waitForResponse((response) => response.url().endsWith('/my-hospitalization/link'));
  await button(page, 'Acessar').click();
  await button(page, 'Voltar').click();
  await answered;
  await page.waitForTimeout(300);
  await button(page, 'Acompanhar').click();
  await button(page, 'Acessar').click();
  await expect(page.frameLocator('iframe').getByRole('heading')).toBeVisible();
});

test('a son of the same name never sees the stay of his father', async ({ page, sandbox }) => {
  const people = page.getByRole('button', { name: /^(Selecionar, )?Antônio Sales Bezerra/ }).filter({ visible: true });
  await enter(page, 'm41');
  await people.first().click();
  await button(page, 'Confirmar').click();
  await button(page, 'Acompanhar').click();
  await expect(page.getByText('Bem-vindo, Antônio')).toBeVisible();
  await button(page, 'Visitas médicas').click();
  await expect(page.getByText('Nenhuma visita médica até o momento')).toBeVisible();
  await button(page, 'Voltar').click();
  await button(page, 'Voltar').click();

  await button(page, /^Meu perfil/).click();
  await button(page, 'Alterar beneficiário').click();
  await expect(people).toHaveCount(2);
  await sandbox.forgetRequests();
  await people.last().click();
  await page.evaluate(() => {
    const look = () => {
      if (document.body.innerText.includes('Internação em andamento')) Object.assign(globalThis, { sawStay: true });
      requestAnimationFrame(look);
    };
    look();
  });
  await expect(page.getByText('Próximos agendamentos').filter({ visible: true })).toBeVisible();
  await expect
    .poll(async () => (await sandbox.requests()).filter(({ path }) => path.endsWith('/hospitalized')).length)
    .toBe(1);
  await page.waitForTimeout(500);
  expect(await page.evaluate(() => 'sawStay' in globalThis)).toBe(false);
});
