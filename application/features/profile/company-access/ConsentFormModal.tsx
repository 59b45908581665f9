import { StyleSheet, View } from 'react-native';

import { COMPANY_LINKS } from '@/core/brand';
import { t, type TextKey } from '@/core/translations';
import { Button, Modal, openLink, Text } from '@/design-system';

import { TopicItem } from './TopicItem';

const sharedData: TextKey[] = [
  'ACCESS_PERMISSION.FULL_NAME_HOLDER',
  'ACCESS_PERMISSION.FULL_NAME_DEPENDENT',
  'ACCESS_PERMISSION.CPF',
  'ACCESS_PERMISSION.DATE_OF_BIRTH',
  'ACCESS_PERMISSION.CARD_NUMBER',
  'ACCESS_PERMISSION.DIGITAL_CARD',
  'ACCESS_PERMISSION.PLAN_TYPE',
  'ACCESS_PERMISSION.PERMANENCE_LETTER',
  'ACCESS_PERMISSION.INCOME_TAX_STATEMENT',
  'ACCESS_PERMISSION.COPARTICIPATION_STATEMENT',
  'ACCESS_PERMISSION.MOBILE_PHONE',
  'ACCESS_PERMISSION.PROCEDURE_TYPE_DESCRIPTION',
  'ACCESS_PERMISSION.MEDICAL_GUIDE',
  'ACCESS_PERMISSION.CONSULTATION_HISTORY',
  'ACCESS_PERMISSION.SPECIALTY',
  'ACCESS_PERMISSION.DOCTOR_NAME',
  'ACCESS_PERMISSION.EMAIL',
  'ACCESS_PERMISSION.PAYMENT_STATUS',
  'ACCESS_PERMISSION.GENDER',
  'ACCESS_PERMISSION.BENEFICIARY_CONDITION',
  'ACCESS_PERMISSION.RECEIPT',
  'ACCESS_PERMISSION.INVOICE',
  'ACCESS_PERMISSION.PAYMENT_PROOF',
  'ACCESS_PERMISSION.BANK_DETAILS',
];
const purposes: TextKey[] = [
  'ACCESS_PERMISSION.SCHEDULE_CANCEL_APPOINTMENT_IN_YOUR_OWN_NETWORK',
  'ACCESS_PERMISSION.SCHEDULE_CANCEL_EXAM_IN_YOUR_OWN_NETWORK',
  'ACCESS_PERMISSION.REQUEST_GUIDE',
  'ACCESS_PERMISSION.EXTRACT_GUIDE_ALREADY_ISSUED',
  'ACCESS_PERMISSION.REQUEST_TRACK_REFUND',
];
const clauses: [heading: TextKey, text: TextKey][] = [
  ['ACCESS_PERMISSION.SHARING', 'ACCESS_PERMISSION.CLAUSE_THREE'],
  ['ACCESS_PERMISSION.DATA_STORAGE_AND_PROTECTION', 'ACCESS_PERMISSION.CLAUSE_FOUR'],
  ['ACCESS_PERMISSION.EXERCISE_OF_RIGHTS_AND_PRIVACY_POLICIES', 'ACCESS_PERMISSION.CLAUSE_FIVE'],
];

const Heading = ({ text }: { text: TextKey }) => (
  <Text role="heading" bold weight={700} color="GRAY_DARK">
    {t(text)}
  </Text>
);
const Paragraph = ({ text }: { text: TextKey }) => (
  <Text size={14} color="GRAY_DARK">
    {t(text)}
  </Text>
);
const Topics = ({ keys }: { keys: TextKey[] }) => (
  <View>
    {keys.map((key) => (
      <TopicItem key={key} isSmall text={t(key)} />
    ))}
  </View>
);

interface LinkedProps {
  before: TextKey;
  link: TextKey;
  after: TextKey;
  address: string;
}

const Linked = ({ before, link, after, address }: LinkedProps) => (
  <Text size={14} color="GRAY_DARK">
    {t(before)}
    <Text size={14} role="link" color="PRIMARY" textDecoration="underline" onPress={() => void openLink(address)}>
      {t(link)}
    </Text>
    {t(after)}
  </Text>
);

/** The term to which the member consents. */
export function ConsentFormModal({ visible, onDimiss }: { visible: boolean; onDimiss: () => void }) {
  return (
    <Modal
      visible={visible}
      title={t('ACCESS_PERMISSION.CONSENT_TERM')}
      footer={
        <Button mode="contained" onPress={onDimiss}>
          {t('COMMON.UNDERSTOOD')}
        </Button>
      }
    >
      <View style={styles.body}>
        <Paragraph text="ACCESS_PERMISSION.DESCRIPTION_CONSENT_FORM_DESCRIBES" />
        <Heading text="ACCESS_PERMISSION.WHAT_PERSONAL_DATA_WILL_BE_SHARED" />
        <Topics keys={sharedData} />
        <Heading text="ACCESS_PERMISSION.WHAT_ARE_THE_PURPOSES_OF_PROCESSING" />
        <Paragraph text="ACCESS_PERMISSION.CLAUSE_TWO" />
        <Topics keys={purposes} />
        <Paragraph text="ACCESS_PERMISSION.APPLIES_ONLY_TO_BENEFICIARIES_REGISTERED_TWO" />
        {clauses.map(([heading, text]) => (
          <View key={heading} style={styles.clause}>
            <Heading text={heading} />
            <Paragraph text={text} />
          </View>
        ))}
        <Linked
          before="ACCESS_PERMISSION.TO_REVOKE_CONSENT"
          link="ACCESS_PERMISSION.PRIVACY_PORTAL"
          after="ACCESS_PERMISSION.FAILURE_TO_SIGN_IMPLIES_NON_CONSENT"
          address={COMPANY_LINKS.PRIVACY_PORTAL}
        />
        <Linked
          before="ACCESS_PERMISSION.WE_RECOMMEND_READING"
          link="ACCESS_PERMISSION.PRIVACY_NOTICE"
          after="ACCESS_PERMISSION.FOR_MORE_INFO"
          address={COMPANY_LINKS.PRIVACY_POLICY}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { gap: 16, padding: 16 }, clause: { gap: 8 } });
