import '../texts';

import { requestDetails } from '../service/records';
import { authorizedLines, messageTime } from './wording';

test.each([
  ['2026-03-10T02:30:00', '09/03/2026 - 23:30'],
  ['2026-03-10T02:30:00Z', '09/03/2026 - 23:30'],
  ['2026-03-10T02:30:00-03:00', '10/03/2026 - 02:30'],
  ['ontem', ''],
])('a message of %s is dated "%s"', (stamp, shown) => expect(messageTime(stamp)).toBe(shown));

test('a request without messages and files can be read, and tells only what is known of its authorization', () => {
  const request = { nuControle: 5004, dtAutorizacao: '2026-03-10T14:00:00', nmPrestador: 'CLÍNICA' };
  const [first, ...others] = authorizedLines(requestDetails.read(request, 'request'));
  expect(first).toBe('Prestador autorizado: CLÍNICA.');
  expect(others).toHaveLength(1);

  const dated = { ...request, dtValidade: '2026-04-10T00:00:00Z' };
  expect(authorizedLines(requestDetails.read(dated, 'request'))[0]).toBe(
    'Senha autorizada em 10/03/2026 válido até 10/04/2026.',
  );
});
