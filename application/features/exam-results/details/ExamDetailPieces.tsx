import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import { capitalizeFirstLetters } from '@/core/utils';
import { Icon, IconButton, openLink, Spinner, Text, useTheme, type IconName, type ThemeColor } from '@/design-system';

import { ExamResultStatusEnum } from '../lists/examRequest';
import { isReleased, picturesOf, type ExamReport } from '../reports/examReport';

const bands: Record<
  string,
  {
    text: TextKey;
    icon: IconName;
    colors: [text: ThemeColor, band: ThemeColor, icon: ThemeColor];
  }
> = {
  [ExamResultStatusEnum.RELEASED]: {
    text: 'EXAM_RESULTS.RESULTS_RELEASED',
    icon: 'check-circle-outline-filled',
    colors: ['GREEN_60', 'GREEN_LIGHT_10', 'GREEN_MAIN'],
  },
  [ExamResultStatusEnum.AWAITING_RELEASE]: {
    text: 'EXAM_RESULTS.AWAITING_RELEASE',
    icon: 'query-builder-filled',
    colors: ['ORANGE_LOW', 'ORANGE_LIGHT_10', 'ORANGE_40'],
  },
  [ExamResultStatusEnum.PARTIALLY_RELEASED]: {
    text: 'EXAM_RESULTS.PARTIALLY_RELEASED',
    icon: 'pizza-chart',
    colors: ['SHADES_LIGTH', 'SHADES_LIGHT_10', 'PRIMARY_50'],
  },
};

export function ExamDetailStatus({ status = '' }: { status?: string }) {
  const { colors } = useTheme();
  const band = bands[status];
  if (!band) return null;
  const [text, background, icon] = band.colors;
  return (
    <View style={[styles.band, { backgroundColor: colors[background] }]}>
      <Icon name={band.icon} size={22} color={colors[icon]} />
      <Text bold weight={600} color={text} wrap>
        {t(band.text)}
      </Text>
    </View>
  );
}

interface ExamDetailListItemProps {
  report: ExamReport;
  isLoading: boolean;
  disabled: boolean;
  onOpen: () => void;
  onAwaiting: () => void;
}

export function ExamDetailListItem({ report, isLoading, disabled, onOpen, onAwaiting }: ExamDetailListItemProps) {
  const { colors } = useTheme();
  const name = capitalizeFirstLetters(report.dsProcedimento);
  const pictures = picturesOf(report);
  const circle = { ...styles.circle, backgroundColor: colors.ICON_SECONDARY_BG };
  return (
    <View style={styles.report}>
      <Text color={isReleased(report) ? 'GRAY_DARK' : 'GRAY_PLACEHOLDER'} wrap style={styles.name}>
        {name}
      </Text>
      {!isReleased(report) ? (
        <IconButton
          icon="info-outlined"
          label={`${t('EXAM_RESULTS.AWAITING_RELEASE')}: ${name}`}
          color={colors.GRAY_ICON}
          onPress={onAwaiting}
          style={[circle, { backgroundColor: colors.GRAY_25 }]}
        />
      ) : (
        <>
          {pictures && (
            <IconButton
              icon="landscape"
              label={`${t('EXAM_RESULTS.SEE_IMAGE')}: ${name}`}
              color={colors.PRIMARY}
              onPress={() => void openLink(pictures)}
              style={circle}
            />
          )}
          {isLoading ? (
            <View style={circle}>
              <Spinner size={24} color={colors.PRIMARY} />
            </View>
          ) : (
            <IconButton
              icon="file-document-outline"
              label={`${t('EXAM_RESULTS.RESULT')}: ${name}`}
              color={colors.PRIMARY}
              disabled={disabled}
              onPress={onOpen}
              style={circle}
            />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 54,
    paddingHorizontal: 16,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.1)',
  },
  report: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  name: { flex: 1 },
  circle: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
});
