// How journeys fill in a receipt of a refund, and begin an estimate.
import type { Page } from '@playwright/test';

import { button, chooseDay, expect, goTo } from './app';

export async function findDoctor(page: Page, cpf: string, name: string) {
  await page.getByLabel('CPF do profissional').fill(cpf);
  await page.getByRole('button', { name: 'Buscar' }).filter({ visible: true }).last().click();
  await page.getByRole('radio', { name }).click();
}

/** Types in who can't be searched for, once the search has failed. */
export async function typeDoctor(page: Page, cpf: string, name: string) {
  await page.getByLabel('CPF do profissional').fill(cpf);
  await button(page, 'Buscar').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).click();
  await expect(page.getByText('Não conseguimos buscar agora.')).toBeVisible();
  await button(page, 'Conselho profissional').click();
  await button(page, /^CRM/).click();
  await button(page, 'Estado do conselho').click();
  await button(page, 'Ceará').click();
  await page.getByLabel('Número do conselho').last().fill('777');
  await page.getByLabel('Nome do profissional').fill(name);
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

/** Sends a file, which shows under its plain name. */
export async function attach(page: Page, name: string, plain = name) {
  await button(page, 'Adicionar arquivo').click();
  const terms = page.getByRole('checkbox', { name: 'Li e concordo' });
  await expect(terms.or(button(page, 'Documentos'))).toBeVisible();
  if (await terms.isVisible()) {
    await terms.click();
    await button(page, 'Continuar').click();
  }
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Documentos').click();
  await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
  await expect(page.getByText(plain)).toBeVisible();
}

/** From the menu to the choice of what the estimate is for. */
export async function beginEstimate(page: Page) {
  await goTo(page, 'ReimbursementNavigator');
  await button(page, 'Solicitar prévia de reembolso').click();
  await page.getByRole('checkbox', { name: 'Li e concordo com os termos' }).click();
  await button(page, 'Continuar').click();
  await expect(page.getByText('Confira seus dados antes de continuar')).toBeVisible();
  await button(page, 'Continuar').click();
}

export async function choosePatient(page: Page, name: string) {
  await button(page, /Paciente|Selecione o paciente/).click();
  await button(page, name).click();
}
