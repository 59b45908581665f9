import * as index from './index';

const utils = { ...index };

const address = {
  tpLogradouro: 'RUA',
  street: 'DAS FLORES',
  number: 100,
  neighborhood: 'CENTRO',
  city: 'SÃO PAULO',
  uf: 'SP',
  cep: '01310100',
  referencePoint: 'null',
};

test('addresses in one line, whatever the record lacks', () => {
  expect(utils.ConvertAddress(address)).toBe('Rua Das Flores, 100 - Centro, São Paulo - SP, CEP: 01310-100');
  expect(utils.ConvertAddress(address, true)).toBe('Rua Das Flores, 100 - Centro, São Paulo - SP, 01310-100');
  expect(utils.ConvertAddressHealthGuide({ street: 'AV AV PAULISTA', complement: 'SALA 2' })).toBe(
    'Av Paulista - Sala 2',
  );
  expect(utils.ConvertAddress({ street: 'RUA  A  ', number: '10  ', city: ' SANTOS ', uf: 'SP  ' })).toBe(
    'Rua A, 10, Santos - SP',
  );
  expect(utils.ConvertAddress({ neighborhood: 'CENTRO', city: 'SANTOS', uf: 'SP', cdUf: 'SP' })).toBe(
    'Centro, Santos - SP',
  );
  expect(utils.ConvertExamAddress('RUA X 10 - SALA 2 - CENTRO - SÃO PAULO/SP')).toEqual({
    street: 'RUA X 10',
    district: 'CENTRO',
    city: 'SÃO PAULO',
    state: 'SP',
    fullAddress: 'RUA X 10 CENTRO SÃO PAULO/SP',
  });
});

test("an exam's preparation starts a line at each item and keeps its words and numbers", () => {
  expect(
    utils.ConvertGuidelines('Jejum de 8-12 horas.-Evitar o pós-operatório -Levar: -RG\n-CPF. -Beba 1 - 2 copos'),
  ).toBe('Jejum de 8-12 horas.\n-Evitar o pós-operatório.\n-Levar:\n-RG\n-CPF.\n-Beba 1 - 2 copos');
});

test.each([
  ['ConvertTitleCase', 'AV DE SOUZA E SILVA', 'Av de Souza e Silva'],
  ['ConvertTitleCase', 'DE SOUZA', 'De Souza'],
  ['ConvertTitleCase', ' CLÍNICA  DE  OLHOS   ', 'Clínica de Olhos'],
  ['capitalizeOnlyFirstLetter', ' RAIO X  DO TÓRAX ', 'Raio x do tórax'],
  ['convertFirstLetterToUpperCase', 'RUA 25 DE MARÇO', 'Rua 25 De Março'],
  ['capitalizeOnlyFirstLetter', 'ÓTIMO DIA', 'Ótimo dia'],
  ['fixPlanTypeText', 'SAUDE+ODONTO', 'Saúde + Odonto'],
  ['formatPersonName', ' MARIA  DA SILVA', 'Maria Da Silva'],
  ['getInitials', 'maria souza lima', 'MS'],
  ['getInitials', ' maria souza', 'MS'],
  ['getFirstName', ' maria souza', 'maria'],
  ['getInitials', 'maria  souza', 'M'],
  ['getInitialsOfWords', 'maria  souza', 'MS'],
  ['normalizeString', ' São João ', 'sao joao'],
  ['sanitizeName', 'Laudo médico (1).pdf', 'Laudo medico 1.pdf'],
  ['removesSequentialSlashesFromAddress', 'Rua X - - - Centro', 'Rua X - Centro'],
  ['getSpecialityBySearch', 'Raio X do tórax', 'Rx'],
  ['getSpecialityBySearch', 'neurocirurgia', 'Dor de Cabeca Cefaleia'],
  ['getSpecialityBySearch', 'Cardiologia', 'Cardiologia'],
] as const)('%s of "%s" is "%s"', (name, text, result) => {
  expect(utils[name](text)).toBe(result);
});

test('escaped text matches itself and nothing else', () => {
  const text = 'a.b*c(d)[e]{f}^$|?+/\\-';
  expect(new RegExp(`^${utils.escapeRegex(text)}$`).test(text)).toBe(true);
});

test.each([
  ['cabeça', 'DOR DE CABECA CEFALEIA', true],
  ['SAO ', 'São Paulo', true],
  ['d’agua', "Olho d'Água", true],
  ['c++ (', 'C++ ( D )', true],
  ['dor cabeca', 'Dor de cabeça', false],
  ['  ', 'Boletos', true],
])('"%s" is found in "%s": %s', (typed, text, isFound) => {
  expect(utils.searchFor(typed)(utils.normalizeString(text))).toBe(isFound);
});

test('screen readers hear codes digit by digit and times in words', () => {
  expect(utils.spellOut('846 142')).toBe('8 4 6 1 4 2');
  expect(utils.spellCodes('Protocolo 31511001031, (85) 98123-0037 ou 0800 123 4567')).toBe(
    'Protocolo 3 1 5 1 1 0 0 1 0 3 1, 8 5, 9 8 1 2 3, 0 0 3 7 ou 0 8 0 0, 1 2 3, 4 5 6 7',
  );
  expect(utils.spellCodes('CPF 107.203.311-96, CNPJ 12.345.678/0001-90')).toBe(
    'CPF 1 0 7, 2 0 3, 3 1 1, 9 6, CNPJ 1 2, 3 4 5, 6 7 8, 0 0 0 1, 9 0',
  );
  expect(utils.spellCodes('34191.70000 10101.140147 27500.140008 6 99120000151240')).toBe(
    '3 4 1 9 1, 7 0 0 0 0, 1 0 1 0 1, 1 4 0 1 4 7, 2 7 5 0 0, 1 4 0 0 0 8, 6, 9 9 1 2 0 0 0 0 1 5 1 2 4 0',
  );
  const read = 'De 25/09/2026 a 25/12/2026 às 07:30, R$ 1.512.400,00, 2025-2026';
  expect(utils.spellCodes(read)).toBe(read);
  expect(utils.spokenTime('Expira em 1h 01m 05s')).toBe('Expira em 1 hora 1 minuto 5 segundos');
});
