import type { ReactNode } from 'react';

import { Images } from '@/assets/images';
import { t, type TextKey } from '@/core/translations';
import { Button, CrvDivider, ListEmptyState, Picture } from '@/design-system';

import { CallButton } from '../../components/CallButton';
import { ChatButton } from '../../components/ChatButton';
import { PlaceChange } from '../../components/PlaceChange';
import { RequestOffer } from '../../components/RequestOffer';
import { useSteps } from '../../flow';

/** Why there are no neighbourhoods. If several reasons apply, the first one is shown. */
export type Reason =
  /** There are no free appointments, but the member can ask to be called. */
  | 'request'
  /** The specialty can't be booked in the app, but by other channels. */
  | 'closed'
  /** The specialty is only offered as a teleconsultation. */
  | 'remote'
  | 'search'
  | 'none';

const words: Record<Reason, { title?: TextKey; text: TextKey }> = {
  request: { text: 'SCHEDULE.UNITS_EMPTY_STATE_MODAL.PACMAN_DESCRIPTION' },
  closed: {
    title: 'SCHEDULE.UNITS_EMPTY_STATE_MODAL.CLOSED_SPECIALTY_TITLE',
    text: 'SCHEDULE.UNITS_EMPTY_STATE_MODAL.CLOSED_SPECIALTY_DESCRIPTION',
  },
  remote: { text: 'SCHEDULE.HAVE_NOT_FOUND_NEIGHBORHOOD' },
  search: { text: 'SCHEDULE.CONSULT_MEDICAL_GUIDE_PROVIDERS_TEXT_MAX_RADIUS' },
  none: { text: 'SCHEDULE.EMPTY_NEIGHBORHOOD_DESCRIPTION' },
};

/** Stands in place of an empty list, and says why it is empty and what the member can do. */
export function NoNeighborhoods({ reason, hasRequest }: { reason: Reason; hasRequest: boolean }) {
  const { next } = useSteps();
  const ways: Record<Reason, ReactNode> = {
    request: (
      <>
        <RequestOffer hasRequest={hasRequest} />
        <CrvDivider />
        <ChatButton />
        <CallButton />
      </>
    ),
    closed: (
      <>
        <ChatButton mode="contained" />
        <CallButton />
      </>
    ),
    remote: (
      <>
        <Button mode="contained" onPress={() => next('units')}>
          {t('SCHEDULE.GO_TO_PROVIDER')}
        </Button>
        <CrvDivider />
        <PlaceChange mode="outlined" />
        <ChatButton />
      </>
    ),
    search: <ChatButton mode="contained" />,
    none: (
      <>
        <PlaceChange />
        <ChatButton />
      </>
    ),
  };
  const { title = 'COMMON.RESULTS_NOT_FOUND', text } = words[reason];
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>{t(title)}</ListEmptyState.Title>
      <ListEmptyState.Text>{t(text)}</ListEmptyState.Text>
      <ListEmptyState.Actions>{ways[reason]}</ListEmptyState.Actions>
      {reason === 'request' || reason === 'closed' ? (
        <Picture image={Images.viriZuvozudazUdoveRaduz} alt="" style={{ alignSelf: 'center' }} />
      ) : (
        <ListEmptyState.Image />
      )}
    </ListEmptyState.Container>
  );
}
