import { FactoryKeys, provide } from '@/core/container';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export const ContentCollectionListEnum = {
  MY_HOSPITALIZATION: 'minhainternacao',
  YOUTUBE: 'youtube',
  YOUTUBE_HIGHLIGHT: 'youtube-destaque',
  BLOG: 'blog',
  BLOG_HIGHLIGHT: 'blog-destaque',
} as const;
export type ContentCollectionListEnum = (typeof ContentCollectionListEnum)[keyof typeof ContentCollectionListEnum];

export interface ContentArticle {
  collection: ContentCollectionListEnum;
  articleId: string | number;
  /** Of an article; a video has its own address. */
  URL?: string;
  campos: {
    titulo?: string;
    descricao?: string;
    imagem?: string;
    imagemCapaMobile?: string;
    linkVideoYoutube?: { _content?: string };
  };
}

export interface ContentsResponse {
  listaConteudos?: ContentArticle[];
}

interface ContentsRequest {
  listCollections: readonly ContentCollectionListEnum[];
  operatorCode: string;
  numberItems?: number;
}

/** What the operator publishes. */
export class ContentsServiceHttp {
  routes = { searchContent: '/v1/entry-flow/content-manager/search-content' };

  async postContents({
    listCollections,
    operatorCode,
    numberItems = 3,
  }: ContentsRequest): Promise<HttpResponse<ContentsResponse>> {
    return CorvaneApiSignedInFactory().request({
      method: 'post',
      url: this.routes.searchContent,
      body: { lista_colection: listCollections, operadora: operatorCode, numero_item: numberItems },
    });
  }
}

export const contentsService = provide(FactoryKeys.ContentsService, () => new ContentsServiceHttp());
