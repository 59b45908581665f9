import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { code, object } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { t } from '@/core/translations';
import { Button, WarningAlert } from '@/design-system';
import {
  AddAttachment,
  AttachmentList,
  outcomeOf,
  useAttachments,
  type AddAttachmentProps,
  type AttachmentsOptions,
} from '@/features/attachments';

import { Header } from './Header';
import { StepFrame, type StepFrameProps } from './StepFrame';

const stored = object({ content: object({ attachmentCode: code }) });

/** What became of a file, by the answer to its upload. */
export function uploadOutcome({ statusCode, body }: HttpResponse) {
  try {
    return outcomeOf(statusCode, stored.read(body, 'attachment').content.attachmentCode);
  } catch {
    return outcomeOf(statusCode);
  }
}

interface Props
  extends
    AttachmentsOptions,
    Pick<StepFrameProps, 'stage' | 'flow'>,
    Pick<AddAttachmentProps, 'isIntroduced' | 'onIntroduced'> {
  title: string;
  buttonText: string;
  /** What the files belong to. */
  summary: ReactNode;
  /** Which files are wanted. */
  notice: ReactNode;
  /** The way on opens with the first file. */
  needsFile?: boolean;
  onBack: () => void;
  onAdd?: () => void;
  /** At each press, also of one that leads nowhere yet. */
  onPressContinue?: () => void;
  onMissing?: () => void;
  onContinue: () => void;
}

/** The step with the files, each sent as it is picked. Nobody leaves it while one is on its way, or has failed. */
export function UploadStep({
  stage,
  flow,
  title,
  buttonText,
  summary,
  notice,
  needsFile = false,
  isIntroduced,
  onIntroduced,
  onBack,
  onAdd,
  onPressContinue,
  onMissing,
  onContinue,
  onChange,
  ...options
}: Props) {
  const [isMissing, setIsMissing] = useState(false);
  const attachments = useAttachments({
    ...options,
    onChange: (change) => {
      setIsMissing(false);
      onChange(change);
    },
  });
  const goOn = async () => {
    onPressContinue?.();
    if (!(await attachments.areAllThere())) return undefined;
    if (options.files.length > 0) return onContinue();
    onMissing?.();
    return setIsMissing(true);
  };
  return (
    <StepFrame
      stage={stage}
      flow={flow}
      onBack={() => (attachments.missing ? attachments.hinder(attachments.missing) : onBack())}
      footer={
        <Button mode="contained" disabled={needsFile && options.files.length === 0} onPress={() => void goOn()}>
          {buttonText}
        </Button>
      }
    >
      <Header text={title} />
      <View style={styles.content}>
        {summary}
        {options.files.length > 0 && <AttachmentList attachments={attachments} />}
        <WarningAlert type="info" noMarginTop description={notice} />
        <AddAttachment
          attachments={attachments}
          error={isMissing ? t('COMMON.ONE_FILE_ALMOST') : undefined}
          isIntroduced={isIntroduced}
          onIntroduced={onIntroduced}
          onPress={onAdd}
        />
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
