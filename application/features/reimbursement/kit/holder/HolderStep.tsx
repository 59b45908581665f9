import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, Loading, WrongContactInfoModalWarning, WrongFieldEnum } from '@/design-system';
import { goBack, goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

import { Header } from '../Header';
import { StepFrame, type StepFrameProps } from '../StepFrame';
import { useUnexpectedErrorModalReimbursement } from '../UnexpectedError';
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
  /** Called with the contacts that the member has checked. They are empty if they could not be loaded. */
  onContinue: (contacts: { email: string; phoneNumber: string }) => void;
}

const noContacts = { email: '', phoneNumber: '' };

/**
 * The step that shows to whom the plan belongs and how to reach the member. Whoever has no phone or e-mail address in
 * their profile can't go on. Contacts that don't load hold nobody.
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
  const { contacts: known, isMissing, isMalformed, hasFailed, isLoading } = useContacts();
  const showError = useUnexpectedErrorModalReimbursement();
  useEffect(() => {
    if (hasFailed && !isLoading) showError();
  }, [hasFailed, isLoading, showError]);
  const contacts = hasFailed ? noContacts : known;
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
      ) : (
        <View style={styles.content}>
          <HolderInfo />
          <ContactInfoSectionCard contacts={contacts} onProfile={onProfile} />
          {children}
        </View>
      )}
      {lack === undefined ? <CantProccedModal visible={!isLoading && isMissing} onDismiss={goBack} /> : lack}
      <WrongContactInfoModalWarning
        visible={!isLoading && isMalformed && isReady}
        wrongField={WrongFieldEnum.EMAIL}
        onGoToProfile={() => goTo(Screens.ACCOUNT_OPTIONS)}
      />
    </StepFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
