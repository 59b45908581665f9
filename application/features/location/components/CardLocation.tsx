import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LocationPermission } from '@/core/platform/location';
import { t } from '@/core/translations';
import { Button, CardType, CustomCard, Text } from '@/design-system';

import { LocationModal } from './LocationModal';
import { PlaceNames } from './PlaceNames';

interface Props {
  locationData?: { cityParam?: string; stateParam?: string };
  /** Lets the member change the place. */
  handleLocationAction: () => void;
  /** Lets the member choose a place if there is none yet. Without it, `handleLocationAction` does. */
  goToStateSelection?: () => void;
  permissions?: LocationPermission;
  /** Asks for the permission once more. */
  getLocation?: () => void;
  selected?: boolean;
}

/** The place for which a booking, a search or a request is made. */
export function CardLocation({ permissions = 'granted', selected = false, ...props }: Props) {
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const { cityParam, stateParam } = props.locationData ?? {};
  const isKnown = cityParam && stateParam;

  const choose = isKnown ? props.handleLocationAction : (props.goToStateSelection ?? props.handleLocationAction);
  const allow = () => (permissions === 'denied' ? props.getLocation?.() : setIsHelpOpen(true));
  const isAllowed = permissions === 'granted';
  const press = isAllowed ? choose : allow;
  const action = isKnown ? 'COMMON.CHANGE_LOCATION' : 'COMMON.SELECT_LOCAL';
  return (
    <View style={styles.group}>
      <Text weight={600}>{t('LOCATIONS.CARD_LOCATION_TITLE')}</Text>
      {/* Screen readers and the keyboard reach the button; the card around it is a larger place to touch. */}
      <CustomCard
        type={!isAllowed && selected ? CardType.secondary : CardType.primary}
        role={undefined}
        accessible={false}
        tabIndex={-1}
        onPress={press}
      >
        {!isAllowed ? (
          <Text>{t('LOCATIONS.ACTIVE_LOCATION_AUTOMATICALLY_CITY')}</Text>
        ) : isKnown ? (
          <PlaceNames city={cityParam} state={stateParam} />
        ) : (
          <Text color="GRAY_TEXT">{t('COMMON.LOCATION_NOT_SELECTED')}</Text>
        )}
        <Button
          compact
          edge="right"
          icon={isAllowed ? undefined : 'my-location-filled'}
          onPress={press}
          style={styles.action}
        >
          {t(isAllowed ? action : 'COMMON.ACTIVE_LOCATION')}
        </Button>
      </CustomCard>
      <LocationModal activeModal={isHelpOpen} dismissModal={() => setIsHelpOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: 8 },
  action: { alignSelf: 'flex-end', marginBottom: -8 },
});
