import { transport } from '@/core/http';

import { getScheduleFiles } from './documents';

test('a document without its address hides no other one, and is never told as "none"', async () => {
  const request = jest.spyOn(transport, 'request');
  const answer = (prescription?: object | null) =>
    request.mockResolvedValueOnce({ status: 200, data: { prescription } });
  const unready = [{ id: '1', url: null }];
  answer({ atestados: unready, medicamentos: [{ id: '2', url: 'https://a.example/2' }], exames: null });
  expect(await getScheduleFiles('a')).toEqual([{ type: 'medicamentos', url: 'https://a.example/2', number: 1 }]);
  answer({ atestados: unready });
  await expect(getScheduleFiles('a')).rejects.toThrow('No document');
  answer(null);
  expect(await getScheduleFiles('a')).toEqual([]);
});
