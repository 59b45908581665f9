import { Button, MessageDialog, type IconName } from '@/design-system';

interface Props {
  visible: boolean;
  title: string;
  subTitle: string;
  description?: string;
  buttonText: string;
  buttonIcon?: IconName;
  onClose: () => void;
  /** What the button does, where it is more than closing. */
  onPress?: () => void;
}

/** Something in the booking went wrong: what, and the one way on. */
export function ErrorDialog({ subTitle, description, buttonText, buttonIcon, onClose, onPress, ...dialog }: Props) {
  return (
    <MessageDialog {...dialog} iconType="info-filled" heading={subTitle} text={description} onDismiss={onClose}>
      <Button mode="contained" icon={buttonIcon} onPress={onPress ?? onClose}>
        {buttonText}
      </Button>
    </MessageDialog>
  );
}
