import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CardListItem, Text } from '@/design-system';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { Header } from '../../kit/Header';
import { StepFrame } from '../../kit/StepFrame';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { estimateLook } from '../events';
import { options, PreviewRequestModalityEnum, type Modality } from '../modalities';
import { emptyCase, useFlowStore } from '../store';

/** What kind of care the estimate is for. */
export function ReimbursementPreviewSelectTypeScreen() {
  const { setState } = useFlowStore();
  const { next } = useReimbursementSteps();
  const choose = (modality: Modality) => {
    if (modality !== PreviewRequestModalityEnum.HOSPITALIZATIONS) {
      return next(ReimbursementScreensEnum.TYPE_REQUEST_SELECT, { modality });
    }
    // A hospital stay can't be worked out at once.
    setState({ form: { ...emptyCase, modalityCode: modality } });
    next(ReimbursementScreensEnum.TYPE_REQUEST_FORM);
  };
  return (
    <StepFrame flow={estimateLook} stage={{ activeStep: 2, totalSteps: 3 }} onBack={goBack}>
      <Header text={t('REIMBURSEMENT.OPTIONS_PREVIEW.SUB_TITLE')} />
      <View style={styles.content}>
        <Text color="GRAY_PLACEHOLDER">{t('REIMBURSEMENT.OPTIONS_PREVIEW.SELECT_OPTION')}</Text>
        {options.map(([title, modality]) => (
          <CardListItem
            key={modality}
            text={t(title)}
            small={false}
            verticalPadding={24}
            onPress={() => choose(modality)}
          />
        ))}
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: 8, padding: 16 } });
