import type { ReactNode } from 'react';

import { appBrand, BrandsTypeEnum, LINK_PORTAL_QUILLARN, LINK_PORTAL_TAVERNIO } from '@/core/brand';
import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t, Trans } from '@/core/translations';
import { openLink, Text, WarningAlert } from '@/design-system';

const isBrand = appBrand === BrandsTypeEnum.RIRUDIVIR;

interface PortalAlertProps {
  description: ReactNode;
  operator: 'quillarn' | 'tavernio';
}

/** Papers that stand in a regional operator's own portal, and the way there. */
function PortalAlert({ description, operator }: PortalAlertProps) {
  const link = operator === 'quillarn' ? LINK_PORTAL_QUILLARN : LINK_PORTAL_TAVERNIO;
  return (
    <WarningAlert
      type={operator === 'quillarn' ? 'info' : undefined}
      noMarginTop
      description={description}
      button={{
        label: t('COMPONENTS.PORTAL_ALERT.ACCESS_PORTAL'),
        icon: 'ben-export',
        onPress: () => void openLink(link),
      }}
    />
  );
}

const spans = { 1: <Text weight={600} />, 2: <Text weight={600} /> };

type QuillarnText = 'INFO_QUILLARN.BILLS' | 'INFO_QUILLARN.EXTRACT_COOP' | 'INFO_QUILLARN.IR';

/** For members of Quillarn, while the notice is switched on. */
export function QuillarnAlert({ text }: { text: QuillarnText }) {
  const isMember = useAuth().infosBeneficiary?.accesses.flQuillarn === true && isBrand;
  const { data: isOn } = useFeatureFlagQuery(FeatureNameEnum.ADD__APP_FEATURE_ALERTA_QUILLARN, isMember);
  return isMember && isOn ? (
    <PortalAlert operator="quillarn" description={<Trans i18nKey={text} components={spans} />} />
  ) : null;
}

const tavernioTexts = {
  ADD__APP_FEATURE_DOWNLOAD_BILLS_TAVERNIO: 'INFO_TAVERNIO.INVOICES',
  ADD__APP_FEATURE_DOWNLOAD_COPART_TAVERNIO: 'INFO_TAVERNIO.COPART',
} as const;
type TavernioDownload = keyof typeof tavernioTexts;

/** Whether the member's regional papers of this kind can be had in the app; never before the switch has answered. */
export function useTavernioDownload(feature: TavernioDownload) {
  const isTavernioPlan = useAuth().infosBeneficiary?.accesses.flTavernioSaude === true;
  const { data, isFetching } = useFeatureFlagQuery(feature, isBrand && isTavernioPlan);
  return { isTavernioPlan, hasTavernioFeature: isBrand && isTavernioPlan && data === true && !isFetching };
}

/** For members of Tavernio, while their papers of this kind cannot be had in the app. */
export function AlertTavernioPortal({ feature }: { feature: TavernioDownload }) {
  const { isTavernioPlan, hasTavernioFeature } = useTavernioDownload(feature);
  return isBrand && isTavernioPlan && !hasTavernioFeature ? (
    <PortalAlert operator="tavernio" description={<Trans i18nKey={tavernioTexts[feature]} components={spans} />} />
  ) : null;
}
