import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import {
  Alert,
  Button,
  CustomHeader,
  InSight,
  Layout,
  PageLoading,
  SightProvider,
  StepperProgressBar,
  useLargeLetters,
  useSight,
  type ButtonProps,
} from '@/design-system';
import { isUnconfirmed } from '@/features/password-operations';

import { goToLogin } from '../moves';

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
  /** What came of the last attempt. It stands with the button: small phones do not show the end of a form. */
  errorState?: string;
  /** Leads to the login. It is offered if no answer came to a new password, because it may already hold. */
  onLogin?: () => void;
  /** The button at the bottom. */
  action?: Omit<ButtonProps, 'children'> & { label: string };
  children: ReactNode;
}

/** The frame that all steps of all flows share. */
export function StepFrame(props: StepFrameProps) {
  const {
    title,
    onBack,
    onClose,
    subtitle,
    progress,
    band,
    isCentered,
    isLoading,
    isSending,
    errorState,
    action,
    children,
  } = props;
  const { onLogin = goToLogin } = props;
  const { label, ...button } = action ?? {};
  const sight = useSight();
  // Letters that large leave no room for the form above it.
  const isAlertScrolling = useLargeLetters();
  const alert = errorState ? (
    <Alert
      type="errored"
      text={errorState}
      removeMarginTop
      role="alert"
      button={isUnconfirmed(errorState) ? { label: t('COMMON.ACCESS_ACCOUNT'), onPress: onLogin } : undefined}
    />
  ) : null;
  return (
    <Layout
      externalScrollRef={sight.scroll}
      isBusy={isSending || action?.loading}
      emptyStateCentralize={isCentered}
      header={
        <>
          <CustomHeader title={title} leftButtonAction={onBack} rightButtonAction={onClose} footer={subtitle} />
          {progress && <StepperProgressBar activeStep={progress} totalSteps={3} pdTop={8} pdBottom={8} />}
        </>
      }
      footer={
        label && !isLoading ? (
          <View style={styles.footer}>
            {!isAlertScrolling && alert}
            <Button mode="contained" {...button}>
              {label}
            </Button>
          </View>
        ) : null
      }
    >
      {isLoading ? (
        <PageLoading />
      ) : (
        <SightProvider value={sight}>
          <View ref={sight.start} />
          {band}
          <View style={[styles.body, isCentered && styles.centered]}>
            {children}
            {isAlertScrolling && alert && <InSight key={errorState}>{alert}</InSight>}
          </View>
        </SightProvider>
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8 },
  body: { padding: 16, gap: 16 },
  centered: { flexGrow: 1, justifyContent: 'center' },
});
