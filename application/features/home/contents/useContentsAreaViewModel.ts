/*
 * Fetches the operator's articles and videos for the home and sorts them into the two lists that
 * the area shows. A feature flag decides first whether the request is made at all, so the loading
 * state covers both the flag and the contents.
 */
import { useQuery } from '@tanstack/react-query';

import { readAnswer } from '@/core/http';
import { holdsFor } from '@/core/query';
import { companyPlanCode } from '@/core/services';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';

import { ContentCollectionListEnum, contentsAnswer, contentsService, type ContentArticle } from './ContentsServiceHttp';

const { BLOG, BLOG_HIGHLIGHT, YOUTUBE } = ContentCollectionListEnum;

const HOUR = 3_600_000;

async function loadContents(): Promise<ContentArticle[]> {
  const answer = await contentsService().postContents({
    listCollections: [YOUTUBE, BLOG_HIGHLIGHT, BLOG],
    operatorCode: String(companyPlanCode[0]),
    numberItems: 4,
  });
  // An answer that yields no list counts as having no contents, so the area disappears instead of
  // showing an error.
  return readAnswer(answer, contentsAnswer, 'contents')?.listaConteudos ?? [];
}

export function useContentsAreaViewModel() {
  const { data: isOn, isPlaceholderData } = useFeatureFlagQuery(FeatureNameEnum.CONTENT_MANAGER);
  // While the flag is unknown or off the query stays disabled and the list is empty. Age alone
  // doesn't make the contents stale.
  const { data: contents = [], isLoading } = useQuery({
    queryKey: ['contents-home'],
    queryFn: loadContents,
    enabled: isOn === true,
    staleTime: Infinity,
    refetchOnWindowFocus: holdsFor(HOUR),
  });
  // Keeps the order of the answer within a collection; highlighted articles are then put ahead of
  // the others.
  const of = (wanted: ContentCollectionListEnum) => contents.filter(({ collection }) => collection === wanted);
  return {
    contentsBlog: [...of(BLOG_HIGHLIGHT), ...of(BLOG)],
    contentsYoutube: of(YOUTUBE),
    isFetchingContentsData: isPlaceholderData || isLoading,
  };
}
