import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { transport } from '@/core/http';
import { AuthService } from '@/core/services';
import { settings } from '@/core/settings';
import { ChangePasswordService } from '@/features/password-operations';

import { createSandbox } from '../../../../sandbox/server';
import { ForgotPasswordService } from './ForgotPasswordService';
import { RegisterService } from './RegisterService';

// Each way to a password with the app's own client: the back end says whose it is then.

const server = createServer(createSandbox());
beforeAll(async () => {
  transport.defaults.adapter = jest
    .requireActual<typeof import('axios')>('axios/dist/node/axios.cjs')
    .getAdapter('http');
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  settings.API_URL_V2 = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

const token = '1234567';
const signIn = async (usuario: string, senha: string) =>
  (await new AuthService().authenticate({ identificador: 3, usuario, senha })).statusCode;

test('who signs up gets in with the e-mail address and the password given', async () => {
  const service = new RegisterService();
  const beneficiary = { cpf: '18423643247', cdUsuario: '' };
  const contacts = { dsEmailLogin: 'elisa@example.com', celular: '85999998888' };
  expect((await service.checkRegister(beneficiary)).statusCode).toBe(200);
  const { body } = await service.newRegister({
    ...beneficiary,
    ...contacts,
    identificador: 1,
    dtNascimento: '10/05/1980',
    dsEmailLoginConfirmacao: contacts.dsEmailLogin,
  });
  const cdPessoa = body?.cdPessoa ?? '';
  expect((await service.resendTokenRegister({ cdPessoa })).statusCode).toBe(200);
  expect((await service.validateTokenRegister({ cdPessoa, cdToken: token })).statusCode).toBe(200);
  await service.registerUser({ ...beneficiary, ...contacts, cdPessoa, token, cdSenha: 'Abc12!' });
  expect(await signIn(contacts.dsEmailLogin, 'Abc12!')).toBe(200);
});

test('a forgotten password is replaced for whoever proved who they are, and for nobody else', async () => {
  const service = new ForgotPasswordService();
  const identity = { id: 'm1@example.com', tipoId: '3', dtNascimento: '10/05/1980' };
  expect((await service.checkUser(identity)).body).toEqual({ sucesso: true });
  await service.sendCode(identity);
  expect((await service.resendCode(identity)).statusCode).toBe(200);
  await service.tokenValidate({ ...identity, token });
  await service.newPassword({ ...identity, cdSenha: 'Def34#', contraSenha: 'Def34#' });
  expect(await signIn('m1@example.com', 'Def34#')).toBe(200);
  expect(await signIn('m1@example.com', 'Demo1!')).not.toBe(200);
  expect(await signIn('m2@example.com', 'Demo1!')).toBe(200);
});

test('a signed-in member changes the password with a code', async () => {
  const service = new ChangePasswordService();
  const sent = await service.recoveryPassword({
    id: 'm4@example.com',
    tipoId: '3',
    dtNascimento: '10/05/1980',
    phone: '',
  });
  const { cdPessoa } = sent.body as { cdPessoa: string };
  expect((await service.resendCode({ cdPessoa })).statusCode).toBe(200);
  await service.tokenValidate({ cdPessoa, cdToken: token });
  await service.newPassword({ cdPessoa, token, cdSenha: 'Ghi56%', contraSenha: 'Ghi56%' });
  expect(await signIn('m4@example.com', 'Ghi56%')).toBe(200);
});
