import { useState } from 'react';

import { useOpening } from '@/core/query';
import { t } from '@/core/translations';
import { ErrorModal, openLink } from '@/design-system';
import { addressIn, useEmbedLinks } from '@/features/links';

import { ButtonOption } from './ButtonOption';

export function WomenChannelButton() {
  const { getWomenChannelLink } = useEmbedLinks();
  const [hasFailed, setHasFailed] = useState(false);
  const { open, isOpening } = useOpening(
    async () => {
      const answer = await getWomenChannelLink();
      const address = answer && addressIn(answer);
      if (!address) throw new Error('The channel has no address.');
      return () => openLink(address);
    },
    () => setHasFailed(true),
  );
  return (
    <>
      <ButtonOption
        title={t('HELP.THEIR_CHANNEL')}
        description={t('HELP.WOMEN_CHANNEL_TEXT')}
        icon="campaign-filled"
        endIcon="ben-export"
        loading={isOpening}
        onPress={open}
      />
      <ErrorModal
        visible={hasFailed}
        title={t('COMMON.ERROR_ACCESSING_LINK')}
        description={t('COMMON.UNABLE_ACCESS_LINK')}
        type="info-filled"
        onDismiss={() => setHasFailed(false)}
      />
    </>
  );
}
