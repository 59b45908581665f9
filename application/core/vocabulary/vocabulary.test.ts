import { Platform } from 'react-native';
import { FormatMenuType, PlansTypes, returnCdPontoEntrada, type SideBarResponse } from './index';

const sideBar = (tipoContratacao: string, tipoPlanoC: string, flags = {}) =>
  ({ beneficiary: { tipoContratacao, tipoPlanoC }, sideBar: flags, accesses: {} }) as SideBarResponse;
const hospitalOnly = { flPlanoSomenteHospitalar: true };

test.each([
  ['INDIVIDUAL', 'SAUDE', {}, 1],
  ['INDIVIDUAL', 'SAUDE', hospitalOnly, 3],
  ['INDIVIDUAL', 'SAUDE+ODONTO', {}, 5],
  ['COLETIVO EMPRESARIAL', 'SAUDE', {}, 2],
  ['COLETIVO EMPRESARIAL', 'SAUDE', { flPad: true }, 1],
  ['COLETIVO EMPRESARIAL', 'SAUDE+ODONTO', hospitalOnly, 8],
  ['COLETIVO EMPRESARIAL', 'ODONTO', hospitalOnly, 10],
  ['COLETIVO POR ADESÃO', 'SAUDE', { flAdministradora: true }, 2],
  ['INDIVIDUAL', 'VIDA', {}, undefined],
  ['COLETIVO POR ADESÃO', 'SAUDE', {}, undefined],
])('%s contract, %s, %o: menu %s', (contract, segment, flags, menu) => {
  expect(FormatMenuType(sideBar(contract, segment, flags))).toBe(menu);
});

test('menu types know their names, and the channel code its phone', () => {
  expect(PlansTypes[8]).toBe('HEALTH_HOSPITAL_DENTA_BUSINESS_ADMIN');
  expect(returnCdPontoEntrada()).toBe(Platform.OS === 'ios' ? '2003' : '3001');
});
