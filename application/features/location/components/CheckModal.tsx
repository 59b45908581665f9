import { t, Trans } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { MessageDialog, Modal, Text } from '@/design-system';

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
  const isState = typeCheckModal === CheckModalEnum.state;
  return (
    <MessageDialog
      visible={dialog.visible}
      onDismiss={dialog.onClose}
      title={t(isState ? 'COMMON.VERIFY_UF' : 'COMMON.VERIFY_CITY')}
      iconType="info-filled"
      heading={t(isState ? 'LOCATIONS.ELSEWHERE.STATE_TITLE' : 'LOCATIONS.ELSEWHERE.CITY_TITLE')}
      textSize={16}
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
    >
      <Modal.FooterActionsRow>
        <Modal.FooterActionButton mode="text" onPress={dialog.onClose}>
          {t('COMMON.CANCEL')}
        </Modal.FooterActionButton>
        <Modal.FooterActionButton mode="contained" icon="success" onPress={onConfirm}>
          {t('COMMON.CONFIRM')}
        </Modal.FooterActionButton>
      </Modal.FooterActionsRow>
    </MessageDialog>
  );
}
