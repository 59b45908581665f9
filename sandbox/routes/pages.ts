import { makePage } from '../data/pages';
import { readPicture } from '../frame/pages';
import { answer, area } from '../frame/route';

export default area({
  open: {
    'GET /sandbox/pages/:page': ({ params, query }) =>
      answer(200, makePage(params.page ?? '', query.nome), { 'Content-Type': 'text/html; charset=utf-8' }),

    'GET /sandbox/pictures/:name': ({ params }) => {
      const picture = readPicture(params.name ?? '');
      return picture ? answer(200, picture, { 'Content-Type': 'image/png' }) : answer(404);
    },
  },
});
