import { onReturn } from '@/core/platform/foreground';
import { openAppSettings } from '@/core/platform/location';
import { SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { holdPlace } from '@/navigation/place';

let stopWaiting = () => {};

/**
 * For the web page on which members would see a doctor: says why it doesn't open, and leads to the phone's settings. Whoever
 * comes back from there is asked nothing more: `enter` tries again.
 */
export function withoutCamera(enter: () => void) {
  const allowCamera = () => {
    const isHere = holdPlace();
    stopWaiting();
    stopWaiting = onReturn(() => {
      stopWaiting();
      if (isHere()) enter();
    });
    void openAppSettings().catch(SendError);
  };
  return {
    reason: t('MY_SCHEDULE.CAMERA_REQUIRED'),
    remedy: { label: t('MY_SCHEDULE.OPEN_SETTINGS'), onPress: allowCamera },
  };
}
