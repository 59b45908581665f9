import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  Button,
  CustomHeader,
  Layout,
  PageLoading,
  SightProvider,
  StepperProgressBar,
  useSight,
  type ButtonProps,
} from '@/design-system';

export interface StepFrameProps {
  title: string;
  onBack?: () => void;
  onClose?: () => void;
  /** Stands under the title. */
  subtitle?: ReactNode;
  /** Which of the flow's three steps this is. */
  progress?: 1 | 2 | 3;
  /** A band of its own at the top of the content. */
  band?: ReactNode;
  /** Puts a short content into the middle. */
  isCentered?: boolean;
  /** A request runs: nothing can be typed or pressed. */
  isLoading?: boolean;
  /** A password is being set. */
  isSending?: boolean;
  /** The button at the bottom. */
  action?: Omit<ButtonProps, 'children'> & { label: string };
  children: ReactNode;
}

/** The frame that all steps of all flows share. */
export function StepFrame(props: StepFrameProps) {
  const { title, onBack, onClose, subtitle, progress, band, isCentered, isLoading, isSending, action, children } =
    props;
  const { label, ...button } = action ?? {};
  const sight = useSight();
  return (
    <Layout
      externalScrollRef={sight.scroll}
      isBusy={isSending || action?.loading}
      isHeld={isSending}
      emptyStateCentralize={isCentered}
      header={
        <>
          <CustomHeader title={title} leftButtonAction={onBack} rightButtonAction={onClose} footer={subtitle} />
          {progress && <StepperProgressBar activeStep={progress} totalSteps={3} pdTop={8} pdBottom={8} />}
        </>
      }
      footer={
        label && !isLoading ? (
          <Button mode="contained" {...button}>
            {label}
          </Button>
        ) : null
      }
    >
      {isLoading ? (
        <PageLoading />
      ) : (
        <SightProvider value={sight}>
          <View ref={sight.start} />
          {band}
          <View style={[styles.body, isCentered && styles.centered]}>{children}</View>
        </SightProvider>
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  body: { padding: 16, gap: 16 },
  centered: { flexGrow: 1, justifyContent: 'center' },
});
