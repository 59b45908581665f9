import { t } from '@/core/translations';
import { Button, MessageDialog, type ButtonProps } from '@/design-system';

export interface ButtonRecord {
  title: string;
  onPress: () => void;
  mode?: ButtonProps['mode'];
}

interface Props {
  visible: boolean;
  headerTitle: string;
  title: string;
  /** In place of the usual hint at the provider guide. */
  description?: string;
  isDental: boolean;
  primaryButton?: ButtonRecord;
  secondaryButton?: ButtonRecord;
  onClose: () => void;
}

/** Help for members whose state or city is missing. */
export function NotFoundLocationModal({ description, isDental, primaryButton, secondaryButton, ...dialog }: Props) {
  const guide = isDental
    ? 'SCHEDULE.CONSULT_ODONTO_GUIDE_EMPTY_STATE_MESSAGE'
    : 'SCHEDULE.CONSULT_MEDICAL_GUIDE_EMPTY_STATE_MESSAGE';
  return (
    <MessageDialog
      visible={dialog.visible}
      onDismiss={dialog.onClose}
      title={description ? t('COMMON.WARNING') : dialog.headerTitle}
      iconType="confirm"
      heading={dialog.title}
      text={description ?? t(guide)}
    >
      {secondaryButton && (
        <Button mode="contained" onPress={secondaryButton.onPress}>
          {secondaryButton.title}
        </Button>
      )}
      {primaryButton && (
        <Button mode={primaryButton.mode ?? 'outlined'} onPress={primaryButton.onPress}>
          {primaryButton.title}
        </Button>
      )}
    </MessageDialog>
  );
}
