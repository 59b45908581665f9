import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { Button, Chip, CopyPaste, CustomCard, Icon, Text, Together, useTheme } from '@/design-system';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import type { Status } from './statuses';

/** A card with the colour of its status on top. Only what stands inside can be pressed. */
export function AuthorizationCard({ status, ...card }: { status: Status; about?: string; children: ReactNode }) {
  return <CustomCard hasTopBorder borderColor={status.border} restrictAllAreaClick style={styles.card} {...card} />;
}

/** What a dental authorization is for. */
export const procedureOf = ({ nmProcedimento }: { nmProcedimento: string }) =>
  ConvertTitleCase(nmProcedimento) || t('COMMON.PROCEDURE');

/** What was asked for, and what became of it. */
export function CardTitle({
  children,
  status,
  onSeeMorePress,
}: {
  children: ReactNode;
  status: Status;
  onSeeMorePress?: () => void;
}) {
  return (
    <View style={styles.title}>
      <Text role="heading" size={20} color="GRAY_DARK">
        {children}
      </Text>
      <View style={styles.row}>
        <Chip chipTheme={status.chip}>{t(status.label)}</Chip>
        {onSeeMorePress && (
          <Button compact edge="right" icon="chevron-right-outlined" onPress={onSeeMorePress}>
            {t('COMMON.SEE_MORE')}
          </Button>
        )}
      </View>
    </View>
  );
}

/** The password that the provider asks for. */
export function PasswordBox({ password, validUntil }: { password: string; validUntil: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.password}>
      <Together style={styles.row}>
        <View style={styles.label}>
          <Icon name="password-default" size={24} color={colors.PRIMARY} />
          <Text color="GRAY_DARK">{t('COMMON.PASSWORD')}</Text>
        </View>
        <Text size={12} color="GRAY_PLACEHOLDER">
          {validityText(validUntil)}
        </Text>
      </Together>
      <CopyPaste
        content={password}
        message={t('AUTHORIZATION_AND_SOLICITATIONS.PASSWORD_COPIED')}
        onPressCopy={() => void RegisterEvent(events.COPY_PASSWORD)}
      />
    </View>
  );
}

export const validityText = (day: string) => `${t('COMMON.VALIDITY')}: ${day || '-'}`;

const styles = StyleSheet.create({
  card: { gap: 12 },
  title: { gap: 14 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  password: { gap: 8 },
});
