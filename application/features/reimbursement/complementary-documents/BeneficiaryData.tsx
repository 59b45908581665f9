import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, FeedbackRequestError, Loading, WrongContactInfoModalWarning, WrongFieldEnum } from '@/design-system';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { Header } from '../kit/Header';
import { CantProccedModal } from '../kit/holder/CantProccedModal';
import { ContactInfoSectionCard } from '../kit/holder/ContactInfoSectionCard';
import { HolderInfo } from '../kit/holder/HolderInfo';
import { useContacts } from '../kit/holder/useHolder';
import { useMoves } from '../kit/useMoves';
import { tell } from './events';
import { useKeep } from './store';
import { SupplementStep } from './SupplementStep';

/** Who sends the documents, and how to reach them. */
export function BeneficiaryData() {
  const keep = useKeep();
  const { next } = useMoves();
  const { contacts, isMissing, isMalformed, hasFailed, isLoading, retry } = useContacts();
  useEffect(() => tell('SHOW_BENEFICIARY_DATA_SCREEN'), []);

  const goOn = () => {
    tell('CLICK_CONTINUE_INFO_CONTACT');
    keep({ contacts });
    next(ReimbursementScreensEnum.SEARCH_CONSULT_REIMBURSEMENT);
  };
  return (
    <SupplementStep
      step={1}
      onBack={goBack}
      footer={
        <Button mode="contained" disabled={isLoading || !contacts} onPress={goOn}>
          {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.FORWARD')}
        </Button>
      }
    >
      <Header text={t('REIMBURSEMENT.CONFIRM_HOLDER_DATA_BEFORE')} />
      {isLoading ? (
        <Loading text={t('COMMON.LOADING')} />
      ) : hasFailed ? (
        <FeedbackRequestError onRetry={retry} />
      ) : (
        <View style={styles.content}>
          <HolderInfo />
          <ContactInfoSectionCard contacts={contacts} onProfile={() => tell('CLICK_GO_TO_PROFILE')} />
        </View>
      )}
      <CantProccedModal visible={!isLoading && isMissing} onDismiss={goBack} />
      <WrongContactInfoModalWarning visible={!isLoading && isMalformed} wrongField={WrongFieldEnum.EMAIL} />
    </SupplementStep>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
