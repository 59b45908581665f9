// How journeys fill in a receipt of a refund.
import type { Page } from '@playwright/test';

import { button, chooseDay } from './app';

export async function findDoctor(page: Page, cpf: string, name: string) {
  await page.getByLabel('CPF do profissional').fill(cpf);
  await page.getByRole('button', { name: 'Buscar' }).filter({ visible: true }).last().click();
  await page.getByRole('radio', { name }).click();
}

/** Patient and paper, after the provider. */
export async function fillRest(page: Page, number: string, amount: string, patient = 'Marina Alencar Duarte') {
  await button(page, 'Continuar').click();
  await button(page, 'Paciente').click();
  await button(page, patient).click();
  await chooseDay(page, 'Data do atendimento');
  await button(page, 'Especialidade').click();
  await button(page, 'Cardiologia').click();
  await button(page, 'Continuar').click();
  await page.getByRole('radio', { name: 'Não' }).click();
  await page.getByLabel('Número do documento fiscal').fill(number);
  // Wherever its zeros are touched, it fills from the right.
  const total = page.getByLabel('Valor total');
  await total.click({ position: { x: 1, y: 20 } });
  await total.pressSequentially(amount);
  await page.getByRole('checkbox', { name: /Estou ciente/ }).click();
}
