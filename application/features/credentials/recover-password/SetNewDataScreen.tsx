import type { ReactNode } from 'react';

import { t } from '@/core/translations';
import { goBack, goTo } from '@/navigation/moves';

import { ContactsStep } from '../kit/ContactsStep';
import { useKeep } from '../kit/Flow';
import { ScreenTopInfos } from '../kit/ScreenTopInfos';
import { goToLogin } from '../moves';

interface SetNewDataScreenProps {
  title: string;
  notice?: ReactNode;
  next: string;
}

export function SetNewDataScreen({ title, notice, next }: SetNewDataScreenProps) {
  const keep = useKeep();
  return (
    <ContactsStep
      title={title}
      onBack={goBack}
      onClose={goToLogin}
      label={t('COMMON.RECOVER_PASSWORD')}
      intro={
        <>
          <ScreenTopInfos
            dialogIcon="lock-circle-filled"
            title="COMMON.RECOVER_PASSWORD"
            description="SET_NEW_DATA.ENTER_REGISTRATION_DETAILS"
          />
          {notice}
        </>
      }
      onSubmit={(contacts) => {
        keep({ contacts });
        goTo(next);
      }}
    />
  );
}
