import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CustomHeader, Images, Layout, ListEmptyState, Picture, useTheme, WebPage } from '@/design-system';
import { useCanOpen } from '@/features/embed';
import { goBack } from '@/navigation/moves';

/** The outside page with what the member may add to the plan. */
export function AddtionalCoveragesScreen({ route }: { route: { params?: { url?: string } } }) {
  const { colors } = useTheme();
  const url = route.params?.url;
  const [canOpen, fail] = useCanOpen(url);
  const band = { title: t('ADDITIONAL_COVERAGES.TITLE'), style: { backgroundColor: colors.COMPANY_COLOR } };

  if (canOpen === false) {
    return (
      <Layout emptyStateCentralize header={<CustomHeader {...band} rightButtonAction={goBack} />}>
        <View style={styles.middle}>
          <EmptyState buttonAction={goBack} />
        </View>
      </Layout>
    );
  }
  return (
    <Layout disableScrollView header={<CustomHeader {...band} leftButtonAction={goBack} />}>
      {canOpen && url ? <WebPage url={url} title={band.title} acceptsOtherSites onFail={fail} /> : null}
    </Layout>
  );
}

export function EmptyState({ buttonAction }: { buttonAction?: () => void }) {
  const { colors } = useTheme();
  return (
    <ListEmptyState.Container style={[styles.card, { borderColor: colors.GRAY_DIVIDER }]}>
      <ListEmptyState.Title>{t('ADDITIONAL_COVERAGES.EMPTY_STATE.TITLE')}</ListEmptyState.Title>
      <ListEmptyState.Text>{t('ADDITIONAL_COVERAGES.EMPTY_STATE.DESCRIPTION')}</ListEmptyState.Text>
      {buttonAction && (
        <ListEmptyState.ContainedButton onPress={buttonAction}>
          {t('ADDITIONAL_COVERAGES.EMPTY_STATE.ACTION')}
        </ListEmptyState.ContainedButton>
      )}
      <Picture image={Images.viriZuvozudazUdoveRaduz} alt="" style={styles.picture} />
    </ListEmptyState.Container>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', padding: 16 },
  card: { overflow: 'hidden', paddingBottom: 0, borderWidth: 1 },
  picture: { alignSelf: 'center', marginBottom: -24 },
});
