import { useMutation } from '@tanstack/react-query';
import { createContext, useContext, useEffect, useRef, useState, type ReactNode, type RefObject } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { useAuth } from '@/core/session';
import type { BottomDrawerHandle } from '@/design-system';
import type { HomeDetailsRecord } from '@/features/home-data';
import type { ScheduleItem } from '@/features/schedules';

import { filterTodayTeleconsultations } from './filterTodayTeleconsultations';

export interface TeleHealthUrgency {
  teleUrgencyDrawerRef: RefObject<BottomDrawerHandle | null>;
  /** Today's teleconsultations, as `getHomeDetailsMutate` has found them last. */
  todayTeleconsultations: ScheduleItem[];
  handleOpenTeleUrgencyDrawer: () => void;
  isLoadingSchedules: boolean;
  /** Asks for the member's appointments anew. After a failure, which the member is told of, there is no record. */
  getHomeDetailsMutate: () => Promise<HomeDetailsRecord | undefined>;
}

const Context = createContext<TeleHealthUrgency | undefined>(undefined);

/** Holds today's teleconsultations, and the drawer that shows them over any screen. */
export function TeleHealthUrgencyProvider({ children }: { children?: ReactNode }) {
  const teleUrgencyDrawerRef = useRef<BottomDrawerHandle>(null);
  const { token, selectedBeneficiary } = useAuth();
  const member = token ? selectedBeneficiary?.cdUsuarioC : undefined;
  const { data, isPending, mutateAsync, reset } = useMutation({
    mutationKey: ['/v1/entry-flow/beneficiary/home'],
    mutationFn: async (askedFor: string | undefined) => {
      const { getHomeDetails } = await import('@/features/home-data');
      return { member: askedFor, record: await getHomeDetails() };
    },
  });
  // This provider outlives the member: their appointments must not.
  useEffect(() => reset, [member, reset]);
  const schedules = data?.member === member ? data?.record?.schedules : undefined;
  const todayTeleconsultations = filterTodayTeleconsultations(schedules ?? []);

  // The drawer's code comes when it is first opened.
  const [code, setCode] = useState<typeof import('./TelemedicineUrgencyDrawer')>();
  useEffect(() => {
    if (code) teleUrgencyDrawerRef.current?.open();
  }, [code]);
  const handleOpenTeleUrgencyDrawer = () => {
    if (code) teleUrgencyDrawerRef.current?.open();
    else import('./TelemedicineUrgencyDrawer').then(setCode, () => showUnexpectedError());
  };

  return (
    <Context.Provider
      value={{
        teleUrgencyDrawerRef,
        todayTeleconsultations,
        handleOpenTeleUrgencyDrawer,
        isLoadingSchedules: isPending,
        getHomeDetailsMutate: async () => (await mutateAsync(member)).record,
      }}
    >
      {children}
      {code && member && (
        <code.TelemedicineUrgencyDrawer modalizeRef={teleUrgencyDrawerRef} data={todayTeleconsultations} />
      )}
    </Context.Provider>
  );
}

export function useTeleHealthUrgency(): TeleHealthUrgency {
  const value = useContext(Context);
  if (!value) throw new Error('useTeleHealthUrgency deve ser usado dentro de um TeleHealthUrgencyProvider');
  return value;
}
