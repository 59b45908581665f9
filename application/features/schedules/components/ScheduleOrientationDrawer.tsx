import type { Ref } from 'react';
import { View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { SchedulingType } from '@/core/vocabulary';
import { BottomDrawer, Button, FeedbackRequestError, Loading, Text, type BottomDrawerHandle } from '@/design-system';

export interface ScheduleOrientationDrawerProps {
  modalRef: Ref<BottomDrawerHandle>;
  /** Called by its buttons; the caller closes it. */
  onClose: () => void;
  /** The exam's name, or what the guidance is about. */
  title?: string;
  description?: string;
  appointmentType?: SchedulingType;
  /** Leaves out the button that agrees. */
  notAllowButton?: boolean;
  loading?: boolean;
  /** Given when the guidance did not load: tries again. */
  onRetry?: () => void;
}

/** How to prepare for an exam, or another guidance. */
export function ScheduleOrientationDrawer({
  modalRef,
  onClose,
  title = '',
  description,
  appointmentType = SchedulingType.exam,
  notAllowButton = false,
  loading = false,
  onRetry,
}: ScheduleOrientationDrawerProps) {
  const isExam = appointmentType === SchedulingType.exam;
  const content = () => {
    if (loading) return <Loading modalMode />;
    if (onRetry) return <FeedbackRequestError noMarginTop onRetry={onRetry} />;
    return (
      <>
        {isExam ? (
          <Text size={16} lineHeight={24} color="GRAY_DARK">
            <Trans i18nKey="COMMON.EXAM_ORIENTATIONS" values={{ examTitle: title }} components={{ 1: <Text bold /> }} />
          </Text>
        ) : (
          <Text size={18} bold color="PRIMARY">
            {title}
          </Text>
        )}
        <Text size={16} lineHeight={24} color="GRAY_DARK" weight={isExam ? 400 : 700}>
          {description || (isExam && t('COMMON.EXAM_WITHOUT_ORIENTATIONS'))}
        </Text>
        {!notAllowButton && (
          <Button mode="contained" onPress={onClose}>
            {t('COMPONENTS.SCHEDULE_DETAIL.UNDERSTAND_AGREE')}
          </Button>
        )}
        {isExam && (
          <Button mode="contained" onPress={onClose}>
            {t('COMMON.UNDERSTOOD')}
          </Button>
        )}
      </>
    );
  };
  return (
    <BottomDrawer
      modalRef={modalRef}
      HeaderComponent={
        <BottomDrawer.Header onClose={onClose}>
          {t(isExam ? 'COMMON.EXAM_ORIENTATIONS_HEADER' : 'COMMON.GUIDANCE')}
        </BottomDrawer.Header>
      }
    >
      <View style={{ padding: 16, gap: 24 }}>{content()}</View>
    </BottomDrawer>
  );
}
