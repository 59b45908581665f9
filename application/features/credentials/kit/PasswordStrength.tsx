import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Icon, Text, useTheme } from '@/design-system';

import { criteria, strengthOf } from '../rules/password';

/** How far a new password is; while it is being typed, what it must have. */
export function PasswordStrength({ password, isFocused }: { password: string; isFocused: boolean }) {
  const { colors } = useTheme();
  const strength = strengthOf(password);
  const isWeak = strength < 100;
  const color = isWeak ? 'RED_MID' : 'PRIMARY';
  return (
    <View style={styles.block}>
      <View style={[styles.track, { backgroundColor: colors.GRAY_DISABLED }]}>
        <View style={[styles.fill, { width: `${strength}%`, backgroundColor: colors[color] }]} />
      </View>
      {password ? (
        <Text size={12} color={color} aria-live="polite">
          {t(isWeak ? 'SET_PASSWORD.WEAK_PASSWORD' : 'SET_PASSWORD.EXCELLENT_PASSWORD')}
        </Text>
      ) : null}
      {isFocused && (
        <View style={styles.block}>
          <Text color="GRAY_PLACEHOLDER">{t('SET_PASSWORD.PASSWORD_MUST_HAVE')}</Text>
          {criteria.map(({ title, isMet }) => (
            <RequirementBox key={title} title={t(title)} done={isMet(password)} startVerification={password !== ''} />
          ))}
        </View>
      )}
    </View>
  );
}

interface RequirementBoxProps {
  title: string;
  done: boolean;
  /** The member has typed something. */
  startVerification: boolean;
}

const RequirementBox = memo(function RequirementBox({ title, done, startVerification }: RequirementBoxProps) {
  const { colors } = useTheme();
  const [icon, color] = !startVerification
    ? (['info-outlined', 'GRAY_PLACEHOLDER'] as const)
    : done
      ? (['check-circle-filled', 'GREEN_DARK'] as const)
      : (['error-fill', 'RED_MID'] as const);
  return (
    <View style={styles.row}>
      <Icon name={icon} size={16} color={colors[color]} />
      <Text wrap color={color} spoken={t(done ? 'SET_PASSWORD.MET' : 'SET_PASSWORD.MISSING', { title })}>
        {title}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: 8 },
  track: { height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { height: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
