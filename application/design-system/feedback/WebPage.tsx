import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebFrame } from '@/core/platform/webFrame';
import { useAuth } from '@/core/session';
import { personKey } from '@/core/storage';
import { t } from '@/core/translations';

import { Loading } from '../foundation/Loading';

/** A web page inside the app, which says that it loads for as long as there is nothing else to see. */
export function WebPage({ style, ...page }: Omit<ComponentProps<typeof WebFrame>, 'onLoaded' | 'visitor'>) {
  const [isThere, setIsThere] = useState(false);
  const visitor = personKey(useAuth().selectedBeneficiary);
  return (
    <View style={styles.area}>
      <WebFrame {...page} visitor={visitor} onLoaded={() => setIsThere(true)} style={[styles.page, style]} />
      {!isThere && (
        <View style={styles.wait}>
          <Loading text={t('COMMON.LOADING')} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, width: '100%' },
  page: { flex: 1, width: '100%' },
  wait: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
