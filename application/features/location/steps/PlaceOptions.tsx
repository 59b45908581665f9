import { useQuery } from '@tanstack/react-query';
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { featureQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { LoadingModalV2, PageLoading, Text, useToast, type BottomDrawerHandle } from '@/design-system';

import type { NearbyAnswer } from '../places/geolocation';
import { PlaceOption } from './PlaceOption';
import { ServiceOutModal } from './ServiceOutModal';
import { usePhonePlace, type NoPlace, type PhonePlace } from './usePhonePlace';
import { WalkThroughActiveLocation } from './WalkThroughActiveLocation';

interface Props {
  /** The toggle that offers the phone's position; without one the member chooses by hand. */
  toggle?: string;
  /** Finds the phone, and says whether there is anything near it; without it every position will do. */
  locate?: () => Promise<NearbyAnswer>;
  onNear: (place: PhonePlace) => void;
  onManual: (isNothingNear: boolean) => void;
  /** Told of each press on "near me". */
  onPressNear?: () => void;
  /** Opens the choice by hand where the phone gives no position, instead of saying so and staying. */
  goesOnWithoutPosition?: boolean;
  /** Says nothing of a position that lies in no city. */
  isQuietWithoutCity?: boolean;
  /** Further ways to a place. */
  children?: ReactNode;
}

/** Where the member wants to be seen: near the phone, or at a place chosen by hand. Frame and next step are the caller's. */
export function PlaceOptions({ toggle, locate, onNear, onManual, onPressNear, children, ...rules }: Props) {
  const { data: hasNear = false, isLoading } = useQuery({
    ...featureQuery(toggle ?? ''),
    enabled: toggle !== undefined,
    refetchOnMount: 'always',
  });
  const { search, isSearching, isBlocked } = usePhonePlace(locate);
  const { createToast } = useToast();
  const walkthrough = useRef<BottomDrawerHandle>(null);
  const [isOut, setIsOut] = useState(false);
  const [isTold, setIsTold] = useState(false);

  const fail = () => {
    setIsOut(true);
    setIsTold(true);
  };
  const goOnByHand = () => {
    setIsOut(true);
    onManual(true);
  };
  const ends: Record<NoPlace, () => void> = {
    blocked: () => walkthrough.current?.open(),
    refused: () => {
      createToast({ title: t('SCHEDULE.LOCATION_NOT_AVAILABLE') });
      if (rules.goesOnWithoutPosition) goOnByHand();
    },
    nothingNear: () => onManual(true),
    noPosition: rules.goesOnWithoutPosition ? goOnByHand : fail,
    noCity: rules.isQuietWithoutCity ? () => undefined : fail,
    failed: fail,
  };
  const lookAround = async () => {
    onPressNear?.();
    const found = await search();
    if (typeof found === 'string') ends[found]();
    else if (found) onNear(found);
  };

  if (isLoading) return <PageLoading />;
  return (
    <View style={styles.options}>
      <Text weight={600}>{t('SCHEDULE.LOCATION_SELECT.SELECT_OPTION')}</Text>
      {hasNear && (
        <PlaceOption
          icon={isBlocked ? 'location-blocked' : 'location-default'}
          isIconGrey={isBlocked}
          isDisabled={isOut}
          onPress={() => void lookAround()}
        >
          {t('SCHEDULE.LOCATION_SELECT.NEAR_ME')}
        </PlaceOption>
      )}
      <PlaceOption icon="my-location-filled" onPress={() => onManual(false)}>
        {t('SCHEDULE.LOCATION_SELECT.MANUAL')}
      </PlaceOption>
      {children}
      <LoadingModalV2 visible={isSearching} text={t('SCHEDULE.LOCATION_SELECT.SEARCHING_YOUR_LOCATION')} />
      <WalkThroughActiveLocation modalRef={walkthrough} onSelectManualLocation={() => onManual(false)} />
      <ServiceOutModal visible={isTold} onClose={() => setIsTold(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ options: { padding: 16, gap: 8 } });
