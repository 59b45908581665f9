import { LINK_PORTAL_QUILLARN, LINK_PORTAL_TAVERNIO } from '@/core/brand';
import { t, Trans, type TextKey } from '@/core/translations';
import { openLink, Text, WarningAlert } from '@/design-system';

import { useRegional } from './useRegional';

const spans = { 1: <Text weight={600} />, 2: <Text weight={600} /> };

/** Papers that stand in a regional operator's own portal, and the way there. */
function PortalAlert({ text, operator }: { text: TextKey; operator: 'quillarn' | 'tavernio' }) {
  const link = operator === 'quillarn' ? LINK_PORTAL_QUILLARN : LINK_PORTAL_TAVERNIO;
  return (
    <WarningAlert
      type={operator === 'quillarn' ? 'info' : undefined}
      noMarginTop
      description={<Trans i18nKey={text} components={spans} />}
      button={{
        label: t('COMPONENTS.PORTAL_ALERT.ACCESS_PORTAL'),
        icon: 'ben-export',
        onPress: () => void openLink(link),
      }}
    />
  );
}

type QuillarnText = 'INFO_QUILLARN.BILLS' | 'INFO_QUILLARN.EXTRACT_COOP' | 'INFO_QUILLARN.IR';

/** For members of Quillarn, while the notice is switched on. */
export function QuillarnAlert({ text }: { text: QuillarnText }) {
  return useRegional('quillarnNotice').isOn ? <PortalAlert operator="quillarn" text={text} /> : null;
}

const tavernioTexts = { billDocuments: 'INFO_TAVERNIO.INVOICES', extractDocuments: 'INFO_TAVERNIO.COPART' } as const;

/** For members of Tavernio, while their papers of this kind cannot be had in the app. */
export function AlertTavernioPortal({ papers }: { papers: keyof typeof tavernioTexts }) {
  const { isMember, isOn } = useRegional(papers);
  return isMember && !isOn ? <PortalAlert operator="tavernio" text={tavernioTexts[papers]} /> : null;
}

/** Statements of Tavernio are never in the app. */
export function TavernioStatementAlert() {
  return useRegional('statementNotice').isOn ? <PortalAlert operator="tavernio" text="INFO_TAVERNIO.IR" /> : null;
}
