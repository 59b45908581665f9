/*
 * Serves the shop's address and a fixed list of offers, whose fields are renamed to those of the
 * shop's own answer. Every offer links to the same shop page.
 */
import { pageAddress, pictureAddress } from '../frame/pages';
import { area } from '../frame/route';

/** Amounts in centavos. */
const offers = [
  {
    name: 'Monitor de pressão digital de braço',
    picture: 'oferta-pressao.png',
    price: 18990,
    former: 24990,
    instalments: 3,
  },
  {
    name: 'Termômetro digital com ponta flexível',
    picture: 'oferta-termometro.png',
    price: 2490,
    former: 2490,
    instalments: 1,
  },
  { name: 'Vitamina C 1 g, 30 comprimidos', picture: 'oferta-vitamina.png', price: 3290, former: 3990, instalments: 0 },
  { name: 'Protetor solar FPS 60, 200 ml', picture: 'oferta-protetor.png', price: 7990, instalments: 2 },
  { name: 'Kit de escovas de dente macias', picture: 'oferta-escovas.png', price: 1990, former: 2690, instalments: 1 },
  { name: 'Kit de escovas de dente macias', picture: 'oferta-escovas.png', price: 3490, former: 4590, instalments: 1 },
  {
    name: 'Kit de primeiros socorros para casa',
    picture: 'oferta-socorros.png',
    price: 9990,
    former: 12990,
    instalments: 2,
  },
];

/**
 * A quantity that is missing, zero or not a number falls back to the whole list. The instalment is
 * rounded to whole centavos, so 18990 in 3 gives 6330; with 0 instalments the value is 0, which
 * avoids a division by zero. The list price stays undefined for the offer that has no former
 * price. Names are not unique: the two toothbrush kits differ only in their prices.
 */
export default area({
  access: {
    'GET /v1/ecommerce/kelvaro/link': ({ headers }) => ({ url: pageAddress(headers.host, 'loja') }),
    'GET /v1/ecommerce/kelvaro/products': ({ query, headers }) => ({
      Data: offers
        .slice(0, Number(query.quantity) || offers.length)
        .map(({ name, picture, price, former, instalments }) => ({
          ProductName: name,
          SkuImageUrl: pictureAddress(headers.host, picture),
          Price: price,
          ListPrice: former,
          Installment: instalments,
          InstallmentValue: instalments > 0 ? Math.round(price / instalments) : 0,
          ProductLink: pageAddress(headers.host, 'loja'),
        })),
    }),
  },
});
