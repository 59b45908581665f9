import { Platform } from 'react-native';
import { FormatMenuType, returnCdPontoEntrada, type SideBarResponse } from './index';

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

test.each([
  ['ios', '2003'],
  ['android', '3001'],
] as const)('the back end knows %s by the channel %s', (os, channel) => {
  jest.replaceProperty(Platform, 'OS', os);
  expect(returnCdPontoEntrada()).toBe(channel);
});
