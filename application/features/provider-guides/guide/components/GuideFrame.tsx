import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/core/translations';
import { CustomHeader, HeaderContainer, Layout, StepperProgressBar, Title, type LayoutProps } from '@/design-system';
import { goHome, leaveFlow, useBackGuard } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';
import { stack } from '@/navigation/place';

import { useGuide } from '../store';
import { useGuideSteps } from '../useGuideSteps';
import { GuideCancelModal } from './GuideCancelModal';

interface Props extends Omit<LayoutProps, 'header'> {
  stage: 1 | 2 | 3;
  /** What the step is about. */
  subtitle: string;
  /** The step's own way back, which the phone's takes too. */
  onBack?: () => void;
}

/** The frame of a guide's three numbered steps. From the second on the search can be thrown away. */
export function GuideFrame({ stage, subtitle, onBack, band, children, ...layout }: Props) {
  const { name, texts } = useGuide();
  const { back } = useGuideSteps();
  const [isLeaving, setIsLeaving] = useState(false);
  useBackGuard(onBack);
  return (
    <>
      <Layout
        backgroundColor="GRAY_20"
        {...layout}
        header={
          <>
            <CustomHeader
              title={t(texts.title)}
              leftButtonAction={onBack ?? back}
              rightButtonAction={stage > 1 ? () => setIsLeaving(true) : undefined}
            />
            <StepperProgressBar activeStep={stage} totalSteps={3} />
          </>
        }
        band={
          <>
            <HeaderContainer style={styles.subtitle}>
              <Title aria-level={2} size={18} color="WHITE">
                {subtitle}
              </Title>
            </HeaderContainer>
            {band}
          </>
        }
      >
        {children}
      </Layout>
      <GuideCancelModal
        visible={isLeaving}
        guide={t(texts.title)}
        onClose={() => setIsLeaving(false)}
        onConfirm={() => {
          setIsLeaving(false);
          // Another flow beneath goes on where it was left.
          if (name === 'medical' && stack()?.routes.at(-2)?.name === Navigators.TAB_NAVIGATOR) goHome();
          else leaveFlow();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ subtitle: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 } });
