import { COMPANY_LINKS } from '@/core/brand';
import { t } from '@/core/translations';
import { openLink, Text } from '@/design-system';
import { TermsModal } from '@/features/sign-in';
import { goTo } from '@/navigation/moves';
import { SignedOffScreens } from '@/navigation/names';

import type { useTermsGate } from './useTermsGate';

/** The terms as a dialog, for members who have not accepted them on this phone, and as a line with links. */
export function TermsBox({ gate }: { gate: Omit<ReturnType<typeof useTermsGate>, 'submit'> }) {
  return (
    <>
      <TermsModal
        visible={gate.isAsking}
        onDismiss={gate.close}
        onAcceptTerms={gate.accept}
        resetFormData={gate.refuse}
      />
      <RegisterAndTermsTextsAndLinks />
    </>
  );
}

export function RegisterAndTermsTextsAndLinks() {
  return (
    <Text center lineHeight={22}>
      {t('LOGIN.ACCEPT_TERMS_USE_CONDITIONS')}{' '}
      <Text color="PRIMARY" textDecoration="underline" onPress={() => goTo(SignedOffScreens.TERMS_CONDITIONS)}>
        {t('LOGIN.TERMS_USE_CONDITIONS')}
      </Text>
      {' e '}
      <Text color="PRIMARY" textDecoration="underline" onPress={() => void openLink(COMPANY_LINKS.PRIVACY_POLICY)}>
        {t('LOGIN.PRIVACY_POLICY')}
      </Text>
      .
    </Text>
  );
}
