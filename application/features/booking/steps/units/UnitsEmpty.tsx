import { Images } from '@/assets/images';
import { t, type TextKey } from '@/core/translations';
import { Button, CrvDivider, ListEmptyState, Picture } from '@/design-system';
import { openGuide } from '@/features/procedure-search';
import { Navigators } from '@/navigation/names';

import { CallButton } from '../../components/CallButton';
import { ChatButton } from '../../components/ChatButton';
import { PlaceChange } from '../../components/PlaceChange';
import { RequestOffer } from '../../components/RequestOffer';
import { useBooking } from '../../flow';

/** Why there is no unit. */
export type Reason = 'closed' | 'request' | 'farthest' | 'none';

const texts: Record<Reason, [ofSpecialty: TextKey, others: TextKey]> = {
  closed: [
    'SCHEDULE.UNITS_EMPTY_STATE_MODAL.CLOSED_SPECIALTY_DESCRIPTION',
    'SCHEDULE.UNITS_EMPTY_STATE_MODAL.CLOSED_SPECIALTY_DESCRIPTION',
  ],
  request: [
    'SCHEDULE.UNITS_EMPTY_STATE_MODAL.PACMAN_DESCRIPTION',
    'SCHEDULE.UNITS_EMPTY_STATE_MODAL.PACMAN_DESCRIPTION_WITHOUT_SPECIALTY',
  ],
  farthest: ['SCHEDULE.MAX_RADIUS_EMPTY_DESCRIPTION', 'SCHEDULE.MAX_RADIUS_EMPTY_DESCRIPTION_WITHOUT_SPECIALTY'],
  none: [
    'SCHEDULE.UNITS_EMPTY_STATE_MODAL.DEFAULT_DESCRIPTION',
    'SCHEDULE.UNITS_EMPTY_STATE_MODAL.DEFAULT_DESCRIPTION_WITHOUT_SPECIALTY',
  ],
};

interface Props {
  reason: Reason;
  /** Whether the member is already waiting to be called. */
  hasRequest: boolean;
  onFilter: () => void;
}

/** Stands in place of the units, and tells the member what they can do. */
export function UnitsEmpty({ reason, hasRequest, onFilter }: Props) {
  const kind = useBooking(({ schedulingType }) => schedulingType);
  const [isDental, isExam, isRemote] = [kind === 'ODONTO', kind === 'EXAM', kind === 'TELECONSULTATION'];
  const isClosed = reason === 'closed';
  const canWiden = !isClosed && !isDental && !isRemote && (isExam || reason === 'none');
  const canMove = isDental || (reason === 'farthest' && !isRemote && !isExam);
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>
        {t(isClosed ? 'SCHEDULE.UNITS_EMPTY_STATE_MODAL.CLOSED_SPECIALTY_TITLE' : 'COMMON.RESULTS_NOT_FOUND')}
      </ListEmptyState.Title>
      <ListEmptyState.Text>{t(texts[reason][isDental || isExam ? 1 : 0])}</ListEmptyState.Text>
      <ListEmptyState.Actions>
        {reason === 'request' && <RequestOffer hasRequest={hasRequest} />}
        {canWiden && (
          <Button mode="contained" onPress={onFilter}>
            {t('SCHEDULE.SEARCH_NEXT_RIRUDIVIR')}
          </Button>
        )}
        {isRemote && (
          <Button mode="contained" onPress={() => openGuide(Navigators.MEDICAL_GUIDE_NAVIGATOR)}>
            {t('SCHEDULE.CONSULT_MEDICAL_GUIDE_TITLE')}
          </Button>
        )}
        {canMove && <PlaceChange />}
        {!isClosed && <CrvDivider />}
        <ChatButton mode={isClosed ? 'contained' : 'outlined'} />
        <CallButton />
      </ListEmptyState.Actions>
      <Picture image={Images.viriZuvozudazUdoveRaduz} alt="" style={{ alignSelf: 'center' }} />
    </ListEmptyState.Container>
  );
}
