import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { t } from '@/core/translations';
import { FeedbackRequestError, Loading, LoadingBox } from '@/design-system';

interface Props<Data> {
  query: Pick<UseQueryResult<Data>, 'data' | 'isFetching' | 'isError' | 'refetch'>;
  children: (data: Data) => ReactNode;
}

/** What the back end answered; before that, that it is asked, or that it failed. */
export function StepAnswer<Data>({ query, children }: Props<Data>) {
  const { data, isFetching, isError, refetch } = query;
  if (data !== undefined && !isError) return children(data);
  if (isFetching) {
    return (
      <LoadingBox>
        <Loading text={t('COMMON.LOADING')} />
      </LoadingBox>
    );
  }
  return <FeedbackRequestError onRetry={() => void refetch()} />;
}
