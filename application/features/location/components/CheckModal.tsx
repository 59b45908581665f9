/*
 * Asks the member to confirm a state or city that differs from the phone's. It makes no comparison
 * and keeps no state: the owner decides when it is visible, supplies both names and acts on the
 * answer.
 */
import { t, Trans } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { QuestionDialog, Text } from '@/design-system';

/**
 * The constant and the type share one name, so `CheckModalEnum.city` works as a value and
 * `CheckModalEnum` as the type 'estado' | 'cidade'.
 */
export const CheckModalEnum = { state: 'estado', city: 'cidade' } as const;
export type CheckModalEnum = (typeof CheckModalEnum)[keyof typeof CheckModalEnum];

interface Props {
  visible: boolean;
  typeCheckModal: CheckModalEnum;
  nameLocationSelection: string;
  nameLocationGPS: string;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks once more when the choice is not where the phone is. */
export function CheckModal({ typeCheckModal, nameLocationSelection, nameLocationGPS, onConfirm, ...dialog }: Props) {
  // Picks the state or city wording throughout; anything but 'estado' gets the city texts.
  const isState = typeCheckModal === CheckModalEnum.state;
  return (
    <QuestionDialog
      visible={dialog.visible}
      onDismiss={dialog.onClose}
      title={t(isState ? 'COMMON.VERIFY_UF' : 'COMMON.VERIFY_CITY')}
      iconType="info-filled"
      heading={t(isState ? 'LOCATIONS.ELSEWHERE.STATE_TITLE' : 'LOCATIONS.ELSEWHERE.CITY_TITLE')}
      text={
        <>
          <Trans
            i18nKey={isState ? 'LOCATIONS.ELSEWHERE.STATE_TEXT' : 'LOCATIONS.ELSEWHERE.CITY_TEXT'}
            values={{ chosen: ConvertTitleCase(nameLocationSelection), current: ConvertTitleCase(nameLocationGPS) }}
            components={{ 1: <Text bold /> }}
          />
          {'\n'}
          <Text bold>{t('LOCATIONS.ELSEWHERE.QUESTION')}</Text>
        </>
      }
      cancelMode="text"
      confirmIcon="success"
      onConfirm={onConfirm}
    />
  );
}
