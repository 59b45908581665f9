import { Fragment, memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { PictureFile } from '@/assets/picture';
import { t } from '@/core/translations';
import { ansSeal, companyLogo, createStyles, CrvDivider, Picture, Text, Together } from '@/design-system';

import { beneficiaryFacts, planFacts, type Fact } from '../rules/cardFacts';
import type { UserCardRecord } from '../types';
import { useCardContract } from '../useCardContract';

/** Everything that a card says, for those who ask for more than its face shows. */
export function Info({ data }: { data?: UserCardRecord }) {
  const { cancellationDate } = useCardContract();
  return <Sheet data={data} cancellationDate={cancellationDate} />;
}

/**
 * Long, so it is only drawn again when one of its values changes, and not each time that the contract is loaded again.
 */
const Sheet = memo(function Sheet({ data, cancellationDate }: { data?: UserCardRecord; cancellationDate?: string }) {
  const themed = useStyles();
  return (
    <View style={themed.sheet}>
      <Title>{t('USER_CARD.PLAN_INFORMATION')}</Title>
      {data && (
        <>
          <Rows rows={planFacts(data, cancellationDate).map((fact) => [fact])} />
          <View style={styles.second}>
            <Title>{t('USER_CARD.BENEFICIARY_INFORMATION')}</Title>
            <Rows rows={beneficiaryFacts(data)} />
          </View>
          <View style={styles.footer}>
            <Picture image={companyLogo.logo} />
            <View style={styles.seals}>
              <AnsBox source={ansSeal.seal} />
            </View>
          </View>
        </>
      )}
    </View>
  );
});

function Title({ children }: { children: string }) {
  return (
    <Text role="heading" size={18} lineHeight={24} weight={600} color="GRAY_DARK" style={styles.title}>
      {children}
    </Text>
  );
}

function Rows({ rows }: { rows: Fact[][] }) {
  return rows.map((row, at) => (
    <Fragment key={row[0]?.title}>
      {at > 0 && <CrvDivider />}
      <View style={styles.row}>
        {row.map((fact) => (
          <TextBox key={fact.title} {...fact} />
        ))}
      </View>
    </Fragment>
  ));
}

/** A label over its value, or over a dash when there is none. */
export function TextBox({ title, content }: Fact) {
  const { fontScale } = useWindowDimensions();
  return (
    <Together style={[styles.box, { minWidth: 80 * Math.min(fontScale, 2) }]}>
      <Text size={16} lineHeight={24} color="GRAY_DARK">
        {title}
      </Text>
      <Text size={14} lineHeight={20} color="GRAY_TEXT">
        {content || '-'}
      </Text>
    </Together>
  );
}

/** A seal of the regulator. */
export function AnsBox({ source, text }: { source: PictureFile; text?: string }) {
  return (
    <View style={styles.seal}>
      <Picture image={source} width={90} />
      {text ? (
        <Text size={12} weight={600} center>
          {text}
        </Text>
      ) : null}
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  sheet: { backgroundColor: colors.GRAY_BACKGROUND, paddingHorizontal: 16, paddingVertical: 24 },
}));

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  second: { marginTop: 24 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingVertical: 10 },
  box: { flex: 1 },
  footer: { alignItems: 'center', gap: 16, marginTop: 24 },
  seals: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
  seal: { alignItems: 'center', gap: 4 },
});
