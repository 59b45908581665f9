/*
 * Holds the state that the screens of one place request share: the chosen place, the phone's
 * region, the permission and the progress of finding them. The provider builds it from the open
 * request, and screens read it through `useLocationContext`. `getInitialInfos` does not run by
 * itself; a screen has to call it, and `locationGPS` stays undefined until it has succeeded.
 */
import { createContext, useCallback, useContext, useMemo, useState, type ReactNode } from 'react';

import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { loadingStatesEnum, PlanTypes } from '@/core/vocabulary';
import { TypeLocationFlow } from '@/features/plans';

import { isOffered, readDeviceRegion, type LocationPlace } from './device/deviceRegion';
import { useLocationPermission } from './device/useLocationPermission';
import { useGeolocation } from './places/geolocation';
import { sourceOf } from './places/sources';
import { useLocationSelection } from './places/useLocationSelection';
import type { OpenRequest } from './request';

function useLocationState(request: OpenRequest) {
  const { typeLocationFlow: type, source, planRegistration } = request.getInitialState();
  const { selectedBeneficiary, planType } = useAuth();
  // The plan named in the request goes before that of the selected beneficiary.
  const lists = useLocationSelection(planRegistration ?? selectedBeneficiary?.nuRegistroPlano);
  const { validateLocationStatus } = useGeolocation();
  const { permission, requestPermission } = useLocationPermission();

  // The request gives only the first value. Later updates change what screens see, but `places`
  // below still follows the request's own `type`.
  const [typeLocationFlow, updatetypeLocationFlow] = useState(type);
  const [locationGPS, setLocationGPS] = useState<LocationPlace>();
  const [locationSelected, updateLocationSelected] = useState<LocationPlace>();
  // Taken as on until `getInitialInfos` has checked it.
  const [locationStatus, setLocationStatus] = useState(true);
  const [loading, setLoading] = useState<loadingStatesEnum>(loadingStatesEnum.STAND_BY);
  const [isAutomatic, setIsAutomatic] = useState(true);

  // `planType` counts only when the beneficiary has no `tipoPlanoC`.
  const isDental = (selectedBeneficiary?.tipoPlanoC ?? planType) === PlanTypes.ODONTO;
  // For Initial and Global the request's `source` is ignored and the plan decides: a Global
  // request with source 'exam' gets 'medicalGuide', or 'dental' on a dental plan. Other types use
  // their `source` and fall back to the same choice without one.
  const places = useMemo(() => {
    const isOwnRegion = type === TypeLocationFlow.Initial || type === TypeLocationFlow.Global;
    return sourceOf((!isOwnRegion && source) || (isDental ? 'dental' : 'medicalGuide'), lists);
  }, [type, source, isDental, lists]);

  /** Finds out in which region the phone is, if the member allows that. */
  const getInitialInfos = useCallback(async () => {
    setLoading(loadingStatesEnum.PENDING);
    const answer = await requestPermission();
    const isOn = await validateLocationStatus();
    setLocationStatus(isOn);
    if (isOn && answer === 'granted') {
      try {
        const region = await readDeviceRegion();
        // If the check itself fails, the region counts as not offered and is marked `invalid`.
        // Without a region the value stays undefined.
        setLocationGPS(region && { ...region, invalid: !(await isOffered(region, places).catch(() => false)) });
      } catch (error) {
        SendError(error);
      }
    }
    // DONE means the attempt is over, not that a region was found; a refused permission or a
    // failed reading ends here too.
    setLoading(loadingStatesEnum.DONE);
  }, [requestPermission, validateLocationStatus, places]);

  return {
    request,
    typeLocationFlow,
    updatetypeLocationFlow,
    locationGPS,
    locationSelected,
    updateLocationSelected,
    loading,
    locationStatus,
    permission,
    automaticLocationSelect: isAutomatic && permission === 'granted',
    // Switches only the member's wish. `automaticLocationSelect` also needs the permission, so it
    // can stay false after switching on.
    handleAutomaticLocationSelect: () => setIsAutomatic((isOn) => !isOn),
    getInitialInfos,
  };
}

/**
 * The null default lets `useLocationContext` tell that no provider is above it and throw.
 */
const Context = createContext<ReturnType<typeof useLocationState> | null>(null);

/** Lives as long as one request for a place. */
export function LocationContextProvider({ request, children }: { request: OpenRequest; children: ReactNode }) {
  return <Context value={useLocationState(request)}>{children}</Context>;
}

export function useLocationContext() {
  const value = useContext(Context);
  if (!value) throw new Error('useLocationFlow must be used within an LocationProvider');
  return value;
}
