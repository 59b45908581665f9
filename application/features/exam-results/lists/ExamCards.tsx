import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import { capitalizeFirstLetters, formatPersonName } from '@/core/utils';
import {
  Button,
  Chip,
  CrvDivider,
  CustomCard,
  Icon,
  Skeleton,
  Text,
  TextBox,
  ThemedIcon,
  useLargeLetters,
  useTheme,
  type ChipTheme,
  type ThemeColor,
} from '@/design-system';

import { kindOf } from '../reports/examKind';
import { ExamResultStatusEnum, kindIcons, kindTitles, type ExamRequest } from './examRequest';
import { releaseText } from '../reports/releaseText';

interface ExamCardProps {
  examData: ExamRequest;
  onDetailsPress: (request: ExamRequest) => void;
}

const row = { titleSize: 12, titleColor: 'GRAY_TEXT', contentSize: 16, contentColor: 'GRAY_DARK' } as const;

function nameOf({ dsTipoExame, dtPedido }: ExamRequest) {
  const kind = kindOf(dsTipoExame);
  return [kind && t(kindTitles[kind]), dtPedido].filter(Boolean).join(', ');
}

/** A request of the released and of the awaiting ones. */
export const ExamResultNew = memo(function ExamResultNew({ examData, onDetailsPress }: ExamCardProps) {
  const { dsTipoExame, nmSolicitante, dsPrestadorJuridico, dtPedido } = examData;
  const kind = kindOf(dsTipoExame);
  return (
    <CustomCard about={nameOf(examData)} borderColor="GRAY_BORDER" style={styles.card}>
      {kind && (
        <Text role="heading" size={20} weight={600} color="GRAY_DARK">
          {t(kindTitles[kind])}
        </Text>
      )}
      <CrvDivider />
      {nmSolicitante ? (
        <TextBox {...row} icon="stethoscope" title={t('COMMON.DOCTOR')} content={formatPersonName(nmSolicitante)} />
      ) : null}
      {dsPrestadorJuridico ? (
        <TextBox
          {...row}
          icon="location-default"
          title={t('COMMON.HOSPITAL')}
          content={capitalizeFirstLetters(dsPrestadorJuridico)}
        />
      ) : null}
      {dtPedido ? (
        <TextBox
          {...row}
          icon="query-builder-filled"
          title={t('EXAM_RESULTS.EXECUTATION_DATA')}
          content={dtPedido.replace(' ', ` ${t('COMMON.TO_THE')} `)}
        />
      ) : null}
      <Button mode="contained" onPress={() => onDetailsPress(examData)}>
        {t('COMMON.SEE_DETAILS')}
      </Button>
    </CustomCard>
  );
});

export function ExamResultNewSkeleton() {
  return (
    <CustomCard borderColor="GRAY_BORDER" style={styles.card}>
      <Skeleton rounded infinite width={170} height={32} />
      <CrvDivider />
      {[0, 1, 2].map((line) => (
        <View key={line} style={styles.line}>
          <Skeleton rounded infinite width={100} height={14} />
          <Skeleton rounded infinite width="100%" height={18} />
        </View>
      ))}
    </CustomCard>
  );
}

const chips: Record<string, { text: TextKey; theme: ChipTheme; border: ThemeColor }> = {
  [ExamResultStatusEnum.RELEASED]: { text: 'EXAM_RESULTS.RELEASED', theme: 'success', border: 'GREEN_MAIN' },
  [ExamResultStatusEnum.AWAITING_RELEASE]: {
    text: 'EXAM_RESULTS.AWAITING_RELEASE',
    theme: 'warning',
    border: 'ORANGE_40',
  },
  [ExamResultStatusEnum.PARTIALLY_RELEASED]: {
    text: 'EXAM_RESULTS.PARTIALLY_RELEASED',
    theme: 'info',
    border: 'PRIMARY_50',
  },
};

/** A request of the older list, with its status. */
export const ExamResult = memo(function ExamResult({ examData, onDetailsPress }: ExamCardProps) {
  const { colors } = useTheme();
  const chip = chips[examData.dsStatus ?? ''];
  return (
    <CustomCard about={nameOf(examData)} hasTopBorder borderColor={chip?.border} hideShadow={false} style={styles.card}>
      <ExamHeader kind={examData.dsTipoExame} releasedIn={releaseText(examData.laudos[0]?.dtLaudo)} />
      <CrvDivider />
      {examData.dsPrestadorJuridico ? (
        <View style={styles.place}>
          <Icon name="location-on-filled" size={20} color={colors.PRIMARY} />
          <Text color="GRAY_DARK" wrap>
            {capitalizeFirstLetters(examData.dsPrestadorJuridico)}
          </Text>
        </View>
      ) : null}
      <View style={styles.foot}>
        {chip && (
          <Chip size="small" chipTheme={chip.theme}>
            {t(chip.text)}
          </Chip>
        )}
        <Button
          compact
          edge="right"
          icon="arrow-right-filled"
          onPress={() => onDetailsPress(examData)}
          style={styles.details}
        >
          {t('COMMON.SEE_DETAILS')}
        </Button>
      </View>
    </CustomCard>
  );
});

export function ExamResultSkeleton() {
  return (
    <CustomCard style={styles.card}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <Skeleton rounded infinite width={170} height={32} />
          <Skeleton rounded infinite width={120} height={16} />
        </View>
        <Skeleton rounded infinite width={56} height={56} radius={28} />
      </View>
      <Skeleton rounded infinite width="100%" height={24} />
      <Skeleton rounded infinite width="100%" height={24} />
    </CustomCard>
  );
}

/** What kind of exam it is, and when its result came. */
export function ExamHeader({ kind: name, releasedIn }: { kind?: string; releasedIn?: string }) {
  const kind = kindOf(name);
  const isLarge = useLargeLetters();
  return (
    <View style={styles.header}>
      <View style={styles.titles}>
        {kind && (
          <Text role="heading" size={20} weight={600} color="GRAY_DARK">
            {t(kindTitles[kind])}
          </Text>
        )}
        {releasedIn ? (
          <Text color="GRAY_TEXT">
            <Text bold weight={600}>
              {t('EXAM_RESULTS.RELEASED_IN')}
            </Text>
            : {releasedIn}
          </Text>
        ) : null}
      </View>
      {kind && !isLarge && <ThemedIcon name={kindIcons[kind]} iconSize={28} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  line: { gap: 6 },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 12 },
  titles: { flex: 1, gap: 4 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  details: { marginLeft: 'auto' },
});
