import { Pressable, StyleSheet, View } from 'react-native';

import { useCanceledContract } from '@/core/session';
import { t } from '@/core/translations';
import { CanceledWarning, Icon, IconButton, Text, Title, TouchReach, useLargeLetters, useTheme } from '@/design-system';

import { laterPiece } from '../laterPiece';
import { Tooltip } from './Tooltip';
import { useWalletController } from './useWalletController';

const FooterDodirOv = laterPiece(() => import('@/features/member-card'), 'FooterDodirOv');

/** Shows whose data the app shows, and lets the member choose somebody else. */
export function WalletCard() {
  const { colors } = useTheme();
  const isStacked = useLargeLetters();
  const controller = useWalletController();
  const { name, initials, kind, planType, cardModel, handleChangePlan } = controller;
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={controller.handleTooltipClose}
      style={[styles.card, { backgroundColor: colors.WHITE }]}
    >
      <View style={[styles.header, isStacked && styles.stacked]}>
        <View style={[styles.avatar, { backgroundColor: colors.PRIMARY_700 }]}>
          <Text aria-hidden size={26} color="WHITE" maxFontSizeMultiplier={1}>
            {initials}
          </Text>
        </View>
        <View style={!isStacked && styles.column}>
          <View style={styles.line}>
            <View style={styles.kind}>
              <Text size={10} bold color="BLACK_TEXT">
                {kind}
              </Text>
              {kind && planType ? <View style={[styles.dot, { backgroundColor: colors.PRIMARY_700 }]} /> : null}
              <Text size={10} bold color="BLACK_TEXT">
                {planType}
              </Text>
            </View>
            <IconButton
              borderless
              icon="info-outlined"
              size={16}
              color={colors.PRIMARY}
              label={t('ACCOUNT_OPTIONS.SOCIAL_NAME')}
              onPress={controller.handleInfoPress}
            />
            <Tooltip visible={controller.tooltipVisible} text={t('ACCOUNT_OPTIONS.SOCIAL_NAME_INFO')} />
          </View>
          <Title before={t('PROFILE_DRAWER.TITLE')} size={16} bold color="BLACK_TEXT">
            {name}
          </Title>
          <Pressable
            role="button"
            onPress={handleChangePlan}
            style={({ pressed }) => [styles.change, pressed && styles.pressed]}
          >
            <TouchReach />
            <Text size={12} bold color="PRIMARY">
              {t('COMMON.ALTER_BENEFICIARY')}
            </Text>
            <Icon name="chevron-right-outlined" size={16} color={colors.PRIMARY} />
          </Pressable>
        </View>
      </View>
      <Cancellation />
      <View style={[styles.footer, { backgroundColor: colors.PRIMARY }]}>
        <FooterDodirOv height={24} numberModelWallet={cardModel} />
      </View>
    </Pressable>
  );
}

function Cancellation() {
  const { isCancelled, cancellationDate } = useCanceledContract();
  if (!isCancelled) return null;
  return (
    <View style={styles.notice}>
      <CanceledWarning cancellationDate={cancellationDate} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The hint hangs over the cards below, so this card must lie above them.
  card: { borderRadius: 12, zIndex: 1 },
  header: { flexDirection: 'row', gap: 12, padding: 16, zIndex: 1 },
  stacked: { flexDirection: 'column' },
  avatar: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  column: { flex: 1, minHeight: 90, justifyContent: 'space-between', gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, zIndex: 1 },
  kind: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  dot: { width: 4, height: 4, borderRadius: 2 },
  change: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: 24 },
  pressed: { opacity: 0.75 },
  notice: { paddingHorizontal: 16, paddingBottom: 12 },
  footer: { height: 24, borderBottomLeftRadius: 12, borderBottomRightRadius: 12, overflow: 'hidden' },
});
