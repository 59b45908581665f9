import { t } from '@/core/translations';

import { ButtonBox, Feedback } from '../feedback/Feedback';
import { Button } from '../foundation/Button';

export interface ErrorStateProps {
  title: string;
  /** Tries again. */
  handleAction?: () => void;
}

/** A list that could not be loaded. */
export function ErrorState({ title, handleAction }: ErrorStateProps) {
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
