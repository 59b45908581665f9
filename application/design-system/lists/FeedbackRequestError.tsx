import { t } from '@/core/translations';

import { ButtonBox, Feedback } from '../feedback/Feedback';
import { Button } from '../foundation/Button';

export type FeedbackRequestErrorProps = {
  /** shows the button that tries again */
  onRetry?: () => void;
  title?: string;
  subtitle?: string;
  /** of that button */
  buttonText?: string;
  noMarginTop?: boolean;
  testID?: string;
};

/** Stands where content failed to load. */
export function FeedbackRequestError({
  onRetry,
  title,
  subtitle,
  buttonText,
  noMarginTop = false,
  testID,
}: FeedbackRequestErrorProps) {
  return (
    <Feedback
      icon="info-filled"
      iconType="info"
      title={title || t('COMPONENTS.FEEDBACK_REQUEST_ERROR.TITLE')}
      subtitle={subtitle || t('COMPONENTS.FEEDBACK_REQUEST_ERROR.DESCRIPTION')}
      alignCenterSubtitle
      noMarginTop={noMarginTop}
      testID={testID}
    >
      {onRetry ? (
        <ButtonBox>
          <Button mode="outlined" icon="reload" testID="feedback-request-try-again-button" onPress={onRetry}>
            {buttonText || t('COMPONENTS.FEEDBACK_REQUEST_ERROR.BUTTON')}
          </Button>
        </ButtonBox>
      ) : null}
    </Feedback>
  );
}
