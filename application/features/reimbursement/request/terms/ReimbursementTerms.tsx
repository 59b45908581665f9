import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOpening } from '@/core/query';
import { RegisterEvent } from '@/core/reporting';
import { t, Trans } from '@/core/translations';
import {
  CardListItem,
  CrvDivider,
  CustomHeader,
  ErrorModal,
  Layout,
  openLink,
  Section,
  Text,
  useTheme,
  WarningAlert,
} from '@/design-system';
import { addressIn } from '@/features/links';
import { goBack, useBackGuard } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { CanceledContractWarning } from '../../kit/CanceledContractWarning';
import { RequestReimbursementTaggingEnum, tell } from '../../kit/events';
import { reimbursementService } from '../../kit/ReimbursementService';
import { Agreement, Term } from '../../kit/Terms';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { InformationDialog, type Information } from './InformationDialog';

const events = {
  documents: 'CLICK_SEE_DOCUMENTS_LIST',
  communication: 'CLICK_SEE_ANS_STATEMENT',
  coverage: 'CLICK_INFO_WHAT_COULD_BE_REFUNDED',
} as const;

function leave() {
  tell('CLICK_STEP_BACK');
  goBack();
}

/** What a request needs, before it begins. */
export function ReimbursementTerms() {
  const { colors } = useTheme();
  const { replace } = useReimbursementSteps();
  const [open, setOpen] = useState<Information>();
  const [isLinkBroken, setIsLinkBroken] = useState(false);
  useBackGuard(leave);

  /** Told as it opens and as it closes. */
  const toggle = (one: Information) => () => {
    tell(events[one]);
    setOpen(open === one ? undefined : one);
  };
  const table = useOpening(
    async () => {
      await RegisterEvent(RequestReimbursementTaggingEnum.CLICK_ACCESS_REFUND_TABLE);
      const url = addressIn(await reimbursementService().getUrlReimbursementTable());
      if (!url) throw new Error('The table of refunds has no address.');
      return () => openLink(url);
    },
    () => setIsLinkBroken(true),
  );
  const goOn = (isAgreed: boolean) => {
    tell('CLICK_CONTINUE_DIGITAL_REFUND_BTN');
    if (isAgreed) replace(ReimbursementScreensEnum.HOLDER_DATA);
  };
  const link = (one: Information) => <Text color="PRIMARY" textDecoration="underline" onPress={toggle(one)} />;
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('REIMBURSEMENT.HEADER')} leftButtonAction={leave} rightButtonAction={leave} />}
      footer={<Agreement onContinue={goOn} />}
    >
      <View style={styles.content}>
        <CanceledContractWarning />
        <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
          <Text role="heading" size={20} weight={600}>
            {t('REIMBURSEMENT.TERMS_REQUEST.TITLE')}
          </Text>
          <WarningAlert
            type="warning"
            noMarginTop
            descriptionColor={colors.ORANGE_LOW}
            description={
              <Trans
                i18nKey="REIMBURSEMENT.TERMS_REQUEST.LIST_REQUIRED_DOCUMENTS_UPDATED"
                components={{ 1: <Text weight={700} /> }}
              />
            }
          />
          <Term icon="file-document-outline">
            <Trans
              i18nKey="REIMBURSEMENT.TERMS_REQUEST.FIRST"
              values={{ modalLink: t('REIMBURSEMENT.TERMS_REQUEST.FIRST_MODAL_LINK') }}
              components={{ 1: link('documents') }}
            />
          </Term>
          <Term icon="attach-file-filled">
            <Trans
              i18nKey="REIMBURSEMENT.TERMS_REQUEST.SECOND"
              values={{
                textBold: t('REIMBURSEMENT.TERMS_REQUEST.SECOND_TEXT_BOLD'),
                modalLink: t('REIMBURSEMENT.TERMS_REQUEST.SECOND_MODAL_LINK'),
              }}
              components={{ 1: <Text weight={600} />, 2: link('communication') }}
            />
          </Term>
          <Term icon="app-shortcut-filled">{t('REIMBURSEMENT.TERMS_REQUEST.THIRD')}</Term>
          <CrvDivider />
          <Text size={12} color="GRAY_PLACEHOLDER">
            {t('REIMBURSEMENT.TERMS_REQUEST.INFO')}
          </Text>
        </View>
      </View>
      <Section title={t('REIMBURSEMENT.MORE_INFOS_SECTIONS')} internalPadding>
        <View style={styles.rows}>
          <CardListItem
            text={t('REIMBURSEMENT.WHAT_CAN_BE_REIMBURSED_BUTTON')}
            icon="info-filled"
            onPress={toggle('coverage')}
          />
          <CardListItem
            text={t('REIMBURSEMENT.TABLE_BUTTON')}
            icon="table-view-filled"
            customEndIcon="external-link-default"
            onPress={table.open}
          />
        </View>
      </Section>
      {open && <InformationDialog about={open} onClose={toggle(open)} />}
      <ErrorModal
        visible={isLinkBroken}
        title={t('COMMON.ERROR_ACCESSING_LINK')}
        description={t('COMMON.UNABLE_ACCESS_LINK')}
        onDismiss={() => setIsLinkBroken(false)}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  card: { gap: 16, padding: 16, borderRadius: 8 },
  rows: { gap: 8 },
});
