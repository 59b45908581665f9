import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { t } from '@/core/translations';
import { FeedbackRequestError, Loading, LoadingBox } from '@/design-system';

interface Props<Data> {
  query: Pick<UseQueryResult<Data>, 'data' | 'isFetching' | 'isError' | 'refetch'>;
  children: (data: Data) => ReactNode;
}

export function GuideLoading() {
  return (
    <LoadingBox>
      <Loading text={t('COMMON.LOADING')} />
    </LoadingBox>
  );
}

/** What the back end answered; before that, that it is asked, or that it failed. */
export function GuideAnswer<Data>({ query: { data, isFetching, isError, refetch }, children }: Props<Data>) {
  if (data !== undefined && !isError) return children(data);
  if (isFetching) return <GuideLoading />;
  return <FeedbackRequestError onRetry={() => void refetch()} />;
}
