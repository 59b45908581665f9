import { View } from 'react-native';

import { t } from '@/core/translations';
import {
  Button,
  Checkbox,
  createStyles,
  CrvDivider,
  CustomHeader,
  Layout,
  Loading,
  MessageDialog,
  NoticeText,
  Text,
} from '@/design-system';

import { ProviderCard } from './components/ProviderCard';
import { CdTipoAltSubstEnum, type Notice } from './NoticesServiceHttp';
import { useNoticesScreenController } from './useNoticesScreenController';

/** Shows the holder one notice after the other; each has to be acknowledged. */
export function NoticesScreen({ route }: { route: { params?: { carried?: string } } }) {
  const styles = useStyles();
  const controller = useNoticesScreenController(route.params);
  const { notice, current, total, isPausing, accepted, isConfirming } = controller;
  if (!notice) return null;
  if (isPausing) {
    return (
      <Layout disableScrollView header={<CustomHeader />}>
        <View style={styles.pause}>
          <Loading variation="secondary" text={t('COMMON.LOADING')} />
        </View>
      </Layout>
    );
  }
  return (
    <>
      <Layout
        // The next notice begins at its top.
        key={current}
        isBusy={isConfirming}
        backgroundColor="GRAY_20"
        header={
          <CustomHeader
            title={total === 1 ? t('NOTICES.TITLE.SINGLE') : t('NOTICES.TITLE.MULTIPLE', { current, total })}
          />
        }
        footer={
          <View style={styles.footer}>
            <Checkbox
              text={t('NOTICES.CHECKBOX.TITLE')}
              textSize={16}
              isChecked={accepted}
              ignoreDefaultChecking
              onPress={controller.handleAgreeStatement}
              error={controller.isCheckboxError ? t('NOTICES.CHECKBOX.FIELD_REQUIRED') : undefined}
            />
            <Button mode="contained" loading={isConfirming} onPress={controller.handleConfirmStatement}>
              {t('COMMON.CONFIRM')}
            </Button>
          </View>
        }
      >
        <Content notice={notice} />
      </Layout>
      <MessageDialog
        visible={controller.hasFailed}
        title={t('NOTICES.MODAL.TITLE')}
        iconType="info-filled"
        heading={t('NOTICES.MODAL.SUBTITLE')}
        text={t('NOTICES.MODAL.DESCRIPTION')}
      >
        <Button mode="contained" onPress={controller.handleConfirmStatement}>
          {t('NOTICES.MODAL.BUTTONS.TRY_AGAIN')}
        </Button>
        <Button mode="outlined" onPress={controller.handleGoHome}>
          {t('NOTICES.MODAL.BUTTONS.GO_HOME')}
        </Button>
      </MessageDialog>
    </>
  );
}

function Content({ notice }: { notice: Notice }) {
  const { prestadorAtual, prestadorSubstituto, cdTipoAltSubst } = notice;
  const isReplacement = cdTipoAltSubst === CdTipoAltSubstEnum.REPLACEMENT_REDUCTION;
  return (
    <View style={useStyles().content}>
      <Text size={16} weight={600} color="GRAY_TEXT">
        {t('NOTICES.SUBTITLE')}
      </Text>
      <NoticeText html={notice.dsComunicado} />
      {prestadorAtual && <ProviderCard provider={prestadorAtual} date={notice.dtEncerramentoAtendimento} />}
      <Text size={16} lineHeight={24} color="GRAY_DARK">
        {t('NOTICES.INFO')}
      </Text>
      {prestadorSubstituto && (
        <ProviderCard isSubstitute provider={prestadorSubstituto} date={notice.dtInicioAtendSubstituto} />
      )}
      <CrvDivider />
      <Text size={12} lineHeight={20} color="GRAY_TEXT">
        {t(isReplacement ? 'NOTICES.OBS_REPLACEMENT_REDUCTION' : 'NOTICES.OBS_URGENT_DELETION')}
      </Text>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  content: { padding: 16, gap: 16 },
  footer: { gap: 8 },
  pause: { flex: 1, justifyContent: 'center', backgroundColor: colors.PRIMARY },
}));
