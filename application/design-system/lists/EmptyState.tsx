import { t } from '@/core/translations';

import { ListEmptyState } from '../display/ListEmptyState';

export interface EmptyStateProps {
  title?: string;
  description?: string;
  titleButton?: string;
  buttonAction?: () => void;
  secondaryTitleButton?: string;
  secondaryActionButton?: () => void;
}

/** A list without anything in it, and the ways on. */
export function EmptyState({
  title = t('COMMON.RESULTS_NOT_FOUND'),
  description,
  titleButton = t('LOCATIONS.CLEAR_SEARCH'),
  buttonAction,
  secondaryTitleButton = t('LOCATIONS.CLEAR_SEARCH'),
  secondaryActionButton,
}: EmptyStateProps) {
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>{title}</ListEmptyState.Title>
      {description ? <ListEmptyState.Text>{description}</ListEmptyState.Text> : null}
      {secondaryActionButton && (
        <ListEmptyState.ContainedButton onPress={secondaryActionButton}>
          {secondaryTitleButton}
        </ListEmptyState.ContainedButton>
      )}
      {buttonAction && (
        <ListEmptyState.OutlinedButton onPress={buttonAction}>{titleButton}</ListEmptyState.OutlinedButton>
      )}
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}
