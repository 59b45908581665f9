import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, FeedbackRequestError, Loading, WrongContactInfoModalWarning, WrongFieldEnum } from '@/design-system';
import { goBack } from '@/navigation/moves';

import { Header } from '../Header';
import { StepFrame, type StepFrameProps } from '../StepFrame';
import { CantProccedModal } from './CantProccedModal';
import { ContactInfoSectionCard } from './ContactInfoSectionCard';
import { HolderInfo } from './HolderInfo';
import { useContacts } from './useHolder';

interface Props extends Omit<StepFrameProps, 'footer'> {
  title: string;
  /** Whether everything else that the flow needs is loaded. */
  isReady?: boolean;
  /** Opens if something else than the contacts is missing in the profile. It replaces the dialog about the contacts. */
  lack?: ReactNode;
  /** Called before the profile opens. */
  onProfile?: () => void;
  /** Called with the contacts that the member has checked. */
  onContinue: (contacts: { email: string; phoneNumber: string }) => void;
}

/**
 * The step that shows to whom the plan belongs and how to reach the member. Without a phone and an e-mail address
 * nobody can go on.
 */
export function HolderStep({
  title,
  isReady = true,
  lack,
  onProfile = () => undefined,
  onContinue,
  children,
  ...frame
}: Props) {
  const { contacts, isMissing, isMalformed, hasFailed, isLoading, retry } = useContacts();
  return (
    <StepFrame
      {...frame}
      footer={
        <Button
          mode="contained"
          disabled={isLoading || !contacts || !isReady}
          onPress={() => contacts && onContinue(contacts)}
        >
          {t('COMMON.CONTINUE')}
        </Button>
      }
    >
      <Header text={title} />
      {isLoading ? (
        <Loading text={t('COMMON.LOADING')} />
      ) : hasFailed ? (
        <FeedbackRequestError onRetry={retry} />
      ) : (
        <View style={styles.content}>
          <HolderInfo />
          <ContactInfoSectionCard contacts={contacts} onProfile={onProfile} />
          {children}
        </View>
      )}
      {lack === undefined ? <CantProccedModal visible={!isLoading && isMissing} onDismiss={goBack} /> : lack}
      <WrongContactInfoModalWarning visible={!isLoading && isMalformed && isReady} wrongField={WrongFieldEnum.EMAIL} />
    </StepFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
