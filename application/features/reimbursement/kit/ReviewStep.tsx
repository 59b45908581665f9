import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { formatPersonName } from '@/core/utils';
import { Button, CrvDivider, Text } from '@/design-system';
import { goBack } from '@/navigation/moves';

import { FinishDialogs, type EndingSolicitationType } from './EndingDialogs';
import { Header } from './Header';
import { HolderSections } from './holder/HolderSections';
import { SectionInfo, type InfoRow } from './SectionInfo';
import { StepFrame, type StepFrameProps } from './StepFrame';
import { useFinish } from './useFinish';

interface Section {
  title: string;
  data?: readonly InfoRow[];
  text?: string;
  /** Whether no line parts it from the section above. */
  isJoined?: boolean;
  /** Opens the step in which this can be changed. */
  onEdit?: () => void;
}

interface Props
  extends
    Pick<StepFrameProps, 'stage' | 'flow'>,
    Pick<Parameters<typeof useFinish>[0], 'send' | 'onDone' | 'onFailed'> {
  title: string;
  /** The name of what was registered, above its value. */
  label: string;
  name: string;
  request: string | number;
  sections: Section[];
  contacts?: { email: string; phoneNumber: string };
  buttonText: string;
  ending: EndingSolicitationType;
  /** The number by which the member will know the protocol. Without it, the answer has to contain one. */
  number?: string;
}

/**
 * The last step of a flow. It shows everything that the member has registered, and sends it. While it does, nothing can
 * be changed.
 */
export function ReviewStep({
  title,
  label,
  name,
  request,
  sections,
  contacts,
  buttonText,
  send,
  onFailed,
  ending,
  onDone,
  number,
  ...frame
}: Props) {
  const finishing = useFinish({ send, onFailed, knownNumber: () => number, onDone });
  const { finish, isSending } = finishing;
  return (
    <StepFrame
      {...frame}
      onBack={goBack}
      isHeld={isSending}
      footer={
        <Button mode="contained" loading={isSending} onPress={() => void finish()}>
          {buttonText}
        </Button>
      }
    >
      <Header text={title} />
      <View style={styles.content}>
        <Label text={label} />
        <SectionInfo title={name}>
          <Text size={16}>{`Nº ${request}`}</Text>
          {sections.map(({ title: of, data, text, isJoined, onEdit }) => (
            <View key={of} style={styles.section}>
              {!isJoined && <CrvDivider />}
              <SectionInfo isPlain title={of} data={data} onEdit={onEdit}>
                {text ? <Text color="GRAY_DARK">{text}</Text> : null}
              </SectionInfo>
            </View>
          ))}
        </SectionInfo>
        <Label text={t('COMMON.BENEFICIARY_DATA')} />
        <HolderSections contacts={contacts} writeName={formatPersonName} />
      </View>
      <FinishDialogs type={ending} finishing={finishing} />
    </StepFrame>
  );
}

const Label = ({ text }: { text: string }) => (
  <Text role="heading" weight={600} color="GRAY_PLACEHOLDER">
    {text}
  </Text>
);

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 }, section: { gap: 16 } });
