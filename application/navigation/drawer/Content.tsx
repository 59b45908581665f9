import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { LogoutCardButton, SignOutDialog } from '@/features/sign-out';

/** What the profile drawer shows. */
export function Content() {
  const [isSigningOut, setIsSigningOut] = useState(false);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <LogoutCardButton handleShowLogoutModal={() => setIsSigningOut(true)} />
      <SignOutDialog visible={isSigningOut} onDismiss={() => setIsSigningOut(false)} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, padding: 16 },
});
