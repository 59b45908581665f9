import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOpening } from '@/core/query';
import { RegisterEvent } from '@/core/reporting';
import { useAuth, useCanceledContract } from '@/core/session';
import { t } from '@/core/translations';
import { BeneficiaryTypesEnum } from '@/core/vocabulary';
import {
  AlertInfo,
  CardListItem,
  CustomHeader,
  Icon,
  Images,
  Layout,
  Link,
  openLink,
  Picture,
  Spinner,
  Text,
  useTheme,
  type IconName,
} from '@/design-system';
import { addressIn } from '@/features/links';
import { goBack, goTo } from '@/navigation/moves';
import { Navigators, ReimbursementNavigatorsEnum, ReimbursementScreensEnum } from '@/navigation/names';

import { ReimbursementMenuTaggingEnum as Events } from '../kit/events';
import { Header } from '../kit/Header';
import { reimbursementService } from '../kit/ReimbursementService';
import { flows } from './flows';

interface ReimbursementMenuItem {
  icon: IconName;
  text: string;
  navigator: keyof typeof flows | (string & {});
  screen: string;
  isForHolders?: boolean;
  showWhenCanceled?: boolean;
  event?: string;
}

const entries: ReimbursementMenuItem[] = [
  {
    icon: 'currency-exchange-filled',
    text: 'Solicitar reembolso',
    navigator: ReimbursementNavigatorsEnum.REIMBURSEMENT_REQUEST_NAVIGATOR,
    screen: ReimbursementScreensEnum.REIMBURSEMENT_TERMS,
    isForHolders: true,
    showWhenCanceled: true,
    event: Events.ACCESS_SOLICITATION_REIMBURSEMENT,
  },
  {
    icon: 'content-paste-filled',
    text: 'Solicitar prévia de reembolso',
    navigator: ReimbursementNavigatorsEnum.REIMBURSEMENT_PREVIEW_REQUEST_NAVIGATOR,
    screen: ReimbursementScreensEnum.REIMBURSEMENT_TERMS,
    isForHolders: true,
  },
  {
    icon: 'manage-search-filled',
    text: 'Consultar reembolso',
    navigator: ReimbursementNavigatorsEnum.REIMBURSEMENT_CONSULT_NAVIGATOR,
    screen: ReimbursementScreensEnum.SEARCH_CONSULT_REIMBURSEMENT,
    showWhenCanceled: true,
    event: Events.ACESS_CONSULT_REIMBURSEMENT,
  },
  {
    icon: 'content-paste-search-filled',
    text: 'Consultar prévia de reembolso',
    navigator: ReimbursementNavigatorsEnum.REIMBURSEMENT_PREVIEW_CONSULT_NAVIGATOR,
    screen: ReimbursementScreensEnum.SEARCH_PREVIEW_CONSULT_REIMBURSEMENT,
    event: Events.ACESS_PREVIEW_CONSULT_REIMBURSEMENT,
  },
  {
    icon: 'document-scanner-filled',
    text: 'Envio de documentos complementares de reembolso',
    navigator: ReimbursementNavigatorsEnum.REIMBURSEMENT_SEND_COMPLEMENTARY_DOCUMENTS_NAVIGATOR,
    screen: ReimbursementScreensEnum.REIMBURSEMENT_TERMS,
    isForHolders: true,
    showWhenCanceled: true,
    event: Events.ACESS_SEND_COMPLEMENTARY_DOCUMENTS_REIMBURSEMENT,
  },
];

/** The menu of reimbursement: what the chosen beneficiary may do, as far as the app has it. */
export function ServiceSelection() {
  const { selectedBeneficiary } = useAuth();
  const { isCancelled } = useCanceledContract();
  const isHolder = selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER;
  const offered = entries.filter(
    ({ navigator, isForHolders, showWhenCanceled }) =>
      navigator in flows && (isHolder || !isForHolders) && (!isCancelled || showWhenCanceled),
  );
  const open = ({ navigator, screen, event }: ReimbursementMenuItem) => {
    if (event) void RegisterEvent(event, { canal_origem: 'app' });
    goTo(Navigators.REIMBURSEMENT_NAVIGATOR, navigator, { screen });
  };
  return (
    <Layout
      backgroundColor="GRAY_20"
      scrollFab
      header={<CustomHeader title={t('REIMBURSEMENT.HOLDER_SHORTCUT')} leftButtonAction={goBack} />}
    >
      <Header isBelowTitle text={t('REIMBURSEMENT.SELECTION_HEADER')} />
      <View style={styles.list}>
        {isHolder && <OrientationGuideBanner />}
        {offered.map((entry) => (
          <CardListItem
            key={entry.text}
            text={entry.text}
            icon={entry.icon}
            iconSize={24}
            onPress={() => open(entry)}
          />
        ))}
      </View>
    </Layout>
  );
}

function OrientationGuideBanner() {
  const { colors } = useTheme();
  const [hasFailed, setHasFailed] = useState(false);
  const { open, isOpening } = useOpening(
    async () => {
      setHasFailed(false);
      const url = addressIn(await reimbursementService().getPpoReimbursementGuide());
      if (!url) throw new Error('The guide to reimbursements has no address.');
      return () => openLink(url);
    },
    () => setHasFailed(true),
  );
  const color = isOpening ? 'GRAY_SCALE_600' : 'PRIMARY_DARK';
  return (
    <View style={[styles.banner, { backgroundColor: colors.EXAM_SHADE_4P }]}>
      <Icon name="help-outline-filled" size={22} color={colors.PRIMARY_DARK} />
      <View style={styles.guide}>
        <Text color="PRIMARY_DARK">{t('REIMBURSEMENT.ORIENTATION_GUIDE')}</Text>
        <View style={styles.link}>
          <Link color={color} textDecoration="underline" disabled={isOpening} onPress={open}>
            {t('COMPONENTS.MANUAL_ALERT.BANNER_LINK')}
          </Link>
          {isOpening && <Spinner size={14} color={colors[color]} />}
        </View>
      </View>
      <Picture image={Images.accessManual.logo} alt="" style={styles.picture} />
      {hasFailed && (
        <AlertInfo
          type="error"
          title={t('REIMBURSEMENT.ORIENTATION_ERROR.TITLE')}
          description={t('REIMBURSEMENT.ORIENTATION_ERROR.DESCRIPTION')}
          onHideCallback={() => setHasFailed(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, padding: 16 },
  banner: { flexDirection: 'row', gap: 12, paddingVertical: 14, paddingHorizontal: 16, borderRadius: 8 },
  // leaves the picture its corner
  guide: { flex: 1, gap: 4, paddingRight: 72 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { position: 'absolute', right: 0, bottom: 0 },
});
