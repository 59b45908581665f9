import { useState } from 'react';

import { logEvent } from '@/core/platform/analytics';
import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { loadingStatesEnum } from '@/core/vocabulary';
import { useUserCard } from '@/features/member-card';

/** Tells the analytics service whether a member likes the app, under the code of the member's card. */
export function useFirebaseAnalytics() {
  const { selectedBeneficiary } = useAuth();
  const { getInfosBeneficiariesUserCard } = useUserCard();
  const [loading, setLoading] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);

  const follow = async (work: () => Promise<void>) => {
    setLoading(loadingStatesEnum.PENDING);
    try {
      await work();
      setLoading(loadingStatesEnum.DONE);
    } catch (error) {
      SendError(error);
      setLoading(loadingStatesEnum.ERROR);
    }
  };

  return {
    loading,
    reset: () => setLoading(loadingStatesEnum.STAND_BY),

    sendAppRating: (isNotLiking: boolean, comentario: string) =>
      follow(async () => {
        const cards = await getInfosBeneficiariesUserCard();
        const card = cards.find(({ nmUsuarioC }) => nmUsuarioC === selectedBeneficiary?.nmUsuarioC);
        if (!card?.cdUsuarioC) throw new Error('The member has no card to rate with.');
        await logEvent('gostando_app_report', {
          // The name says the opposite; whoever reads the event counts on it.
          gostando_crv: String(isNotLiking),
          comentario,
          beneficiario: String(card.cdUsuarioC),
        });
      }),

    sendErrorReport: (beneficiario: string, error: string) =>
      follow(async () => {
        if (!beneficiario) throw new Error('Nobody to report for.');
        await logEvent('reportar_erro_click_report', { beneficiario, error });
      }),
  };
}
