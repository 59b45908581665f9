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

interface Props extends Omit<StepFrameProps, 'footer' | 'children'> {
  title: string;
  /** Called before the way to the profile is taken. */
  onProfile?: () => void;
  /** Gives what the member has looked over. */
  onContinue: (contacts: { email: string; phoneNumber: string }) => void;
}

/** Whose plan it is and how to reach the member: nobody goes on without phone and e-mail address. */
export function HolderStep({ title, onProfile = () => undefined, onContinue, ...frame }: Props) {
  const { contacts, isMissing, isMalformed, hasFailed, isLoading, retry } = useContacts();
  return (
    <StepFrame
      {...frame}
      footer={
        <Button mode="contained" disabled={isLoading || !contacts} onPress={() => contacts && onContinue(contacts)}>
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
        </View>
      )}
      <CantProccedModal visible={!isLoading && isMissing} onDismiss={goBack} />
      <WrongContactInfoModalWarning visible={!isLoading && isMalformed} wrongField={WrongFieldEnum.EMAIL} />
    </StepFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
