/*
 * Puts the home together: the header, the sections in two waves, and the dialogs that lie over
 * them. The first three sections are drawn at once and the rest in a deferred render. The view
 * model's values reach just the welcome drawer and the notification dialog, while the memoised
 * part takes no props and stays untouched by them.
 */
import { memo, useDeferredValue, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Aside, Layout } from '@/design-system';
import { DotareBottomDrawer } from '@/features/family-doctor';
import { EletronicBillModals, goToMyInvoices } from '@/features/financial';

import { NotificationPrompt } from '../../notification-prompt';
import { sections } from '../../sections';
import { HomeHeader } from './HomeHeader';
import type { useHomeViewModel } from './useHomeViewModel';

const FIRST = 3;

/**
 * The place serves as key. It starts at 0 again for the lower sections, which is no clash because
 * they are children of another component.
 */
const draw = (Section: ComponentType, place: number) => (
  <Aside key={place}>
    <Section />
  </Aside>
);

/** What stands below the first screenful is drawn after it. */
const LowerSections = () => useDeferredValue(true, false) && sections.slice(FIRST).map(draw);

/**
 * Doesn't depend on the view model, so that the home isn't drawn anew for everything that decides where the member is
 * led.
 */
const Pieces = memo(function Pieces() {
  return (
    <>
      <Layout showFooterLabels>
        <HomeHeader />
        <View style={styles.sections}>
          {sections.slice(0, FIRST).map(draw)}
          <LowerSections />
        </View>
      </Layout>
      <Aside>
        <EletronicBillModals onGoToMyInvoices={goToMyInvoices} />
      </Aside>
    </>
  );
});

/**
 * The notification dialog needs both a first access and a build for which it exists, as its import
 * may be undefined. The drawer stays mounted, since it is handled through a ref.
 */
export function HomeView({
  isFirstAccess,
  welcome,
  handleGotItWelcomeMessage,
  handleCloseWelcomeMessage,
}: ReturnType<typeof useHomeViewModel>) {
  return (
    <>
      <Pieces />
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
