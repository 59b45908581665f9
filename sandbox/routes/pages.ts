/*
 * Serves the pages, PDF files and pictures that other routes hand out addresses for.
 */
import { makePage } from '../data/pages';
import { makePdf } from '../data/pdf';
import { readPicture } from '../frame/pages';
import { answer, area, refuse } from '../frame/route';

/**
 * The expired link still gets its page, but with status 403. A file is refused as soon as either
 * credential header is present, even an empty one.
 */
export default area({
  open: {
    'GET /sandbox/pages/:page': ({ params, query }) =>
      answer(params.page === 'link-expirado' ? 403 : 200, makePage(params.page ?? '', query.nome), {
        'Content-Type': 'text/html; charset=utf-8',
      }),

    'GET /sandbox/files/:title': ({ params, query, headers }) =>
      headers.authorization === undefined && headers['ocp-apim-subscription-key'] === undefined
        ? makePdf(params.title ?? '', (query.texto ?? '').split('\n'))
        : refuse(403, 'Este endereço não recebe credenciais.'),

    'GET /sandbox/pictures/:name': ({ params }) => {
      const picture = readPicture(params.name ?? '');
      return picture ? answer(200, picture, { 'Content-Type': 'image/png' }) : answer(404);
    },
  },
});
