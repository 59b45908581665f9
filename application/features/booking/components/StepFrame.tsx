import { useRef, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import {
  Button,
  CrvDivider,
  CustomHeader,
  Layout,
  StepperProgressBar,
  type BottomDrawerHandle,
  type LayoutProps,
} from '@/design-system';
import { ScheduleTaggingEnum } from '@/features/booking-core';
import { useBackGuard } from '@/navigation/moves';

import { stageOf, useBooking, useStep, useSteps } from '../flow';
import { LeaveDialog } from './LeaveDialog';
import { SummaryDrawer } from './SummaryDrawer';
import { useStepEvents } from './useStepEvents';

interface Props extends Omit<LayoutProps, 'header' | 'footer'> {
  title: string;
  /**
   * What happens when the member goes back, by the arrow or by the phone's back button. Without it, the previous step
   * opens.
   */
  onBack?: () => void;
  hasNoBack?: boolean;
  /** Called when the member gives up the booking in this step. */
  onLeave?: () => void;
  /** Whether the step shows free hours. Undefined in steps that don't know. */
  hasHours?: boolean;
  /** Whether there is a button that shows what the member has chosen so far. */
  hasSummary?: boolean;
  /** Buttons below that one. */
  footer?: ReactNode;
}

/**
 * What all steps have in common: the title, the ways back and out, the progress, and the summary of what was chosen.
 */
export function StepFrame({
  title,
  onBack,
  hasNoBack,
  onLeave,
  hasHours,
  hasSummary = false,
  footer,
  backgroundColor = 'GRAY_20',
  children,
  ...layout
}: Props) {
  const { back, leave, cameByScript } = useSteps();
  const booking = useBooking((state) => state);
  const step = useStep();
  const stage = stageOf(step, booking);
  const { logClose, logGivenUp } = useStepEvents(step, hasHours);
  const [isLeaving, setIsLeaving] = useState(false);
  const summary = useRef<BottomDrawerHandle>(null);
  useBackGuard(onBack ?? (cameByScript ? back : undefined));

  const goBack = () => {
    if (booking.flow.rules.isCountedInFull(step)) void RegisterEvent(ScheduleTaggingEnum.CLICK_BACK_STEP);
    (onBack ?? back)();
  };
  const askToLeave = () => {
    setIsLeaving(true);
    logClose();
  };
  const openSummary = () => {
    Keyboard.dismiss();
    summary.current?.open();
  };
  return (
    <>
      <Layout
        {...layout}
        backgroundColor={backgroundColor}
        header={
          <>
            <CustomHeader
              title={title}
              leftButtonAction={hasNoBack ? undefined : goBack}
              // What is on its way can't be discarded any more.
              rightButtonAction={
                step === 'programme' ? goBack : step === 'place' || booking.isSending ? undefined : askToLeave
              }
            />
            {stage && <StepperProgressBar {...stage} pdBottom={12} />}
          </>
        }
        footer={
          footer || hasSummary ? (
            <View style={styles.footer}>
              {hasSummary && (
                <Button icon="expand-less-filled" onPress={openSummary}>
                  {t('COMMON.SCHEDULE_SUMMARY')}
                </Button>
              )}
              {hasSummary && footer && <CrvDivider />}
              {footer}
            </View>
          ) : null
        }
      >
        {children}
      </Layout>
      {hasSummary && <SummaryDrawer modalRef={summary} />}
      <LeaveDialog
        visible={isLeaving}
        onClose={() => setIsLeaving(false)}
        onConfirm={() => {
          setIsLeaving(false);
          leave();
          logGivenUp();
          onLeave?.();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ footer: { gap: 8 } });
