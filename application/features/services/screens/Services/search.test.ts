import { MenuItemTitles, type ServiceId } from '../../catalogue/titles';
import { searchServices } from './search';

const menu = ['Resultados de exames', 'Reembolso saúde', 'Boletos'].map((title) => ({ title, session: 'Financeiro' }));

test.each([
  ['resultado  exame ', ['Resultados de exames']],
  ['SAUDE', ['Reembolso saúde']],
  ['exame boleto', []],
  ['', menu.map(({ title }) => title)],
])('"%s" finds %j', (text, found) => {
  expect(searchServices(text, menu, menu).menu.map(({ title }) => title)).toEqual(found);
});

const all = (Object.keys(MenuItemTitles) as ServiceId[]).map((id) => ({ id, title: MenuItemTitles[id], session: '' }));

test.each([
  ['emergência', ['Pronto atendimento digital', 'Rede de atendimento']],
  ['pronto socorro', ['Pronto atendimento digital', 'Rede de atendimento']],
  ['segunda via', ['Boletos']],
  ['2ª via do boleto', ['Boletos']],
  ['imposto de renda', ['Demonstrativo de IR']],
  ['cancelar consulta', ['Meus agendamentos']],
  ['falar com atendente', ['Precisa de ajuda?']],
  ['mudar de plano', ['Mudança de plano', 'Mudar o titular do plano']],
])('whoever types "%s" finds %j', (text, found) => {
  expect(searchServices(text, [], all).shortcuts.map(({ title }) => title)).toEqual(found);
});
