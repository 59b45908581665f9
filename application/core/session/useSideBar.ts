import { useCallback, useState } from 'react';

import { getRealm } from '@/core/database';
import { showExpiredToken, showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { HomeScreenService } from '@/core/services';
import { HttpStatusCode, type SideBarResponse } from '@/core/vocabulary';

import { useAuth } from './AuthContext';
import { useCanceledContract, useIsWithoutRights } from './contract';
import { outside } from './outside';
import { storeSideBar } from './sideBar';
import { person } from './turns';

/** The chosen beneficiary's side bar, and the services menu that follows from it. */
export function useSideBar() {
  const { selectedPlanTypeId } = useAuth();
  const { isCancelled } = useCanceledContract();
  const { isWithoutRight } = useIsWithoutRights();
  const menu = outside.useServicesMenu(selectedPlanTypeId, isCancelled || isWithoutRight === true);
  const [data, setData] = useState<SideBarResponse>();
  const [error, setError] = useState<unknown>();
  const [isSidebarLoading, setIsSidebarLoading] = useState(false);

  const guard = useCallback(async (work: () => Promise<void>) => {
    try {
      await work();
    } catch (failure) {
      SendError(failure);
      setError(failure);
    }
  }, []);

  const saveMenuType = useCallback((answer: SideBarResponse) => guard(() => storeSideBar(answer)), [guard]);

  const getSideBar = useCallback(async (): Promise<void> => {
    const isSamePerson = person.hold();
    setIsSidebarLoading(true);
    await guard(async () => {
      const hasBiometrics = (await getRealm()).first('FingerPrint')?.FingerPrint === true;
      const { statusCode, body } = await new HomeScreenService().GetSideBar();
      if (!isSamePerson()) return;
      if (statusCode === HttpStatusCode.ok || statusCode === HttpStatusCode.noContent) {
        if (!body) throw new Error('The side bar came without its content.');
        await storeSideBar(body);
        setData(body);
      } else if (statusCode !== HttpStatusCode.unauthorized) showUnexpectedError();
      else if (!hasBiometrics) showExpiredToken();
    });
    setIsSidebarLoading(false);
  }, [guard]);

  return { ...menu, getSideBar, saveMenuType, isSidebarLoading, data, error };
}
