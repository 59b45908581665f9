import { StyleSheet, View } from 'react-native';

import type { UploadProgress } from '@/core/http';
import type { PickedFile } from '@/core/platform/pickers';
import { t } from '@/core/translations';
import { formatPersonName } from '@/core/utils';
import { AccordionBasic, Text, useTheme } from '@/design-system';
import { uploads, type Attachment } from '@/features/attachments';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { SectionInfo } from '../../kit/SectionInfo';
import { uploadOutcome, UploadStep } from '../../kit/UploadStep';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { estimateLook, PreviewRequestStepsValuesEnum, tell, useStepEvent } from '../events';
import { previewReimbursementService } from '../PreviewReimbursementService';
import { useFlowStore, useKnown, useNeeded } from '../store';

const remove = ({ code }: Attachment) => previewReimbursementService().deleteAttachment(code);

/** The files of the case. */
export function SendDocuments() {
  const { colors } = useTheme();
  const store = useFlowStore();
  const { next } = useReimbursementSteps();
  const created = useNeeded('created');
  const files = useKnown((known) => known.files);
  useStepEvent(PreviewRequestStepsValuesEnum.ATTACHMENTS);

  const send = async (file: PickedFile, onProgress: (progress: UploadProgress) => void) => {
    const parts = { file, 'request-code': created.requestCode, 'protocol-code': created.protocolCode };
    const outcome = uploadOutcome(await previewReimbursementService().attachmentDocument(parts, onProgress));
    if (typeof outcome !== 'string') void tell('SHOW_FILES_LIST_ATTACHMENT');
    return outcome;
  };
  return (
    <UploadStep
      flow={estimateLook}
      scrollFab
      stage={{ activeStep: 3, totalSteps: 4 }}
      title={t('REIMBURSEMENT.MAKE_FILE_UPLOAD')}
      buttonText={t('REIMBURSEMENT.FORWARD_TO_REVIEW')}
      summary={
        <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
          <AccordionBasic
            title={t('REIMBURSEMENT.FILE_UPLOAD.REGISTERED_REQUEST')}
            subTitle={`Nº ${created.request}`}
            hasDivider
          >
            <View style={styles.parts}>
              <SectionInfo
                isPlain
                title={t('REIMBURSEMENT.FILE_UPLOAD.PATIENT_DATA')}
                data={[
                  ['person-filled', formatPersonName(created.patientName)],
                  ['stethoscope', created.modality],
                ]}
              />
              <SectionInfo isPlain title={t('COMMON.DESCRIPTION')}>
                <Text color="GRAY_DARK">{created.description}</Text>
              </SectionInfo>
            </View>
          </AccordionBasic>
        </View>
      }
      notice={t('REIMBURSEMENT.PREVIEW_REQUEST_FORMS.UPLOAD_ALERT_TEXT')}
      isNoticeFirst
      rules={uploads.estimate}
      files={files}
      onChange={(change) => store.setState((known) => ({ files: change(known.files) }))}
      send={send}
      remove={remove}
      onBack={goBack}
      onAdd={() => void tell('CLICK_ADD_FILES_ATTACHMENT')}
      onContinue={() => {
        void tell('CLICK_BUTTON_PROCEED_TO_REVIEW');
        next(ReimbursementScreensEnum.CONFERENCE);
      }}
    />
  );
}

const styles = StyleSheet.create({ card: { borderRadius: 8 }, parts: { gap: 16 } });
