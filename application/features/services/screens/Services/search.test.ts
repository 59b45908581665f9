import { searchServices } from './search';

const menu = ['Resultados de exames', 'Reembolso saúde', 'Boletos'].map((title) => ({ title, session: 'Financeiro' }));

test.each([
  ['resultados de ', ['Resultados de exames']],
  ['SAUDE', ['Reembolso saúde']],
  ['exame boleto', []],
  ['', menu.map(({ title }) => title)],
])('"%s" finds %j', (text, found) => {
  expect(searchServices(text, menu, menu).menu.map(({ title }) => title)).toEqual(found);
});
