import { Platform } from 'react-native';

import { getRealm } from '@/core/database';
import { AxiosHttpClient, type HttpRequest, type HttpResponse } from '@/core/http';
import { queryClient } from '@/core/query';
import { BeneficiaryOfflineService } from '@/core/storage';
import type { SideBarResponse } from '@/core/vocabulary';

import { AuthService } from './AuthService';
import { BeneficiaryHttpService } from './BeneficiaryHttpService';
import { contactsQuery } from './contactsQuery';
import { HomeScreenService } from './HomeScreenService';

const request = jest.spyOn(AxiosHttpClient.prototype, 'request');
const answer = (result: HttpResponse) => request.mockResolvedValueOnce(result as HttpResponse<never>);
const sent = () => request.mock.calls.at(-1)?.[0] as HttpRequest;

test('a sign-in says who, for which company and on which system', async () => {
  answer({ statusCode: 200 });
  await new AuthService().authenticate({ identificador: 2, usuario: '0123', senha: 's' });
  expect(sent().body).toEqual({
    identificador: '2',
    usuario: '0123',
    senha: 's',
    cdEmpresaPlano: [14],
    source: Platform.OS,
  });
});

test('who has no contacts is told from contacts that did not come', async () => {
  const asked = async (result: HttpResponse) => {
    answer(result);
    const { statusCode, body } = await queryClient.fetchQuery({ ...contactsQuery('10'), staleTime: 0 });
    return [statusCode, body];
  };
  expect(await asked({ statusCode: 200, body: { detail: 'Falha interna' } })).toEqual([0, undefined]);
  expect(await asked({ statusCode: 204 })).toEqual([204, {}]);
});

describe('plans and beneficiaries', () => {
  const service = new BeneficiaryHttpService();
  const stored = new BeneficiaryOfflineService();
  const ana = { nuContrato: '1', nmUsuarioC: 'ANA', cdUsuarioC: '10', nuCpfC: '5' };

  beforeEach(async () => {
    await stored.deleteAllPlans();
    await stored.registerPlan({ nuContrato: '1' });
    await stored.replaceBeneficiaries([ana]);
  });

  test.each<[string, HttpResponse]>([
    ['no answer', { statusCode: 0 }],
    ['a refusal', { statusCode: 401, body: { detail: 'expired' } }],
  ])('%s leaves what is stored', async (_, result) => {
    answer(result);
    await service.getAllPlansAndSaveDB().catch(() => undefined);
    answer(result);
    const message = /^Erro ao buscar beneficiários e salvar no banco de dados: /;
    await expect(service.getAllBeneficiariesAndSaveDB({ nuContrato: '1' })).rejects.toThrow(message);
    expect(await stored.getAllPlans()).toHaveLength(1);
    expect(await stored.getAllBeneficiaries()).toHaveLength(1);
  });

  test('codes that come as numbers are stored as text', async () => {
    answer({ statusCode: 200, body: { beneficiarios: [{ ...ana, nuCpfC: 5, cdPessoaC: 7 }] } });
    const text = { ...ana, nuCpfC: '5', cdPessoaC: '7' };
    expect(await service.getAllBeneficiariesAndSaveDB({ nuContrato: '1' })).toEqual([text]);
    expect(await stored.getAllBeneficiaries()).toEqual([{ ...text, id: expect.any(Number), selected: false }]);
  });

  test('of odd values only those are lost that cannot be read', async () => {
    const beneficiarios = [{ ...ana, idadeC: '40', nuCNS: {}, dtCarenciaC: '2026-12-29T00:00:00.000Z' }, null, {}];
    answer({ statusCode: 200, body: { beneficiarios } });
    const read = { ...ana, idadeC: 40, dtCarenciaC: '29/12/2026' };
    expect(await service.getAllBeneficiariesAndSaveDB({ nuContrato: '1' })).toEqual([read]);
    answer({ statusCode: 200, body: { planos: [{ nuContrato: 1, nmPlano: null }, { nmPlano: 'OURO' }] } });
    expect(await service.getAllPlans()).toEqual([{ nuContrato: '1' }]);
  });

  test('a token is asked for with four fields of the beneficiary', async () => {
    answer({ statusCode: 200, body: {} });
    await service.getAccessToken({ ...ana, nmPlano: 'OURO', idadeC: 40 });
    expect(sent().body).toEqual({ nuContrato: '1', nmUsuarioC: 'ANA', nmPlano: 'OURO', cdUsuarioC: '10' });
  });
});

test.each(['<html>', {}, { beneficiary: {}, accesses: {} }])('%j is no side bar', async (body) => {
  answer({ statusCode: 200, body });
  await expect(new HomeScreenService().GetSideBar()).rejects.toThrow('side bar');
});

test('the stored side bar is changed in place and loses what the new answer lacks', async () => {
  const service = new HomeScreenService();
  const ctOperacional = { cdEmpresa: '9', ativo: true };
  await service.SaveSideBarDB({
    sideBar: { flPad: true, ctOperacional },
    accesses: { odonto: true, flQuillarn: true },
  });
  const first = (await getRealm()).first('BeneficiaryDetail');
  expect(first).toEqual({ id: first?.id, flPad: true, cdEmpresaCTO: '9', ativoCTO: true, accesses: { odonto: true } });
  await service.SaveSideBarDB({ sideBar: { flPad: false }, accesses: {} });
  expect((await getRealm()).objects('BeneficiaryDetail')).toEqual([{ id: first?.id, flPad: false, accesses: {} }]);
  await expect(service.SaveSideBarDB({} as SideBarResponse)).rejects.toThrow();
});
