import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { COMPANY_NAME_FOR_TEXTS } from '@/core/brand';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { memberName } from '@/core/utils';
import { BeneficiaryTypesEnum } from '@/core/vocabulary';
import {
  Button,
  Checkbox,
  CustomCard,
  CustomHeader,
  HelperText,
  Layout,
  Link,
  MessageDialog,
  OneMember,
  Text,
} from '@/design-system';
import { PlanBeneficiaryCard } from '@/features/plans';
import { goBack, useWayBack } from '@/navigation/moves';

import { ConsentFormModal } from './ConsentFormModal';
import { TopicItem } from './TopicItem';
import { useChangeAccessPermission } from './useAccessPermission';

/** What the company could do with the member's data, and the member's answer. */
export const AccessPermissionScreen = () => (
  <OneMember>
    <Consent />
  </OneMember>
);

function Consent() {
  const { selectedBeneficiary } = useAuth();
  const isHolder = selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER;
  const { change, isChanging, hasFailed, forgetFailure } = useChangeAccessPermission();
  const [isChecked, setIsChecked] = useState(false);
  const [isMissed, setIsMissed] = useState(false);
  const [isTermOpen, setIsTermOpen] = useState(false);

  const leave = useWayBack();
  const consent = `${t('ACCESS_PERMISSION.READ_AND_AGREE')}${t('ACCESS_PERMISSION.CONSENT_FORM')}`;
  const authorize = () => (isChecked ? change(true, leave) : setIsMissed(true));
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('ACCESS_PERMISSION.ACCESS_PERMISSION')} leftButtonAction={goBack} />}
      footer={
        <View style={styles.footer}>
          <View style={styles.consent}>
            <Checkbox
              text={t('ACCESS_PERMISSION.READ_AND_AGREE')}
              spoken={consent}
              isChecked={isChecked}
              error={isMissed}
              onPress={() => {
                setIsChecked(!isChecked);
                setIsMissed(false);
              }}
              style={styles.box}
              labelStyle={styles.label}
            />
            <Link
              color="PRIMARY"
              textDecoration="underline"
              containerStyles={styles.link}
              onPress={() => setIsTermOpen(true)}
            >
              {t('ACCESS_PERMISSION.CONSENT_FORM')}
            </Link>
          </View>
          <HelperText error={isMissed} field={consent}>
            {t('ACCESS_PERMISSION.MANDATORY_FIELD')}
          </HelperText>
          <Button mode="contained" loading={isChanging} onPress={authorize}>
            {t('ACCESS_PERMISSION.AUTHORIZE_ACCESS')}
          </Button>
          <Button mode="outlined" disabled={isChanging} onPress={goBack}>
            {t('ACCESS_PERMISSION.NOT_AUTHORIZE')}
          </Button>
        </View>
      }
    >
      <View style={styles.content}>
        <CustomCard style={styles.card}>
          <Text color="GRAY_DARK">
            {t(
              isHolder ? 'ACCESS_PERMISSION.ACTIONS_INCLUDED_HOLDER' : 'ACCESS_PERMISSION.ACTIONS_INCLUDED_DEPENDENT',
              { name: COMPANY_NAME_FOR_TEXTS },
            )}
          </Text>
          <View style={styles.topics}>
            <TopicItem text={t('ACCESS_PERMISSION.SCHEDULING_RESCHEDULING_AND_CANCELING')} />
            <TopicItem text={t('ACCESS_PERMISSION.MANAGEMENT_OF_AUTHORIZATIONS')} />
            <TopicItem text={t('ACCESS_PERMISSION.REFUND_REQUEST_AND_TRACKING')} />
          </View>
          <Text color="GRAY_DARK">{t('ACCESS_PERMISSION.CHANGE_THIS_PERMISSION_IN_PROFILE')}</Text>
          <Text size={12} color="GRAY_PLACEHOLDER">
            {t('ACCESS_PERMISSION.APPLIES_ONLY_TO_BENEFICIARIES_REGISTERED')}
          </Text>
        </CustomCard>
        <View style={styles.beneficiary}>
          <PlanBeneficiaryCard userCardFlag beneficiaryName={memberName(selectedBeneficiary)} />
        </View>
      </View>
      <ConsentFormModal visible={isTermOpen} onDimiss={() => setIsTermOpen(false)} />
      <MessageDialog
        visible={hasFailed}
        title={t('COMMON.WARNING')}
        iconType="info-filled"
        heading={t('ACCESS_PERMISSION.UNABLE_TO_PROCEED')}
        text={t('ACCESS_PERMISSION.ERROR_OCCURED_WHILE_PROCESSING')}
        onDismiss={forgetFailure}
      >
        <Button mode="contained" loading={isChanging} onPress={authorize}>
          {t('COMMON.TRY_AGAIN')}
        </Button>
      </MessageDialog>
    </Layout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  card: { gap: 16 },
  topics: { gap: 8 },
  beneficiary: { borderRadius: 8, overflow: 'hidden' },
  footer: { gap: 8 },
  // Where the link needs a line of its own it begins under the words, not under the box.
  consent: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, paddingLeft: 40 },
  box: { width: 'auto', marginLeft: -40 },
  label: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' },
  link: { minHeight: 44, justifyContent: 'center' },
});
