import { addressFormSchema, emptyAddress } from './addressFormSchema';

const address = {
  ...emptyAddress,
  cep: '60165121',
  street: 'Rua A',
  number: '1',
  neighborhood: 'B',
  city: 'C',
  uf: 'CE',
};

test.each([
  ['uf', 'Ceará', undefined],
  ['city', ' São  Luís ', 'São Luís'],
] as const)('%s "%s" is sent as %s', async (name, typed, sent) => {
  const values = addressFormSchema.validate({ ...address, [name]: typed });
  if (sent === undefined) await expect(values).rejects.toThrow();
  else expect(await values).toMatchObject({ [name]: sent });
});
