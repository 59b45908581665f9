import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import {
  Button,
  CrvDivider,
  FeedbackRequestError,
  ProfileInvitation,
  Skeleton,
  Text,
  TextBox,
  useTheme,
  type TextBoxProps,
} from '@/design-system';

import { useBankAccount, type BeneficiaryBankInfo } from '../bankAccount';
import { useSaveBankAccount } from '../useSaveBankAccount';
import { BankFeedbackAlert } from './BankFeedbackAlert';
import { BankForm } from './BankForm';
import { ExpandWarning } from './ExpandWarning';

export interface RegistrationBankDataProps {
  hideTitle?: boolean;
  /** The account can only be looked at. */
  hideChangeBankDataButton?: boolean;
  hideAgencyDigit?: boolean;
  /** Leads to where it can be changed. */
  showProfileAlert?: boolean;
  showExpandWarning?: boolean;
  textBoxProps?: Pick<TextBoxProps, 'titleSize' | 'titleColor' | 'contentSize' | 'contentColor'>;
}

/** The account into which reimbursements are paid. It can be registered and changed in place. */
export function RegistrationBankData({
  hideTitle = false,
  hideChangeBankDataButton = false,
  hideAgencyDigit = false,
  showProfileAlert = false,
  showExpandWarning = false,
  textBoxProps,
}: RegistrationBankDataProps) {
  const { colors } = useTheme();
  const { account, isLoading, hasFailed, retry } = useBankAccount();
  const { save, isSaving, outcome, forgetOutcome } = useSaveBankAccount();
  const [isFormOpen, setIsFormOpen] = useState(false);
  const toggleForm = (isOpen: boolean) => () => {
    forgetOutcome();
    setIsFormOpen(isOpen);
  };

  const card = (content: ReactNode, hasInvitation?: boolean) => (
    <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
      <View style={styles.content}>
        {!hideTitle && (
          <Text size={14} bold weight={600} color="GRAY_PLACEHOLDER">
            {t('REIMBURSEMENT.BANK_INFOS.TITLE')}
          </Text>
        )}
        {content}
      </View>
      {hasInvitation && <ProfileInvitation text={t('REIMBURSEMENT.HOLDER_DATA_INFOS.EDIT_BANK_DATA')} />}
    </View>
  );
  const editButton = (label: string) =>
    !hideChangeBankDataButton && (
      <Button edge="right" style={styles.button} onPress={toggleForm(true)}>
        {label}
      </Button>
    );

  if (isFormOpen) {
    return card(
      <>
        <ExpandWarning isQuiet />
        <BankForm
          bankInfo={account ?? undefined}
          bankFormIsLoading={isSaving}
          handleCancelEditForm={toggleForm(false)}
          handleFormSubmit={(values) => {
            save(values);
            setIsFormOpen(false);
          }}
        />
      </>,
    );
  }
  if (hasFailed) return card(<FeedbackRequestError noMarginTop onRetry={retry} />);
  if (isLoading || account === undefined) return card(<BankInfoSkeletonLoading />);
  if (account === null) {
    return card(
      <>
        <BankFeedbackAlert outcome={outcome} />
        <Text size={14} color="GRAY_PLACEHOLDER">
          {t('REIMBURSEMENT.REGISTER_BANK_MISS_WARNING_ALERT')}
        </Text>
        {editButton(t('REIMBURSEMENT.REGISTER'))}
      </>,
      showProfileAlert,
    );
  }
  return card(
    <>
      <BankFeedbackAlert outcome={outcome} />
      {showExpandWarning && <ExpandWarning isQuiet />}
      <BankFacts account={account} hideAgencyDigit={hideAgencyDigit} textBoxProps={textBoxProps} />
      {editButton(t('COMMON.ALTER'))}
    </>,
    showProfileAlert,
  );
}

function BankFacts({
  account: { name, agency, agencyDigit, account, digitAccount },
  hideAgencyDigit,
  textBoxProps,
}: { account: BeneficiaryBankInfo } & Pick<RegistrationBankDataProps, 'hideAgencyDigit' | 'textBoxProps'>) {
  return (
    <>
      <TextBox
        title={t('REIMBURSEMENT.BANK_INFOS.BANK')}
        content={[name.value, name.text].filter(Boolean).join(' - ')}
        {...textBoxProps}
      />
      <CrvDivider />
      <View style={styles.row}>
        <TextBox
          isHalf
          title={t(
            hideAgencyDigit ? 'REIMBURSEMENT.BANK_INFOS.AGENCY_WITHOUT_DIGIT' : 'REIMBURSEMENT.BANK_INFOS.AGENCY',
          )}
          content={agency}
          {...textBoxProps}
        />
        {!hideAgencyDigit && (
          <TextBox
            isHalf
            title={t('REIMBURSEMENT.BANK_INFOS.DIGIT')}
            content={agencyDigit.trim() || '-'}
            {...textBoxProps}
          />
        )}
      </View>
      <CrvDivider />
      <View style={styles.row}>
        <TextBox isHalf title={t('REIMBURSEMENT.BANK_INFOS.ACCOUNT')} content={account} {...textBoxProps} />
        <TextBox
          isHalf
          title={t('REIMBURSEMENT.BANK_INFOS.DIGIT')}
          content={digitAccount.trim() || '-'}
          {...textBoxProps}
        />
      </View>
    </>
  );
}

const Bar = () => <Skeleton height={12} width="auto" rounded infinite style={styles.bar} />;

function BankInfoSkeletonLoading() {
  return (
    <View aria-busy aria-label={t('COMMON.LOADING')} style={styles.skeleton}>
      <View style={styles.row}>
        <Bar />
      </View>
      {[1, 2].map((row) => (
        <View key={row} style={styles.row}>
          <Bar />
          <Bar />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  content: { gap: 16, padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  skeleton: { gap: 32, paddingVertical: 16 },
  bar: { flex: 1 },
  button: { alignSelf: 'flex-end' },
});
