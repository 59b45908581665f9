import { useEffect, useState } from 'react';

import { t } from '@/core/translations';
import { QuestionDialog } from '@/design-system';

import { connectLosingQuestion } from './moves';

/** Stands before a move that would close something half-done, such as a request with its files under the present screen. */
export function LosingQuestion() {
  const [goOn, setGoOn] = useState<() => void>();
  useEffect(() => connectLosingQuestion((move) => setGoOn(() => move)), []);
  const close = () => setGoOn(undefined);
  return (
    <QuestionDialog
      visible={goOn !== undefined}
      title={t('COMMON.CONFIRM_ACTION')}
      iconType="confirm"
      heading={t('LOSING_QUESTION.TITLE')}
      text={t('LOSING_QUESTION.TEXT')}
      onDismiss={close}
      onConfirm={() => {
        close();
        goOn?.();
      }}
    />
  );
}
