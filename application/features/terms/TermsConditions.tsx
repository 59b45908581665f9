import { View } from 'react-native';

import { COMPANY_LINKS } from '@/core/brand';
import { t } from '@/core/translations';
import { createStyles, CustomHeader, Layout, openLink, Text } from '@/design-system';
import { goBack } from '@/navigation/moves';

import { TermsText } from './TermsText';

/** A link of the text. Not every brand has all the pages: then it leads nowhere. */
const link = (address?: string) => (
  <Text
    size={14}
    color="BLUE_TEXT"
    textDecoration="underline"
    onPress={address ? () => openLink(address) : undefined}
  />
);

const spans = {
  1: <Text size={14} weight={700} />,
  2: link((COMPANY_LINKS as Partial<Record<string, string>>).CORVANE_SELLS),
  3: link(COMPANY_LINKS.PRIVACY_EMAIL),
};

export const TermsConditions = () => <LayoutTermsConditions />;

export function LayoutTermsConditions() {
  const styles = useStyles();
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('COMPONENTS.TERMS_MODAL.TERMS_AND_CONDITIONS_USE')} leftButtonAction={goBack} />}
    >
      <View style={styles.card}>
        <TermsText size={14} lineHeight={24.5} color="GRAY_DARK" components={spans} />
      </View>
    </Layout>
  );
}

const useStyles = createStyles((colors) => ({
  card: { gap: 24.5, margin: 16, padding: 24, borderRadius: 8, backgroundColor: colors.WHITE },
}));
