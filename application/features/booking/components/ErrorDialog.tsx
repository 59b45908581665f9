import { Button, MessageDialog, type IconName } from '@/design-system';

interface Props {
  visible: boolean;
  title: string;
  subTitle: string;
  description?: string;
  buttonText: string;
  buttonIcon?: IconName;
  onClose: () => void;
  /** What the button does. Without it, the button closes the dialog. */
  onPress?: () => void;
}

/** Says what went wrong in the booking, with a single button that leads on. */
export function ErrorDialog({ subTitle, description, buttonText, buttonIcon, onClose, onPress, ...dialog }: Props) {
  return (
    <MessageDialog {...dialog} iconType="info-filled" heading={subTitle} text={description} onDismiss={onClose}>
      <Button mode="contained" icon={buttonIcon} onPress={onPress ?? onClose}>
        {buttonText}
      </Button>
    </MessageDialog>
  );
}
