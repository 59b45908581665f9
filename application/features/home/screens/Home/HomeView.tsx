import { memo, useDeferredValue, useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Aside, Layout } from '@/design-system';
import { DotareBottomDrawer } from '@/features/family-doctor';
import { EletronicBillModals, goToMyInvoices } from '@/features/financial';
import { useHomeDetails } from '@/features/home-data';

import { NotificationPrompt } from '../../notification-prompt';
import { sections } from '../../sections';
import { HomeHeader } from './HomeHeader';
import type { useHomeViewModel } from './useHomeViewModel';

const FIRST = 3;
/** So many sections load at once. The last of them are the next appointments. */
const AT_ONCE = 4;
const PATIENCE = 4000;

const draw = (Section: ComponentType, place: number) => (
  <Aside key={place}>
    <Section />
  </Aside>
);

/**
 * The sections that nobody sees yet. They wait for the appointments, at most `PATIENCE`, so that these come first on a
 * slow network.
 */
function HeldBackSections() {
  const { isHomeDataLoading } = useHomeDetails();
  const [isTheirTurn, setIsTheirTurn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTheirTurn(true), isHomeDataLoading ? PATIENCE : 0);
    return () => clearTimeout(timer);
  }, [isHomeDataLoading]);
  return isTheirTurn && sections.slice(AT_ONCE).map(draw);
}

/** What stands below the first screenful is drawn after it. */
function LowerSections() {
  return (
    useDeferredValue(true, false) && (
      <>
        {sections.slice(FIRST, AT_ONCE).map(draw)}
        <HeldBackSections />
      </>
    )
  );
}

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
