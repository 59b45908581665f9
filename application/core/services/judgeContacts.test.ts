import { contactsAnswer } from './ChangeDataService';
import { judgeContacts, type ContactVerdict } from './judgeContacts';

test.each<[object, ContactVerdict, ContactVerdict]>([
  [{ contato: { email: 'ana@example.com', telefone: '85987654321' } }, 'good', 'good'],
  [{ contato: { email: 'ana@example.com ', telefone: '(85) 98765-4321 ' } }, 'good', 'good'],
  [{ contato: { email: '\u00a0ANA@EXAMPLE.COM', telefone: '+55 85\u00a098765-4321' } }, 'good', 'good'],
  [{ contato: { email: ' ', telefone: '\u00a0' } }, 'empty', 'empty'],
  [{ contato: { email: 'ana@', telefone: '8532554000' } }, 'malformed', 'malformed'],
  [{ contato: { email: null, telefone: '' } }, 'missing', 'empty'],
  [{ contato: {} }, 'empty', 'empty'],
  [{ contato: null }, 'unreadable', 'unreadable'],
])('%j: e-mail %s, phone %s', (body, email, phone) => {
  const answer = { statusCode: 200, body: contactsAnswer.read(body, 'contacts') };
  expect(judgeContacts(answer)).toEqual({ email, phone });
  expect(judgeContacts({ ...answer, statusCode: 500 })).toEqual({ email: 'unreadable', phone: 'unreadable' });
});
