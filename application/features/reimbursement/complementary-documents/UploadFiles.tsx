import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { UploadProgress } from '@/core/http';
import type { PickedFile } from '@/core/platform/pickers';
import { t } from '@/core/translations';
import { AccordionBasic, Text, useTheme } from '@/design-system';
import { uploads, type Attachment } from '@/features/attachments';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { findLostFile } from '../kit/findLostFile';
import { reimbursementService } from '../kit/ReimbursementService';
import { SectionInfo } from '../kit/SectionInfo';
import { uploadOutcome, UploadStep } from '../kit/UploadStep';
import { useReimbursementSteps } from '../kit/useReimbursementSteps';
import { tell } from './events';
import { useFlowStore, useKeep, useKnown, useNeeded } from './store';
import { stage, supplementLook } from './SupplementStep';

const remove = ({ code }: Attachment) => reimbursementService().deleteFile({ attachmentCode: code });

const tellView = () => {
  tell('VIEW_ADD_ATTACHMENTS');
  tell('VIEW_ERROR_FILE_ADD_ATLEAST_ONE_FILE');
};

/** The documents. */
export function UploadFiles() {
  const { colors } = useTheme();
  const { next } = useReimbursementSteps();
  const store = useFlowStore();
  const keep = useKeep();
  const { request, requestCode, protocolCode, observations } = useNeeded('created');
  const files = useKnown((known) => known.files);
  const hasAcceptedTerms = useKnown((known) => known.hasAcceptedTerms);
  useFocusEffect(tellView);

  const send = async (file: PickedFile, onProgress: (progress: UploadProgress) => void) =>
    uploadOutcome(
      await reimbursementService().sendFile(
        { file, 'request-code': requestCode, 'protocol-code': protocolCode },
        onProgress,
      ),
    );
  return (
    <UploadStep
      flow={supplementLook}
      stage={stage(3)}
      title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.ADD_AT_LEAST_ONE_FILE')}
      buttonText={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.PROCCED_TO_REVIEW')}
      buttonIcon="arrow-right"
      summary={
        <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
          <AccordionBasic
            title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REGISTERED_REQUEST')}
            subTitle={`Nº ${request}`}
            hasDivider
          >
            <SectionInfo isPlain title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DESCRIPTION')}>
              <Text color="GRAY_DARK">{observations}</Text>
            </SectionInfo>
          </AccordionBasic>
        </View>
      }
      notice={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.ONE_OF_THE_FILES_MUST_BE_THE_RECEIPT')}
      isNoticeFirst
      rules={uploads.complementaryDocuments}
      needsFile
      isIntroduced={hasAcceptedTerms}
      onIntroduced={() => {
        keep({ hasAcceptedTerms: true });
        tellView();
      }}
      files={files}
      onChange={(change) => store.setState((known) => ({ files: change(known.files) }))}
      send={send}
      find={(name) => findLostFile({ requestCode, protocolCode }, name, store.getState().files)}
      remove={remove}
      onBack={goBack}
      onPhoneBack={(ask) => ask()}
      onContinue={() => {
        tell('CLICK_BUTTON_PROCEED_TO_REVIEW');
        next(ReimbursementScreensEnum.CONFERENCE);
      }}
    />
  );
}

const styles = StyleSheet.create({ card: { borderRadius: 8 } });
