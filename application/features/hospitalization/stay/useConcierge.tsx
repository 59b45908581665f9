import { useState } from 'react';

import { list, object, optional, text } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { useOpening } from '@/core/query';
import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';
import { webAddress } from '@/features/links';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

import { stayService } from './MyHospitalizationServiceHttp';

const linkAnswer = object({ content: list(object({ url: optional(text) })) });

async function getLink(): Promise<string> {
  const { content } = readAnswer(await stayService().getConciergeLink(), linkAnswer, "concierge's page", []);
  // Without an address the page itself says that it cannot be loaded.
  return webAddress(content[0]?.url) ?? '';
}

/** The way to the page with the hospital's services for the stay, and the dialog for when it cannot be had. */
export function useConcierge() {
  const [hasFailed, setHasFailed] = useState(false);
  const { open, isOpening } = useOpening(
    async () => {
      const url = await getLink();
      return () => goTo(Screens.EMBED, undefined, { url, title: t('START.MY_HOSPITALIZATION') });
    },
    () => setHasFailed(true),
  );

  const dialog = (
    <ErrorRequestModal
      visible={hasFailed}
      onDismiss={() => setHasFailed(false)}
      onTryAgain={() => {
        setHasFailed(false);
        open();
      }}
    />
  );
  return { open, isOpening, dialog };
}

interface ErrorRequestModalProps {
  visible: boolean;
  onTryAgain: () => void;
  onDismiss: () => void;
}

function ErrorRequestModal({ visible, onTryAgain, onDismiss }: ErrorRequestModalProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info"
      icon="info-filled"
      heading={t('START.ERROR_FINISH_REQUEST')}
      textSize={18}
      text={t('START.AN_ERROR_OCCURRED_PATCH_REQUEST')}
      onDismiss={onDismiss}
    >
      <Button mode="contained" onPress={onTryAgain}>
        {t('START.TRY_AGAIN')}
      </Button>
    </MessageDialog>
  );
}
