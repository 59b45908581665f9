import { StyleSheet, View } from 'react-native';

import { Aside, Layout } from '@/design-system';
import { DotareBottomDrawer } from '@/features/family-doctor';

import { NotificationPrompt } from '../../notification-prompt';
import { overlays, sections, type Piece } from '../../pieces';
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
          <Pieces of={sections} />
        </View>
      </Layout>
      <Pieces of={overlays} />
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

function Pieces({ of: pieces }: { of: Piece[] }) {
  return pieces.map(
    ({ name, Component }) =>
      Component && (
        <Aside key={name}>
          <Component />
        </Aside>
      ),
  );
}

const styles = StyleSheet.create({ sections: { paddingTop: 24, gap: 12 } });
