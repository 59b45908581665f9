import { t } from '@/core/translations';

import type { DialogIconType } from '../overlay/DialogIcon';
import { MessageDialog } from './MessageDialog';

export type ErrorModalProps = {
  visible: boolean;
  title?: string;
  description?: string;
  /** What to do about it; without it, to try again later. */
  text?: string;
  onDismiss?: () => void;
  dismissText?: string;
  type?: DialogIconType;
};

/** A failure with one button. The caller hides it in `onDismiss`. */
export function ErrorModal({
  visible,
  title,
  description,
  text = t('COMMON.TRY_AGAIN_LATER'),
  onDismiss,
  dismissText,
  type = 'errored',
}: ErrorModalProps) {
  return (
    <MessageDialog
      visible={visible}
      title={title}
      iconType={type}
      heading={description}
      headingWeight={600}
      textSize={18}
      text={text}
      onDismiss={onDismiss}
      button={dismissText}
    />
  );
}
