import { contactsAnswer } from './ChangeDataService';
import { judgeContacts, type ContactVerdict } from './judgeContacts';

test.each<[object, ContactVerdict, ContactVerdict]>([
  [{ contato: { email: 'ana@example.com', telefone: '85987654321' } }, 'good', 'good'],
  [{ contato: { email: 'ana@', telefone: '8532554000' } }, 'malformed', 'malformed'],
  [{ contato: { email: null, telefone: '' } }, 'missing', 'empty'],
  [{ contato: {} }, 'empty', 'empty'],
  [{ contato: null }, 'unreadable', 'unreadable'],
])('%j: e-mail %s, phone %s', (body, email, phone) => {
  const answer = { statusCode: 200, body: contactsAnswer.read(body, 'contacts') };
  expect(judgeContacts(answer)).toEqual({ email, phone });
  expect(judgeContacts({ ...answer, statusCode: 500 })).toEqual({ email: 'unreadable', phone: 'unreadable' });
});
