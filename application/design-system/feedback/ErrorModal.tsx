import { t } from '@/core/translations';

import type { DialogIconType } from '../overlay/DialogIcon';
import { MessageDialog } from './MessageDialog';

export type ErrorModalProps = {
  visible: boolean;
  title?: string;
  description?: string;
  onDismiss?: () => void;
  dismissText?: string;
  type?: DialogIconType;
};

/** A failure with one button. The caller hides it in `onDismiss`. */
export function ErrorModal({ visible, title, description, onDismiss, dismissText, type = 'errored' }: ErrorModalProps) {
  return (
    <MessageDialog
      visible={visible}
      title={title}
      iconType={type}
      heading={description}
      headingWeight={600}
      textSize={18}
      text={t('COMMON.TRY_AGAIN_LATER')}
      onDismiss={onDismiss}
      button={dismissText}
    />
  );
}
