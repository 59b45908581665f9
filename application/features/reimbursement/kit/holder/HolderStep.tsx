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
  const { contacts: known, isMissing, isMalformed, hasFailed, isLoading, retry } = useContacts();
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
          {hasFailed ? (
            <FeedbackRequestError
              noMarginTop
              title={t('REIMBURSEMENT.CONTACT_INFOS.NOT_LOADED')}
              subtitle={t('REIMBURSEMENT.CONTACT_INFOS.GO_ON')}
              onRetry={retry}
            />
          ) : (
            <ContactInfoSectionCard contacts={contacts} onProfile={onProfile} />
          )}
          {children}
        </View>
      )}
      {lack === undefined ? <CantProccedModal visible={!isLoading && isMissing} onDismiss={goBack} /> : lack}
      <WrongContactInfoModalWarning visible={!isLoading && isMalformed && isReady} wrongField={WrongFieldEnum.EMAIL} />
    </StepFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
