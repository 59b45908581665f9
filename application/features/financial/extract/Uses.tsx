import { Fragment } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { t } from '@/core/translations';
import { Chip, createStyles, CrvDivider, Icon, Text, Together, useTheme, type IconName } from '@/design-system';

import { Fact } from '../components/Fact';
import type { MemberUses, Use } from './extract';

const icons: Partial<Record<string, IconName>> = {
  ODONTO: 'tooth-outline',
  EXAME: 'clipboard-pulse-outline',
  TELECONSULTA: 'remember-me-filled',
};

function UseRow({ service, name, details, price, attendance }: Use) {
  const { colors } = useTheme();
  const styles = useStyles();
  // Words as long as "Teleconsulta" in one piece: the price stands below where both have no room.
  const minWidth = Math.min(140 * useWindowDimensions().fontScale, 220);
  const chip = { Eletivo: 'MY_FINANCIAL.ELECTIVE', Urgencia: 'MY_FINANCIAL.EMERGENCY' } as const;
  const label = chip[attendance as keyof typeof chip];
  return (
    <Together style={styles.use}>
      {service && <Icon name={icons[service] ?? 'stethoscope'} size={20} color={colors.PRIMARY} />}
      <View style={[styles.what, { minWidth }]}>
        <Text size={16} color="GRAY_DARK">
          {name}
        </Text>
        {details.map((detail) => (
          <Text key={detail} color="GRAY_PLACEHOLDER">
            {detail}
          </Text>
        ))}
      </View>
      <View style={styles.price}>
        <Text size={16} color="GRAY_DARK">
          {price}
        </Text>
        {label && (
          <Chip size="small" chipTheme={attendance === 'Eletivo' ? 'primary' : 'info'}>
            {t(label)}
          </Chip>
        )}
      </View>
    </Together>
  );
}

export function UseList({ title, uses }: { title: string; uses: Use[] }) {
  if (uses.length === 0) return null;
  return (
    <>
      <Text role="heading" aria-level={3} weight={600} color="GRAY_PLACEHOLDER">
        {title}
      </Text>
      {uses.map((use, index) => (
        <Fragment key={index}>
          {index > 0 && <CrvDivider />}
          <UseRow {...use} />
        </Fragment>
      ))}
    </>
  );
}

/** An amount beside what it is for. */
export function Total({ title, price }: { title: string; price?: string }) {
  const styles = useStyles();
  return price ? (
    <Together style={styles.total}>
      <Text size={16} color="GRAY_DARK">
        {title}
      </Text>
      <Text size={24} color="GRAY_DARK">
        {price}
      </Text>
    </Together>
  ) : null;
}

/** What one member used: dental care stands by itself. */
export function MemberBlock({ card, total, uses }: MemberUses) {
  const styles = useStyles();
  const dental = uses.filter(({ service }) => service === 'ODONTO');
  return (
    <View style={styles.block}>
      <Fact title={t('USER_CARD.USER_CARD')}>{card}</Fact>
      <Total title={t('MY_FINANCIAL.TOTAL_PARTICIPATION')} price={total} />
      {uses.length > 0 && <CrvDivider />}
      <UseList title={t('MY_FINANCIAL.USAGE_LIST')} uses={uses.filter((use) => !dental.includes(use))} />
      <UseList title={t('MY_FINANCIAL.USAGE_LIST_ODONTO')} uses={dental} />
    </View>
  );
}

const useStyles = createStyles(() => ({
  use: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 8 },
  what: { flex: 1, gap: 2 },
  price: { alignItems: 'flex-end', gap: 8, marginLeft: 'auto' },
  total: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
  block: { gap: 16 },
}));
