import { act, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { getRealm } from '@/core/database';
import { keyValue } from '@/core/platform/keyValue';

import { CardFace } from './components/CardFace';
import { Info } from './components/Info';
import { getRegisterAnsDental } from './getRegisterAnsDental';
import { accommodation, partialCoverage } from './rules/cardFacts';
import { planLineOf } from './rules/plansConfig';
import { saveCards } from './services/offlineDownload';
import { UserCardOfflineService } from './services/UserCardOfflineService';
import { walletFileMapper } from './services/walletFileMapper';

const card = {
  nmUsuarioC: 'ANA SÁ',
  cdUsuarioC: '10',
  nmPlano: 'Ouro',
  tipoUsuarioC: 'TITULAR',
  cdModeloCarteira: '7',
};

test('what the back end sends about cover and room reads well', () => {
  expect(['NAO HA', '', undefined, '10/05/2027', 'EM 31/02 ANALISE'].map(partialCoverage)).toEqual([
    'Não há',
    'Não há',
    'Não há',
    'Até 10/05/2027',
    'Em 31/02 Analise',
  ]);
  expect(['SEM ACOMODACAO', undefined, 'enfermaria'].map(accommodation)).toEqual([
    'SEM ACOMODAÇÃO',
    'SEM ACOMODAÇÃO',
    'ENFERMARIA',
  ]);
  expect(['7', 7, undefined, '', 0, 99].map((code) => planLineOf(code).label)).toEqual([
    'Orbelle',
    'Orbelle',
    'Plavo',
    'Plavo',
    'Plavo',
    'Plavo',
  ]);
});

test('a social name takes the place of the civil one, which the sheet still tells', async () => {
  render(<CardFace card={{ ...card, nmSocialUsuarioC: 'LIA SÁ' }} />);
  await act(async () => {}); // the font of the number comes a moment later
  expect(screen.getByText('LIA SÁ')).toBeOnTheScreen();
  expect(screen.queryByText('ANA SÁ')).toBeNull();
  expect(screen.getByText('Titular')).toBeOnTheScreen();
  expect(screen.getByLabelText('Orbelle')).toBeOnTheScreen();

  render(<Info data={{ ...card, nmSocialUsuarioC: 'LIA SÁ', redePlano: 'REDE', redeCarteirinha: '' }} />);
  for (const text of ['Nome social', 'Nome civil', 'ANA SÁ', 'REDE']) expect(screen.getByText(text)).toBeOnTheScreen();
  render(<Info data={{ ...card, nmOpeContratada: 'Erro ao recuperar nome da operadora' }} />);
  expect(screen.getByText('Nome')).toBeOnTheScreen();
  expect(screen.queryByText('Operadora contratada')).toBeNull();
});

test('a stored card is found by its number, whatever the names say; each save takes the place of the last', async () => {
  const offline = new UserCardOfflineService();
  const read = {
    getInfosBeneficiariesUserCardOffline: () => offline.getUserCards(),
    selectedBeneficiary: { nmUsuarioC: 'ANA SÁ', cdUsuarioC: '11' },
    selectedPlan: { nmPlano: 'Ouro' },
  };
  const nothing = { ansRegisterDental: undefined, ansRegisterDentalRealm: undefined };
  expect(await getRegisterAnsDental(read)).toEqual(nothing);

  const active = { ...card, statusBeneficiario: 'ATIVO' };
  await saveCards([{ nmUsuarioC: 'X', cards: [card] }]);
  await saveCards([
    { nmUsuarioC: 'ANA SÁ', cards: [{ ...active, registroPlanoAnsOdonto: '1' }] },
    { nmUsuarioC: 'ANA SÁ', cards: [{ ...active, cdUsuarioC: '11', registroPlanoAnsOdonto: '2' }] },
  ] as Parameters<typeof saveCards>[0]);
  expect((await getRealm()).objects('userCardOffline')).toHaveLength(1);
  await keyValue.setItem('@Storage:UserCard', JSON.stringify({ registroPlanoAnsOdonto: '3' }));
  expect(await getRegisterAnsDental(read)).toEqual({ ansRegisterDental: '3', ansRegisterDentalRealm: '2' });
  const other = { ...read, selectedPlan: { nmPlano: 'Prata' } };
  expect((await getRegisterAnsDental(other)).ansRegisterDentalRealm).toBeUndefined();
});

test('who could not be fetched this time keeps the card of last time, unless gone from the plans', async () => {
  const realm = await getRealm();
  await realm.write((writer) => writer.create('Beneficiary', { id: 1, cdUsuarioC: '021 ' }));
  const entry = (cdUsuarioC: string) => ({
    cards: [{ ...card, cdUsuarioC } as Parameters<typeof saveCards>[0][0]['cards'][0]],
  });
  await saveCards([entry('20'), entry('21'), entry('22')]);
  await saveCards([entry('20')]);
  const stored = realm.first('userCardOffline')!.beneficiaries.flatMap(({ cards }) => cards);
  expect(stored.map(({ cdUsuarioC }) => cdUsuarioC)).toEqual(['20', '21']);
});

test.each([
  ['ios', 'UEs='],
  ['android', 'https://wallet.example/save'],
] as const)("the wallet's pass has the form of the phone (%s), and an answer without one fails", (os, data) => {
  jest.replaceProperty(Platform, 'OS', os);
  const content = { fileBase64: 'UEs=', saveUrl: 'https://wallet.example/save' };
  expect(walletFileMapper({ content })).toEqual({ data });
  expect(() => walletFileMapper(undefined)).toThrow();
});
