import { useState } from 'react';

import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { ErrorModal, openLink } from '@/design-system';
import { addressIn, useEmbedLinks } from '@/features/links';
import { holdPress } from '@/navigation/place';

import { ButtonOption } from './ButtonOption';

export function WomenChannelButton() {
  const { getWomenChannelLink, requestState } = useEmbedLinks();
  const [hasFailed, setHasFailed] = useState(false);
  const open = async () => {
    const isHere = holdPress();
    const answer = await getWomenChannelLink();
    const address = answer && addressIn(answer);
    // Whoever has gone on may not be alone any more.
    if (!isHere()) return;
    if (address) await openLink(address);
    else setHasFailed(true);
  };
  return (
    <>
      <ButtonOption
        title={t('HELP.THEIR_CHANNEL')}
        description={t('HELP.WOMEN_CHANNEL_TEXT')}
        icon="campaign-filled"
        endIcon="ben-export"
        loading={requestState === loadingStatesEnum.PENDING}
        onPress={() => void open()}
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
