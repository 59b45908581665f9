import { bodyOf } from './saveAddress';

test.each([
  ['Rua Das Flores', 'R', 'DAS FLORES'],
  ['Av. Paulista', 'AV', 'PAULISTA'],
  ['Praça do Ferreira', 'PC', 'DO FERREIRA'],
  ['Quadra 5', 'Q', '5'],
  ['Est. Velha', 'EST', 'VELHA'],
  ['Beira Mar', '', 'BEIRA MAR'],
  ['São João', '', 'SÃO JOÃO'],
  [' Avenida ', '', 'AVENIDA'],
])('no word of "%s" is lost', (street, nmTipoLogradouro, nmRua) => {
  const rest = { cep: '60160230', number: '', dontHaveNumber: 'checked', complement: '', neighborhood: '' };
  expect(bodyOf('1', { ...rest, street, city: 'Fortaleza', uf: 'ce' })).toMatchObject({
    nmTipoLogradouro,
    nmRua,
    nuEndereco: '',
    nmCidade: 'FORTALEZA',
    nmUf: 'ce',
  });
});
