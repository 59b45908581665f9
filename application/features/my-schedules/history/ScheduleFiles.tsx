import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { createStyles, Feedback, IconButton, Loaded, Loading, Text, useTheme } from '@/design-system';
import { useDocuments, type MemberDocument } from '@/features/documents';
import type { PdfPreviewProps } from '@/features/pdf-preview';
import { goBack, goTo } from '@/navigation/moves';
import { MyScheduleScreens, Navigators } from '@/navigation/names';

import { fileTexts, getScheduleFiles, type ScheduleFile } from './documents';

const documentOf = ({ type, url }: ScheduleFile): MemberDocument => ({
  source: { link: url },
  name: `${type}-${Date.now()}`,
});

function open(file: ScheduleFile) {
  const { title, failure } = fileTexts[file.type];
  const preview: PdfPreviewProps = {
    document: documentOf(file),
    title: t(title),
    failure: {
      title: t(failure),
      subtitle: t('MY_SCHEDULE.WAIT_AND_TRY_AGAIN'),
      buttonText: t('COMMON.GO_BACK'),
      onRetry: goBack,
    },
  };
  goTo(Navigators.MY_SCHEDULES_NAVIGATOR, MyScheduleScreens.SCHEDULE_HISTORY_PREVIEW, undefined, preview);
}

/** The documents of a past teleconsultation. */
export function ScheduleFiles({ appointmentIdPublic }: { appointmentIdPublic: string }) {
  const styles = useStyles();
  const { selectedBeneficiary } = useAuth();
  const { save } = useDocuments();
  const query = useQuery({
    queryKey: ['get-schedule-files', selectedBeneficiary?.cdUsuarioC, appointmentIdPublic],
    queryFn: () => getScheduleFiles(appointmentIdPublic),
  });
  return (
    <View style={styles.block}>
      <Text role="heading" size={18} weight={600} color="GRAY_DARK">
        {t('SCHEDULE_HISTORY.CONSULTATION_FILES')}
      </Text>
      <Loaded query={query} loading={<Loading text={t('COMMON.LOADING')} />} failure={{ noMarginTop: true }}>
        {(files) =>
          files.length > 0 ? (
            files.map((file) => (
              <AttachmentListItem
                key={`${file.type}-${file.number}`}
                description={`${t(fileTexts[file.type].title)} ${file.number}`}
                onOpenInNewWindowPress={() => open(file)}
                onDownloadPress={() => void save(documentOf(file))}
              />
            ))
          ) : (
            <Feedback
              noMarginTop
              icon="error-outline"
              iconType="disable"
              title={t('SCHEDULE_HISTORY.NO_FILES_OR_PRESCRIPTION')}
            />
          )
        }
      </Loaded>
    </View>
  );
}

interface AttachmentListItemProps {
  description: string;
  onOpenInNewWindowPress: () => void;
  onDownloadPress: () => void;
}

function AttachmentListItem({ description, onOpenInNewWindowPress, onDownloadPress }: AttachmentListItemProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <Text color="GRAY_DARK" style={styles.name}>
        {description}
      </Text>
      <IconButton
        icon="ben-export"
        size={24}
        color={colors.PRIMARY}
        label={`${t('SCHEDULE_HISTORY.OPEN')}: ${description}`}
        onPress={onOpenInNewWindowPress}
      />
      <IconButton
        icon="download"
        size={24}
        color={colors.PRIMARY}
        label={`${t('COMMON.DOWNLOAD')}: ${description}`}
        onPress={onDownloadPress}
      />
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  block: { gap: 8, padding: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    paddingLeft: 16,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
  name: { flex: 1 },
}));
