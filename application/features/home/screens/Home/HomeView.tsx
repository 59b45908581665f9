import { StyleSheet, View } from 'react-native';

import { Aside, Layout } from '@/design-system';
import { DotareBottomDrawer } from '@/features/family-doctor';

import { DigitalInvoice } from '../../components/DigitalInvoice';
import { NotificationPrompt } from '../../notification-prompt';
import { sections } from '../../sections';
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
          {sections.map((Section, place) => (
            <Aside key={place}>
              <Section />
            </Aside>
          ))}
        </View>
      </Layout>
      <Aside>
        <DigitalInvoice />
      </Aside>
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
