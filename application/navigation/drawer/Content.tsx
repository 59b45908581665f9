import { useState, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Icon, ListOptions, Text, useTheme } from '@/design-system';
import { LogoutCardButton, SignOutDialog } from '@/features/sign-out';

import { laterPiece } from '../laterPiece';
import { useContentController } from './useContentController';
import { WalletCard } from './WalletCard';

const CircularProgress = laterPiece(() => import('./CircularProgress'), 'CircularProgress');
const TrevanseCard = laterPiece(() => import('@/features/refer-a-friend'), 'TrevanseCard');

/** The content of the profile drawer. */
export function Content() {
  const { colors } = useTheme();
  const {
    isWithoutRight,
    buttonsItems,
    shouldShowAlert,
    progress = 0,
    isDrawerOpen,
    options,
    canceledContract,
  } = useContentController();
  const [isSigningOut, setIsSigningOut] = useState(false);
  // If a link opens another screen, the drawer closes. The question would stay open in it, where nobody sees it.
  if (isSigningOut && !isDrawerOpen) setIsSigningOut(false);
  const alert = progress === 100 ? 'COMPLETE_PROFILE' : 'INCOMPLETE_PROFILE';
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <WalletCard />
      {isWithoutRight && (
        <Notice icon={<Icon name="info-outlined" size={22} color={colors.PRIMARY_50} />}>
          <Text size={14} color="ALERT_TEXT">
            {t('ACCOUNT_OPTIONS.NO_RIGHT_ALERT')}
          </Text>
        </Notice>
      )}
      {buttonsItems.length > 0 && (
        <View style={styles.row}>
          {buttonsItems.map(({ label, icon, onPress }) => (
            <Pressable
              key={label}
              role="button"
              onPress={onPress}
              style={({ pressed }) => [styles.tile, { backgroundColor: colors.WHITE }, pressed && styles.pressed]}
            >
              <Icon name={icon} size={24} color={colors.PRIMARY} />
              <Text size={12} center color="BLACK_TEXT">
                {label}
              </Text>
            </Pressable>
          ))}
        </View>
      )}
      {shouldShowAlert && (
        <Notice
          icon={
            <View style={styles.ring}>
              <CircularProgress progress={progress} delay={250} isOpen={isDrawerOpen} />
            </View>
          }
        >
          <Text size={16} bold color="PRIMARY_800">
            {t(`PROFILE_CHANGE_DATA.ALERT_PROGRESS.${alert}.TITLE`)}
          </Text>
          <Text size={14} color="PRIMARY_800">
            {t(`PROFILE_CHANGE_DATA.ALERT_PROGRESS.${alert}.DESCRIPTION`)}
          </Text>
        </Notice>
      )}
      <View style={styles.footer}>
        {options.length > 0 && <ListOptions options={options} />}
        <View style={styles.end}>
          {!canceledContract.isCancelled && <TrevanseCard />}
          <LogoutCardButton handleShowLogoutModal={() => setIsSigningOut(true)} />
        </View>
      </View>
      <SignOutDialog visible={isSigningOut} onDismiss={() => setIsSigningOut(false)} />
    </ScrollView>
  );
}

function Notice({ icon, children }: { icon: ReactNode; children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.notice, { backgroundColor: colors.ALERT_BACKGROUND, borderColor: colors.BLACK_10 }]}>
      {icon}
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  row: { flexDirection: 'row', gap: 8 },
  tile: { flex: 1, alignItems: 'center', gap: 4, padding: 12, borderRadius: 12 },
  pressed: { opacity: 0.75 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderWidth: 1, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  ring: { width: 40, height: 40 },
  footer: { flexGrow: 1, gap: 80 },
  end: { gap: 16, marginTop: 'auto' },
});
