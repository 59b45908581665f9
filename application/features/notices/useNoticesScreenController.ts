import { useMutation } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';

import { isRefusal } from '@/core/http';
import { HttpStatusCode, returnCdPontoEntrada } from '@/core/vocabulary';
import { carried } from '@/navigation/carried';
import { goHome, goTo } from '@/navigation/moves';
import { holdPlace } from '@/navigation/place';
import { Navigators, StartScreens } from '@/navigation/names';

import { noticesService, type Notice } from './NoticesServiceHttp';
import { dropNotice } from './useNotices';

/** What travels in memory: `goTo(Screens.NOTICES, undefined, undefined, { notices })`. */
export interface NoticesCarried {
  notices?: Notice[];
}

const PAUSE = 1000;

const { ok, notFound, unprocessableEntity } = HttpStatusCode;
const unknown: number[] = [notFound, unprocessableEntity];

/**
 * Confirms notices. One whose answer was lost or odd may be confirmed by now, and one that tells of two providers stands in
 * the list twice: the back end then no longer knows it.
 */
function useConfirm() {
  const sent = useRef(new Set<Notice['cdComunicado']>());
  return async ({ cdComunicado }: Notice): Promise<void> => {
    const { statusCode } = await noticesService().confirmNotice({
      communitation: cdComunicado,
      entryPointCode: Number(returnCdPontoEntrada()),
    });
    const wasSent = sent.current.has(cdComunicado);
    if (!isRefusal({ statusCode })) sent.current.add(cdComunicado);
    if (statusCode !== ok && !(wasSent && unknown.includes(statusCode)))
      throw new Error('The notice was not confirmed.');
  };
}

export function useNoticesScreenController(params?: { carried?: string }) {
  const { notices = [] } = carried<NoticesCarried>(params) ?? {};
  const [position, setPosition] = useState(0);
  const [accepted, setAccepted] = useState(false);
  const [isCheckboxError, setIsCheckboxError] = useState(false);
  const [isPausing, setIsPausing] = useState(false);
  const notice = notices[position];

  useEffect(() => {
    // After a reload the notices are gone; the home knows whether there are any.
    if (!notice) goHome();
  }, [notice]);
  useEffect(() => {
    if (!isPausing) return;
    const timer = setTimeout(() => setIsPausing(false), PAUSE);
    return () => clearTimeout(timer);
  }, [isPausing]);

  const confirmation = useMutation({
    mutationFn: useConfirm(),
    onMutate: holdPlace,
    onSuccess: (_, confirmed, isHere) => {
      dropNotice(confirmed);
      setAccepted(false);
      if (position + 1 === notices.length) {
        // The home leads on to the services that the member may rate.
        if (isHere()) goTo(Navigators.START_NAVIGATOR, StartScreens.START, { fetchFiveStarsAgain: true });
        return;
      }
      setPosition(position + 1);
      setIsPausing(true);
    },
  });

  return {
    notice,
    current: position + 1,
    total: notices.length,
    accepted,
    isCheckboxError,
    isPausing,
    isConfirming: confirmation.isPending,
    hasFailed: confirmation.isError,
    handleAgreeStatement: () => {
      setIsCheckboxError(false);
      setAccepted(!accepted);
    },
    handleConfirmStatement: () => {
      if (accepted && notice) confirmation.mutate(notice);
      else setIsCheckboxError(true);
    },
    handleGoHome: () => {
      confirmation.reset();
      goTo(Navigators.START_NAVIGATOR, StartScreens.START, { ignoreNotices: true });
    },
  };
}
