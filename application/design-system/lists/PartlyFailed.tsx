import { t } from '@/core/translations';

import { Alert } from '../display';

export interface PartlyFailedProps {
  /** What is missing; without it the usual words. */
  text?: string;
  onRetry: () => void;
}

/** Stands above what could be loaded, where something more could not. */
export const PartlyFailed = ({ text, onRetry }: PartlyFailedProps) => (
  <Alert
    type="warning"
    text={text ?? t('COMPONENTS.FEEDBACK_REQUEST_ERROR.TITLE')}
    textLink={{ text: t('COMPONENTS.FEEDBACK_REQUEST_ERROR.BUTTON'), onPress: onRetry }}
  />
);
