/*
 * Tells the member that a list failed to load and, if the screen can try again, offers a button
 * for it.
 */
import { t } from '@/core/translations';
import { Button, ButtonBox, Feedback } from '@/design-system';

interface Props {
  title: string;
  /** Tries again. */
  handleAction?: () => void;
}

/** A list that could not be loaded. */
export function ErrorState({ title, handleAction }: Props) {
  // Without `handleAction` the button is left out and only the message stays.
  return (
    <Feedback iconType="errored" title={title} subtitle={t('COMMON.PLEASE_TRY_AGAIN')}>
      {handleAction && (
        <ButtonBox>
          <Button mode="outlined" icon="reload" onPress={handleAction}>
            {t('COMMON.RELOAD')}
          </Button>
        </ButtonBox>
      )}
    </Feedback>
  );
}
