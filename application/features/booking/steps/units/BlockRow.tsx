import { memo } from 'react';
import { View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { capitalize, formatLength } from '@/core/utils';
import { Alert, Button, CrvDivider, ListEmptyState, Loaded, Text, type LoadedProps } from '@/design-system';

import { CallButton } from '../../components/CallButton';
import { ChatButton } from '../../components/ChatButton';
import { PlaceChange } from '../../components/PlaceChange';
import type { Block } from './blocks';
import { PressableUnitCard, RemoteCard, UnitCard, type UnitPresses } from './UnitCard';
import { UnitsEmpty, type Reason } from './UnitsEmpty';

export interface BlockPresses extends UnitPresses {
  goRemote: () => void;
  filter: () => void;
  changePlace: () => void;
}

interface Props {
  block: Block;
  /** The distance of this search, in kilometres. */
  distance: number;
  filterLabel: string;
  /** Whether the card of a unit is a button. */
  hasPressableUnits: boolean;
  emptyReason: Reason;
  hasRequest: boolean;
  /** The requests for the units of the group and of partners. If one has failed, its row offers another try. */
  units: LoadedProps<unknown>['query'];
  partners: LoadedProps<unknown>['query'];
  on: BlockPresses;
}

export const BlockRow = memo(function BlockRow({ block, distance, on, ...more }: Props) {
  const values = { selectedRadius: distance };
  switch (block.is) {
    case 'own':
    case 'partner':
      return more.hasPressableUnits ? (
        <PressableUnitCard unit={block.unit} {...on} />
      ) : (
        <UnitCard unit={block.unit} {...on} />
      );
    case 'remote':
      return <RemoteCard onPress={on.goRemote} />;
    case 'title':
      return <Title>{capitalize(t(block.text))}</Title>;
    case 'notice':
      return <Alert type="info" textSize={14} removeMarginTop text={t(block.text, values)} />;
    case 'count':
      return (
        <Title>
          {t(block.isSingular ? 'SCHEDULE.RADIUS_SEARCH_TITLE' : 'SCHEDULE.RADIUS_SEARCH_TITLE_PLURAL', {
            ...values,
            providersByRadiusLength: formatLength(block.count),
          })}
        </Title>
      );
    case 'called':
      return (
        <>
          <Title>{t('SCHEDULE.ACCREDITED_COUNT', { count: formatLength(block.count) })}</Title>
          <Alert type="info" bold text={t('SCHEDULE.SCHEDULE_BY_PHONE_CALL')}>
            <Text size={14}>{t('SCHEDULE.SERVICE_CENTERS_AVAILABLE')}</Text>
          </Alert>
        </>
      );
    case 'noneWithin':
      return (
        <>
          <Text size={16} weight={600}>
            <Trans
              i18nKey="SCHEDULE.INFO.NOT_UNITS_FOUND_IN_RADIUS"
              values={values}
              components={{ 1: <Text weight={600} /> }}
            />
          </Text>
          <Alert type="info" bold text={t('SCHEDULE.ALERTS.NOT_UNITS_FOUND_IN_RADIUS.TITLE')}>
            <Text size={14}>{t('SCHEDULE.ALERTS.NOT_UNITS_FOUND_IN_RADIUS.DESCRIPTION')}</Text>
          </Alert>
        </>
      );
    case 'filter':
      return (
        <Button mode="outlined" onPress={on.filter}>
          {more.filterLabel}
        </Button>
      );
    case 'changePlace':
      return (
        <View>
          <PlaceChange mode="outlined" onPress={on.changePlace} />
        </View>
      );
    case 'divider':
      return <CrvDivider />;
    case 'closed':
      return (
        <CalledOnly
          title={t('SCHEDULE.UNITS_EMPTY_STATE_MODAL.CLOSED_SPECIALTY_TITLE')}
          text={t('SCHEDULE.UNITS_EMPTY_STATE_MODAL.CLOSED_SPECIALTY_DESCRIPTION')}
        />
      );
    case 'noVisits':
      return (
        <CalledOnly
          title={t('SCHEDULE.OWN_PROVIDER_EMPTY.NOT_FOUND')}
          text={t('SCHEDULE.OWN_PROVIDER_EMPTY.THERE_ARE_NO_VACANCIES')}
        />
      );
    case 'ownMissing':
      return (
        <View style={{ gap: 16 }}>
          <Loaded
            query={more.units}
            failure={{
              noMarginTop: true,
              title: t('SCHEDULE.DESCRIPTION_ERROR_PROVIDER'),
              subtitle: t('SCHEDULE.TITLE_ERROR_PROVIDER'),
              buttonText: t('SCHEDULE.TRY_AGAIN'),
            }}
          >
            {() => null}
          </Loaded>
          <ChatButton />
        </View>
      );
    case 'partnersMissing':
      return <Loaded query={more.partners}>{() => null}</Loaded>;
    case 'empty':
      return <UnitsEmpty reason={more.emptyReason} hasRequest={more.hasRequest} onFilter={on.filter} />;
  }
});

function Title({ children }: { children: string }) {
  return (
    <Text role="heading" aria-level={2} size={16} weight={600} color="GRAY_DARK">
      {children}
    </Text>
  );
}

/** Tells the member that no visits can be booked here, and whom they can call or write to. */
function CalledOnly({ title, text }: { title: string; text: string }) {
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>{title}</ListEmptyState.Title>
      <ListEmptyState.Text>{text}</ListEmptyState.Text>
      <ListEmptyState.Actions>
        <ChatButton mode="contained" />
        <CallButton />
      </ListEmptyState.Actions>
    </ListEmptyState.Container>
  );
}
