import { StyleSheet, View } from 'react-native';

import { Layout } from '@/design-system';
import { DotareBottomDrawer } from '@/features/family-doctor';

import { NotificationPrompt } from '../../notification-prompt';
import { overlays, sections } from '../../pieces';
import { HomeHeader } from './HomeHeader';
import type { useHomeViewModel } from './useHomeViewModel';

export function HomeView({
  isFirstAccess,
  welcome,
  handleGotItWelcomeMessage,
  handleCloseWelcomeMessage,
}: ReturnType<typeof useHomeViewModel>) {
  return (
    <>
      <Layout showFooterLabels>
        <HomeHeader />
        <View style={styles.sections}>
          {sections.map(({ name, Component }) => Component && <Component key={name} />)}
        </View>
      </Layout>
      {overlays.map(({ name, Component }) => Component && <Component key={name} />)}
      {isFirstAccess && NotificationPrompt && <NotificationPrompt />}
      <DotareBottomDrawer
        modalRef={welcome.dotareWelcomeDrawerRef}
        onClosePress={handleCloseWelcomeMessage}
        onGotItPress={handleGotItWelcomeMessage}
        isGotItPending={welcome.handleGotItWelcomeMessageMutation.isPending}
        onNeedHelpPress={welcome.handleDotareHomeNeedHelpPress}
        faqLinkIsPending={welcome.isPendingGetFaqUrl}
      />
    </>
  );
}

const styles = StyleSheet.create({ sections: { paddingTop: 24, gap: 12 } });
