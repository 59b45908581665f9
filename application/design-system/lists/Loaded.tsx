import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { t } from '@/core/translations';

import { Loading, LoadingBox } from '../foundation/Loading';
import { FeedbackRequestError, type FeedbackRequestErrorProps } from './FeedbackRequestError';

export interface LoadedProps<Data> {
  query: Pick<UseQueryResult<Data>, 'data' | 'isFetching' | 'refetch'>;
  /** Stands there until the first answer. */
  loading?: ReactNode;
  /** How the failure is told; another try always stands beside it. */
  failure?: Omit<FeedbackRequestErrorProps, 'onRetry'>;
  children: (data: Data) => ReactNode;
}

/** What the back end answered; before that, that it is asked, or that it failed. What is there stays when asking anew fails. */
export function Loaded<Data>({ query, loading, failure, children }: LoadedProps<Data>) {
  const { data, isFetching, refetch } = query;
  if (data !== undefined) return children(data);
  if (!isFetching) return <FeedbackRequestError {...failure} onRetry={() => void refetch()} />;
  return loading ?? <PageLoading />;
}

/** In place of a screen's content that is on its way. */
export function PageLoading() {
  return (
    <LoadingBox>
      <Loading text={t('COMMON.LOADING')} />
    </LoadingBox>
  );
}
