import { SHOW_TELEHEALTH_VIDEO } from '@/core/brand';
import { t } from '@/core/translations';
import type { WarningAlertProps } from '@/design-system';
import { openTeleconsultationVideo } from '@/features/schedules';

/** What to bear in mind about a teleconsultation, with the video that shows how to get in. */
export function remoteNotice(): { moreInfo: string; warningButton?: WarningAlertProps['button'] } {
  const additionalText = SHOW_TELEHEALTH_VIDEO ? t('COMMON.STEP_BY_STEP_ACCESS_TELECONSULTATION_PORTAL') : '';
  return {
    moreInfo: t('COMMON.NOTIFICATION_ON_DAY_TELECONSULTATION', { additionalText }),
    warningButton: SHOW_TELEHEALTH_VIDEO
      ? { icon: 'video', label: t('COMMON.WATCH_VIDEO'), onPress: () => void openTeleconsultationVideo() }
      : undefined,
  };
}
