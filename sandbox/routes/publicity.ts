/*
 * Supplies the banners, articles and videos that the app shows. Banners depend on the member's
 * plan, and two versions of the same route wrap one selection in different shapes. Other contents
 * are asked for by collection name and do not look at the member at all. Everything is put
 * together for each request, because the addresses carry the host it came to.
 */
import { beaconAddress, pageAddress, pictureAddress, pictureInline } from '../frame/pages';
import { answer, area } from '../frame/route';
import { cancelledOn } from '../members/records';
import type { Member } from '../members/types';

/** What a member's plan has to offer. */
function bannersFor(member: Member) {
  const { segment } = member.plan;
  // A cancelled member gets no banners, whatever the plan.
  if (cancelledOn(member)) return [];
  // A plan of segment ODONTO gets two banners, SAUDE three, and any other segment four. The order
  // matters, as the second version numbers the positions by it.
  return [
    ...(segment === 'ODONTO'
      ? []
      : [
          { picture: 'banner-telessaude.png', page: 'pronto-atendimento', seller: 'institucional' },
          { picture: 'banner-vacina.png', page: 'vacinas', seller: 'institucional' },
        ]),
    { picture: 'banner-indique.png', page: 'indique-e-ganhe', seller: 'bid_comercial' },
    ...(segment === 'SAUDE' ? [] : [{ picture: 'banner-odonto.png', page: 'dentistas', seller: 'institucional' }]),
  ];
}

/**
 * The picture travels inside the answer, while the page is an address.
 */
const article = (
  articleId: string,
  collection: string,
  titulo: string,
  descricao: string,
  picture: string,
  page: string,
  host?: string,
) => ({
  articleId,
  collection,
  URL: pageAddress(host, page),
  campos: { titulo, descricao, imagem: pictureInline(picture) },
});

/**
 * Unlike an article, a video gives its picture as an address and keeps its link within campos,
 * under _content.
 */
const video = (articleId: string, titulo: string, picture: string, page: string, host?: string) => ({
  articleId,
  collection: 'youtube',
  campos: {
    titulo,
    descricao: '',
    imagemCapaMobile: pictureAddress(host, picture),
    linkVideoYoutube: { _content: pageAddress(host, page) },
  },
});

const contents = (host?: string) => [
  article(
    'a1',
    'blog-destaque',
    'Dormir bem também é cuidar do coração',
    'Sete hábitos simples para uma noite melhor.',
    'artigo-sono.png',
    'artigo-sono',
    host,
  ),
  article(
    'a2',
    'blog',
    'Dor nas costas: quando procurar ajuda?',
    'Os sinais que pedem uma consulta.',
    'artigo-costas.png',
    'artigo-costas',
    host,
  ),
  article(
    'a3',
    'blog',
    'Vacinas do adulto em dia',
    'Veja o que tomar em cada idade.',
    'artigo-vacinas.png',
    'artigo-vacinas',
    host,
  ),
  article(
    'a4',
    'blog',
    'Criança com febre: o que fazer em casa',
    'Orientações do nosso time de pediatria.',
    'artigo-febre.png',
    'artigo-febre',
    host,
  ),
  video('v1', 'Como usar o pronto atendimento digital', 'video-atendimento.png', 'video-atendimento', host),
  video('v2', 'Cinco minutos de alongamento', 'video-alongamento.png', 'video-alongamento', host),
  video('v3', 'Escovação sem pressa', 'video-escovacao.png', 'video-escovacao', host),
];

/** For members in hospital; the second leads nowhere. */
const stayBanners = (host?: string) =>
  [
    ['banner-telessaude.png', 'pronto-atendimento'],
    ['banner-vacina.png', ''],
    ['banner-indique.png', 'indique-e-ganhe'],
  ].map(([picture = '', page]) => ({
    collection: 'minhainternacao',
    URL: page && pageAddress(host, page),
    campos: { minhaInternacao: { bannerApp: pictureAddress(host, picture) } },
  }));

/**
 * The first version wraps the banners in a single entry, which stays there with empty campos when
 * there are none. In the second, positions count from 1 and the three beacon addresses carry the
 * same number as the banner. The open beacon route just answers 204 and keeps nothing.
 */
export default area({
  access: {
    'POST /v1/publicity/management-banner': ({ member, headers }) => ({
      listaBanners: [
        {
          campos: bannersFor(member).map(({ picture, page }) => ({
            img_aplicativo: pictureInline(picture),
            link_externo: pageAddress(headers.host, page),
          })),
        },
      ],
    }),

    'POST /v2/publicity/management-banner': ({ member, headers }) => ({
      app_logged_home_com_banner: bannersFor(member).map(({ picture, page, seller }, index) => ({
        seller_id: seller,
        position: index + 1,
        media_url: pictureInline(picture),
        destination_url: pageAddress(headers.host, page),
        view_url: beaconAddress(headers.host, 'view', index + 1),
        impression_url: beaconAddress(headers.host, 'impression', index + 1),
        click_url: beaconAddress(headers.host, 'click', index + 1),
      })),
    }),

    'POST /v1/entry-flow/content-manager/search-content': ({ body, headers }) => {
      // Anything but a list counts as asking for nothing, which ends in undefined below.
      const wanted = Array.isArray(body.lista_colection) ? body.lista_colection : [];
      // A number that is missing, zero or unreadable becomes 3.
      const most = Number(body.numero_item) || 3;
      // The limit holds for each collection, not for the whole, and the order follows the names
      // asked for: 'blog' and 'youtube' with a limit of 2 give a2, a3, v1 and v2. The name must
      // match exactly, so 'blog' does not bring in 'blog-destaque'.
      const found = wanted.flatMap((name) =>
        [...contents(headers.host), ...stayBanners(headers.host)]
          .filter(({ collection }) => collection === name)
          .slice(0, most),
      );
      return found.length > 0 ? { listaConteudos: found } : undefined;
    },
  },

  open: {
    'POST /sandbox/beacons/:kind/:place': () => answer(204),
  },
});
