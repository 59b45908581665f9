import { faultsOf, recordOf, type Preference } from './preference';

const provider = { cdPrestador: 501, nmPrestador: '', cdLocal: null, cdUF: 'CE', nmCidade: '', nmEndereco: 'RUA A' };

const faults = (preference: Partial<Preference>) =>
  Object.entries(faultsOf({ providers: [], observations: '', ...preference }))
    .filter(([, isWrong]) => isWrong)
    .map(([name]) => name)
    .join(' ');

test.each([
  ['no answer', {}, 'answer'],
  ['"yes" alone', { answer: 'sim' }, 'providers observations'],
  ['a text that is too short', { answer: 'sim', observations: 'centro' }, 'observations'],
  ['a text of ten characters', { answer: 'sim', observations: '         x' }, ''],
  ['blanks alone', { answer: 'sim', observations: ' '.repeat(12) }, 'providers observations'],
  ['a provider', { answer: 'sim', providers: [provider] }, ''],
  [
    'a provider with a text too short',
    { answer: 'sim', providers: [provider], observations: '         x' },
    'observations',
  ],
  ['"no" over a text too short', { answer: 'nao', observations: 'centro' }, ''],
])('%s', (_, preference, expected) => expect(faults(preference)).toBe(expected));

test('behind a "no" a whole text is recorded, and neither a scrap nor a provider', () => {
  const hidden = { answer: 'nao', providers: [provider] };
  expect(recordOf({ ...hidden, observations: 'Perto do centro' })).toEqual({
    observations: 'Perto do centro',
    providers: [],
  });
  expect(recordOf({ ...hidden, observations: 'centro' }).observations).toBe('');
});
