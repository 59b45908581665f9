/*
 * Asks the content manager for the operator's published entries and describes the shape of its
 * answer. The service sends the request and hands back the raw response; the caller reads it with
 * the answer's description, from which the article type is derived as well. Changing a field here
 * therefore changes both what is read and what the cards can use.
 */
import { FactoryKeys, provide } from '@/core/container';
import { list, object, optional, text, withDefault, word, type ValueOf } from '@/core/fields';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export const ContentCollectionListEnum = {
  MY_HOSPITALIZATION: 'minhainternacao',
  YOUTUBE: 'youtube',
  YOUTUBE_HIGHLIGHT: 'youtube-destaque',
  BLOG: 'blog',
  BLOG_HIGHLIGHT: 'blog-destaque',
} as const;
/**
 * Shares its name with the object above, so one import serves as both value and type; the type is
 * the union of the object's texts, not of its keys.
 */
export type ContentCollectionListEnum = (typeof ContentCollectionListEnum)[keyof typeof ContentCollectionListEnum];

const article = object({
  collection: word,
  articleId: withDefault(text, ''),
  /** The address of an article. Videos have another field. */
  URL: optional(text),
  campos: object({
    titulo: optional(text),
    descricao: optional(text),
    imagem: optional(text),
    imagemCapaMobile: optional(text),
    linkVideoYoutube: optional(object({ _content: optional(text) })),
  }),
});
export type ContentArticle = ValueOf<typeof article>;

export const contentsAnswer = object({ listaConteudos: list(article) });

interface ContentsRequest {
  listCollections: readonly ContentCollectionListEnum[];
  operatorCode: string;
  numberItems?: number;
}

/** What the operator publishes. */
export class ContentsServiceHttp {
  routes = { searchContent: '/v1/entry-flow/content-manager/search-content' };

  /**
   * Callers that name no number of items ask for 3. The names in the body are those of the
   * interface and differ from the parameters.
   */
  async postContents({ listCollections, operatorCode, numberItems = 3 }: ContentsRequest): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({
      method: 'post',
      url: this.routes.searchContent,
      body: { lista_colection: listCollections, operadora: operatorCode, numero_item: numberItems },
    });
  }
}

export const contentsService = provide(FactoryKeys.ContentsService, () => new ContentsServiceHttp());
