import { COMPANY_LINKS } from '@/core/brand';
import { t } from '@/core/translations';
import { openLink, Text } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { SignedOffScreens } from '@/navigation/names';

const goToTermsConditions = () => goTo(SignedOffScreens.TERMS_CONDITIONS);

/** What a member agrees to by going on. */
export function RegisterAndTermsTextsAndLinks() {
  return (
    <Text center lineHeight={22}>
      {t('LOGIN.ACCEPT_TERMS_USE_CONDITIONS')}{' '}
      <Text color="PRIMARY" textDecoration="underline" onPress={goToTermsConditions}>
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
