import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, type ReactNode } from 'react';

import { MyHospitalizationScreensEnum as Screens } from '@/navigation/names';

import { stayService } from './MyHospitalizationServiceHttp';
import { usePatientData } from './usePatientData';

export const ActionTypeLoggingAccessEnum = {
  HOME: '1',
  CONCIERGE: '2',
  EXAMS: '3',
  DOCTOR_VISIT: '4',
  OPINIONS: '5',
  PRESCRIPTIONS: '6',
  PROCEDURES: '7',
  EXAMS_RESULTS: '8',
} as const;
export type ActionType = (typeof ActionTypeLoggingAccessEnum)[keyof typeof ActionTypeLoggingAccessEnum];

export const routeToLoggingAccess: Record<string, ActionType | undefined> = {
  [Screens.HOME]: ActionTypeLoggingAccessEnum.HOME,
  [Screens.PRESCRIPTION]: ActionTypeLoggingAccessEnum.PRESCRIPTIONS,
  [Screens.PROCEDURE]: ActionTypeLoggingAccessEnum.PROCEDURES,
  [Screens.OPINION]: ActionTypeLoggingAccessEnum.OPINIONS,
  [Screens.MEDICAL_VISITS]: ActionTypeLoggingAccessEnum.DOCTOR_VISIT,
  [Screens.REQUESTED_EXAMS]: ActionTypeLoggingAccessEnum.EXAMS,
  [Screens.RESULTS_RELEASED]: ActionTypeLoggingAccessEnum.EXAMS_RESULTS,
};

/** How long an action waits for the stay that it belongs to. */
const PATIENCE = 4000;

/** Tells the hospital what the member opens. Nobody waits for it, and nobody hears of its failure. */
export function useMyHospitalizationLoggingAccess() {
  const { patientData } = usePatientData();
  const reference = patientData?.serviceCode ? String(patientData.serviceCode) : undefined;
  const known = useRef<string>(undefined);
  const waiting = useRef<{ actionType: ActionType; until: number }[]>([]);

  const mutate = useCallback((actionType: ActionType) => {
    if (known.current) void stayService().postLoggingAccess({ accessReference: known.current, actionType });
    else waiting.current.push({ actionType, until: Date.now() + PATIENCE });
  }, []);

  useEffect(() => {
    known.current = reference;
    if (!reference) return;
    for (const { actionType, until } of waiting.current.splice(0)) if (Date.now() <= until) mutate(actionType);
  }, [reference, mutate]);

  return mutate;
}

interface LoggedScreenProps {
  route: string;
  log: (action: ActionType) => void;
  children: ReactNode;
}

/** A screen whose every visit is told. */
export function LoggedScreen({ route, log, children }: LoggedScreenProps) {
  const isFocused = useIsFocused();
  const action = routeToLoggingAccess[route];
  useEffect(() => {
    if (isFocused && action) log(action);
  }, [isFocused, action, log]);
  return children;
}
