import { Platform } from 'react-native';

import { openAppSettings } from '@/core/platform/location';
import { SendError } from '@/core/reporting';
import { t, Trans } from '@/core/translations';
import { Button, MessageDialog, Text } from '@/design-system';

interface Props {
  visible: boolean;
  onDismiss: () => void;
  onSelectManually?: () => void;
}

/** Without access to the location: change that in the settings, or choose by hand. */
export function InfoLocationModal({ visible, onDismiss, onSelectManually }: Props) {
  const isIos = Platform.OS === 'ios';
  const openSettings = () => {
    // On iOS the dialog is still there when the member comes back from the settings, on Android it is closed before.
    if (!isIos) onDismiss();
    openAppSettings().catch(SendError);
  };
  const selectManually = () => {
    onSelectManually?.();
    onDismiss();
  };
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="subscription-digital-boleto"
      icon="location-on-filled"
      heading={t('LOCATIONS.MODAL_NO_PERMISSION.TITLE')}
      headingWeight={600}
      text={
        <>
          <Trans
            i18nKey={
              isIos ? 'LOCATIONS.MODAL_NO_PERMISSION.SUBTITLE_IOS' : 'LOCATIONS.MODAL_NO_PERMISSION.SUBTITLE_ANDROID'
            }
            components={{ 1: <Text weight={700} /> }}
          />
          {`\n\n${t('LOCATIONS.MODAL_NO_PERMISSION.DESCRIPTION')}`}
        </>
      }
      onDismiss={onDismiss}
    >
      <Button mode="contained" onPress={openSettings}>
        {t(isIos ? 'LOCATIONS.MODAL_NO_PERMISSION.GO_TO_SETTINGS' : 'LOCATIONS.MODAL_NO_PERMISSION.GO_TO_CONFIG')}
      </Button>
      <Button mode="outlined" onPress={selectManually}>
        {t('LOCATIONS.MODAL_NO_PERMISSION.MANUALLY_SELECT')}
      </Button>
    </MessageDialog>
  );
}
