import { findLostFile } from './findLostFile';

const mockAnswer = jest.fn();
jest.mock('./ReimbursementService', () => ({
  reimbursementService: () => ({ getRequestAttachments: mockAnswer }),
}));

const created = { protocol: 'P', protocolCode: 1, request: 'R', requestCode: 2 };
const holds = (...files: [name: string, attachmentCode: number][]) => ({
  statusCode: 200,
  body: { content: { attachments: files.map(([name, attachmentCode]) => ({ name, attachmentCode })) } },
});

test.each([
  ['the one that is new', holds(['a.pdf', 1], ['b.pdf', 2], ['a.pdf', 3]), 3],
  ['none while there is only the former', holds(['a.pdf', 1]), null],
  ['not known when nobody tells', { statusCode: 500 }, undefined],
])('of two files with one name, the one that was sent is %s', async (_, answer, code) => {
  mockAnswer.mockResolvedValueOnce(answer);
  expect(await findLostFile(created, 'a.pdf', [{ name: 'a.pdf', code: '01 ' }])).toBe(code);
});
