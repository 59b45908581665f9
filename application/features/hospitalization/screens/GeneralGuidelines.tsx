import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import { BottomDrawer, Layout, Text, type BottomDrawerHandle } from '@/design-system';

import { StayCard } from '../components/StayCard';
import { returnToStay, StayHeader } from '../components/StayHeader';

interface GuidelineOption {
  title: string;
  /** One paragraph each. */
  paragraphs: readonly string[];
}

const option = (title: TextKey, text: TextKey): GuidelineOption => ({
  title: t(title),
  paragraphs: [t(text, { returnObjects: true })].flat(),
});

const GUIDELINES_OPTIONS: GuidelineOption[] = [
  option(
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_LABEL.SECURITY_AND_BIOMETRICS',
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_TEXT.PATIENT_IDENTIFICATION_AND_MONITORING',
  ),
  option(
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_LABEL.ICU_MEDICAL_BULLETIN',
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_TEXT.ICU_MEDICAL_BULLETIN_GUIDELINES',
  ),
  option(
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_LABEL.EXTENDED_VISIT',
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_TEXT.UNRESTRICTED_VISITATION_POLICY',
  ),
  option(
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_LABEL.MY_HOSPITALIZATION_APP',
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_TEXT.HOSPITALIZATION_PROGRESS_TRACKING',
  ),
  option(
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_LABEL.FOOD',
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_TEXT.NUTRITIONAL_GUIDELINES_FOR_COMPANIONS',
  ),
  option(
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_LABEL.DISCHARGE_INSTRUCTIONS',
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_TEXT.DISCHARGE_AND_DOCUMENT_REQUESTS',
  ),
  option(
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_LABEL.VISITING_HOURS_AND_COMPANION_SWAP',
    'MY_HOSPITALIZATION.GUIDELINES_OPTIONS_TEXT.VISITING_RULES_AND_GUIDELINES',
  ),
];

/** Advice that holds for every stay. */
export function GeneralGuidelines() {
  const drawer = useRef<BottomDrawerHandle>(null);
  const [data, setData] = useState<GuidelineOption>();
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<StayHeader title="MY_HOSPITALIZATION.GENERAL_GUIDELINES" onBack={returnToStay} />}
    >
      <View style={styles.content}>
        <View>
          <Text role="heading" size={20} bold weight={600} color="PRIMARY">
            {t('MY_HOSPITALIZATION.WELCOME_TO')}
          </Text>
          <Text size={16} color="GRAY_DARK">
            {t('MY_HOSPITALIZATION.SAFE_HUMANE_AND_WELCOMING_HOSPITALIZATION')}
          </Text>
        </View>
        {GUIDELINES_OPTIONS.map((guideline) => (
          <CardGuidelines
            key={guideline.title}
            {...guideline}
            handleModal={() => {
              setData(guideline);
              drawer.current?.open();
            }}
          />
        ))}
      </View>
      <BottomDrawer
        modalRef={drawer}
        HeaderComponent={
          <BottomDrawer.Header onClose={() => drawer.current?.close()}>{data?.title}</BottomDrawer.Header>
        }
      >
        <View style={styles.paragraphs}>
          {data?.paragraphs.map((paragraph) => (
            <Text key={paragraph} size={16} color="GRAY_DARK">
              {paragraph}
            </Text>
          ))}
        </View>
      </BottomDrawer>
    </Layout>
  );
}

function CardGuidelines({ title, paragraphs, handleModal }: GuidelineOption & { handleModal: () => void }) {
  return (
    <StayCard title={title}>
      <Text size={16} color="GRAY_DARK" numberOfLines={2}>
        {paragraphs.map((paragraph) => paragraph.replace(/•\s?/g, '')).join(' ')}
      </Text>
      <Pressable
        role="button"
        aria-label={`${t('MY_HOSPITALIZATION.READ_MORE')}: ${title}`}
        hitSlop={12}
        onPress={handleModal}
        style={styles.more}
      >
        <Text size={14} bold color="PRIMARY" textDecoration="underline">
          {t('MY_HOSPITALIZATION.READ_MORE')}
        </Text>
      </Pressable>
    </StayCard>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  paragraphs: { gap: 8, padding: 16 },
  more: { alignSelf: 'center', paddingVertical: 8 },
});
