import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { formatPersonName } from '@/core/utils';
import { Button, CrvDivider, Text } from '@/design-system';
import { goBack, goHome } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { EndingSolicitationModal, FailToCreateRequestModal } from '../../kit/EndingDialogs';
import { Header } from '../../kit/Header';
import { HolderSections } from '../../kit/holder/HolderSections';
import { openMenu } from '../../kit/openMenu';
import { SectionInfo } from '../../kit/SectionInfo';
import { StepFrame } from '../../kit/StepFrame';
import { useFinish } from '../../kit/useFinish';
import { useMoves } from '../../kit/useMoves';
import { estimateLook, PreviewRequestStepsValuesEnum, tell, useStepEvent } from '../events';
import { previewReimbursementService } from '../PreviewReimbursementService';
import { useKnown, useNeeded } from '../store';

/** The whole case, before it is sent. */
export function Conference() {
  const { next } = useMoves();
  const created = useNeeded('created');
  const contacts = useKnown((known) => known.contacts);
  const files = useKnown((known) => known.files);
  const { finish, isSending, hasFailed, forgetFailure, protocolNumber } = useFinish({
    onlyOk: true,
    send: () => previewReimbursementService().completionPreviewRequest(created),
  });
  useStepEvent(PreviewRequestStepsValuesEnum.REVIEW);

  return (
    <StepFrame
      flow={estimateLook}
      stage={{ activeStep: 4, totalSteps: 4 }}
      onBack={goBack}
      isBusy={isSending}
      footer={
        <Button
          mode="contained"
          loading={isSending}
          onPress={() => {
            void tell('CLICK_BUTTON_FINISH_REQUEST');
            void finish();
          }}
        >
          {t('REIMBURSEMENT.CONFERENCE.CONFIRMATION_BUTTON')}
        </Button>
      }
    >
      <Header text={t('REIMBURSEMENT.SOLICITATION_REVIEW')} />
      <View style={styles.content}>
        <Label text={t('REIMBURSEMENT.SOLICITATION')} />
        <SectionInfo title={t('REIMBURSEMENT.PREVIEW_REQUEST_CONFERENCE.REGISTERED_SOLICITATION')}>
          <Text size={16}>{`Nº ${created.request}`}</Text>
          <CrvDivider />
          <SectionInfo
            isPlain
            title={t('REIMBURSEMENT.FILE_UPLOAD.PATIENT_DATA')}
            data={[
              ['person-filled', formatPersonName(created.patientName)],
              ['stethoscope', created.modality],
            ]}
            onEdit={() => {
              void tell('CLICK_CHANGE_PATIENT_DATA');
              next(ReimbursementScreensEnum.TYPE_REQUEST_FORM);
            }}
          />
          <SectionInfo isPlain title={t('COMMON.DESCRIPTION')}>
            <Text color="GRAY_DARK">{created.description}</Text>
          </SectionInfo>
          <CrvDivider />
          <SectionInfo
            isPlain
            title={t('REIMBURSEMENT.ATTACHMENTS')}
            data={files.map(({ name }) => ['upload-file-filled', name])}
            onEdit={() => {
              void tell('CLICK_CHANGE_ATTACHMENTS');
              next(ReimbursementScreensEnum.SEND_DOCUMENTS);
            }}
          />
        </SectionInfo>
        <Label text={t('COMMON.BENEFICIARY_DATA')} />
        <HolderSections contacts={contacts} />
      </View>
      <FailToCreateRequestModal
        visible={hasFailed}
        onTryAgain={forgetFailure}
        onGoToHome={goHome}
        onDismiss={forgetFailure}
      />
      {protocolNumber !== undefined && (
        <EndingSolicitationModal type="preview-request" protocolNumber={String(created.request)} onConfirm={openMenu} />
      )}
    </StepFrame>
  );
}

const Label = ({ text }: { text: string }) => (
  <Text role="heading" weight={600} color="GRAY_PLACEHOLDER">
    {text}
  </Text>
);

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
