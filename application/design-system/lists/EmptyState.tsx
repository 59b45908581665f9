import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

import { t } from '@/core/translations';

import { ListEmptyState } from '../display/ListStates';

export interface EmptyStateProps {
  title?: string;
  titleAlign?: TextStyle['textAlign'];
  description?: string;
  descriptionAlign?: TextStyle['textAlign'];
  titleButton?: string;
  buttonAction?: () => void;
  secondaryTitleButton?: string;
  secondaryActionButton?: () => void;
  /** Other ways on. */
  children?: ReactNode;
}

/** A list without anything in it, and the ways on. */
export function EmptyState({
  title = t('COMMON.RESULTS_NOT_FOUND'),
  titleAlign = 'left',
  description,
  descriptionAlign = 'justify',
  titleButton = t('LOCATIONS.CLEAR_SEARCH'),
  buttonAction,
  secondaryTitleButton = t('LOCATIONS.CLEAR_SEARCH'),
  secondaryActionButton,
  children,
}: EmptyStateProps) {
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title aria-live="polite" textAlign={titleAlign}>
        {title}
      </ListEmptyState.Title>
      {description ? <ListEmptyState.Text textAlign={descriptionAlign}>{description}</ListEmptyState.Text> : null}
      {secondaryActionButton && (
        <ListEmptyState.ContainedButton onPress={secondaryActionButton}>
          {secondaryTitleButton}
        </ListEmptyState.ContainedButton>
      )}
      {buttonAction && (
        <ListEmptyState.OutlinedButton onPress={buttonAction}>{titleButton}</ListEmptyState.OutlinedButton>
      )}
      {children}
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}
