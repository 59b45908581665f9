import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PortalHost, PortalProvider } from 'react-native-teleport';

import { openOverlays } from '@/navigation/openOverlays';

import '../foundation/spaceKey';
import { notesPresses } from '../foundation/wayBack';
import { noteTap, SecondTap } from './SecondTap';
import { KeepWindowInsets } from './WindowInsets';

/**
 * Wraps the app once, right inside the safe area and around everything else.
 * What floats over the screens lies lowest, then dialogs, drawers and sheets in the order they open,
 * then toasts.
 */
export function OverlayProvider({ children }: { children: ReactNode }) {
  const covered = useSyncExternalStore(openOverlays.subscribe, openOverlays.any, openOverlays.any);
  return (
    <PortalProvider>
      <KeepWindowInsets>
        <View testID="taps" style={styles.fill} onStartShouldSetResponderCapture={noteTap} {...notesPresses}>
          {/* screen readers must not reach the screen under an open dialog */}
          <View
            style={styles.fill}
            aria-hidden={covered}
            importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}
          >
            {children}
            <PortalHost name="floating" style={styles.host} />
          </View>
          <PortalHost name="overlay" style={styles.host} />
          <PortalHost name="toast" style={styles.host} />
          <SecondTap />
        </View>
      </KeepWindowInsets>
    </PortalProvider>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  host: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
