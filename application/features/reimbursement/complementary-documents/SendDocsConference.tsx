import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, CrvDivider, Text } from '@/design-system';
import { goBack, goHome } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { EndingSolicitationModal, FailToCreateRequestModal } from '../kit/EndingDialogs';
import { Header } from '../kit/Header';
import { HolderSections } from '../kit/holder/HolderSections';
import { openMenu } from '../kit/openMenu';
import { SectionInfo } from '../kit/SectionInfo';
import { useFinish } from '../kit/useFinish';
import { useMoves } from '../kit/useMoves';
import { tell } from './events';
import { SendingAdditionalDocumentsService } from './SendingAdditionalDocumentsService';
import { useKnown, useNeeded } from './store';
import { SupplementStep } from './SupplementStep';

/** All that was sent, before the request for documents is closed. */
export function SendDocsConference() {
  const { next } = useMoves();
  const created = useNeeded('created');
  const contacts = useKnown((known) => known.contacts);
  const files = useKnown((known) => known.files);
  const { finish, isSending, hasFailed, forgetFailure, protocolNumber } = useFinish({
    onlyOk: true,
    needsNumber: true,
    send: () => new SendingAdditionalDocumentsService().patchRequest(created),
  });
  const send = async () => {
    await finish();
    tell('CLICK_FINISH_SEND_DOCS');
  };
  return (
    <SupplementStep
      step={4}
      onBack={goBack}
      isBusy={isSending}
      footer={
        <Button mode="contained" loading={isSending} onPress={() => void send()}>
          {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.FINALIZE_REQUEST')}
        </Button>
      }
    >
      <Header text={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REQUEST_REVIEW')} />
      <View style={styles.content}>
        <Text role="heading" weight={600} color="GRAY_PLACEHOLDER">
          {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REQUEST')}
        </Text>
        <SectionInfo title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REGISTERED_REQUEST')}>
          <Text size={16}>{`Nº ${created.request}`}</Text>
          <CrvDivider />
          <SectionInfo isPlain title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DESCRIPTION')}>
            <Text color="GRAY_DARK">{created.observations}</Text>
          </SectionInfo>
          <CrvDivider />
          <SectionInfo
            isPlain
            title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.ATTACHMENTS')}
            data={files.map(({ name }) => ['upload-file-filled', name])}
            onEdit={() => {
              if (!isSending) next(ReimbursementScreensEnum.SEND_DOCUMENTS);
            }}
          />
        </SectionInfo>
        <Text role="heading" weight={600} color="GRAY_PLACEHOLDER">
          {t('COMMON.BENEFICIARY_DATA')}
        </Text>
        <HolderSections contacts={contacts} />
      </View>
      <FailToCreateRequestModal
        visible={hasFailed}
        onTryAgain={() => void send()}
        onGoToHome={goHome}
        onDismiss={forgetFailure}
      />
      {protocolNumber !== undefined && (
        <EndingSolicitationModal
          type="send-complementary-document"
          protocolNumber={protocolNumber}
          onConfirm={openMenu}
        />
      )}
    </SupplementStep>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
