import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { capitalizeFirstLetters, readAmount, writeAmount } from '@/core/utils';
import { createStyles, CrvDivider, DialogIcon, Text, Together } from '@/design-system';

import { Fact, FactPair } from '../components/Fact';
import { isDocumentOnly, payerOf, type Statement } from './statement';

const amount = (text: string) => writeAmount(readAmount(text) ?? 0);
const lines = (...parts: (string | undefined)[]) => parts.filter(Boolean).join('\n');

/** Who paid what to whom in a year, as the tax return asks for it. */
export function StatementFacts({ statement, year }: { statement: Statement; year: string }) {
  const styles = useStyles();
  return (
    <>
      <Text role="heading" aria-level={2} size={20} weight={600} color="GRAY_DARK">
        {t('MY_FINANCIAL.IR')}
      </Text>
      {isDocumentOnly(statement) ? (
        <View style={[styles.card, styles.document]}>
          <DialogIcon type="info-filled" icon="download" />
          <Text role="heading" aria-level={3} size={20} weight={600} center color="GRAY_DARK">
            {t('MY_FINANCIAL.DOWNLOAD_EMPTY_STATE.TITLE')}
          </Text>
          <Text size={16} center color="GRAY_DARK">
            {t('MY_FINANCIAL.DOWNLOAD_EMPTY_STATE.DESCRIPTION')}
          </Text>
        </View>
      ) : (
        <>
          <Data statement={statement} />
          <Spent statement={statement} year={year} />
        </>
      )}
    </>
  );
}

function Card({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={3} size={16} weight={600} color="GRAY_PLACEHOLDER">
        {title}
      </Text>
      {children}
    </View>
  );
}

const Row = (props: ComponentProps<typeof Fact>) => <Fact isKept {...props} />;

function Data({ statement }: { statement: Statement }) {
  const { selectedPlan } = useAuth();
  const payer = payerOf(statement);
  return (
    <Card title={t('MY_FINANCIAL.DATA')}>
      <Row title={t('MY_FINANCIAL.DATE_ISSUE')}>{statement.dtEmissao}</Row>
      <CrvDivider />
      <FactPair>
        <Row title={t('COMMON.CONTACT_NUMBER')}>{selectedPlan?.nuContrato}</Row>
        <Row title={t('COMMON.BENEFICIARIES')}>{selectedPlan?.beneficiariesCount}</Row>
      </FactPair>
      <CrvDivider />
      <Row title={t('MY_FINANCIAL.RECEIVING_SOURCE')}>
        {lines(statement.dsFonteRecebedora, statement.nuCnpjFonteRecebedora)}
      </Row>
      <CrvDivider />
      {payer !== '' && (
        <>
          <Fact title={t('MY_FINANCIAL.PAYING_SOURCE')}>{payer}</Fact>
          <CrvDivider />
        </>
      )}
      <Row title={t('MY_FINANCIAL.USER_CODE')}>{statement.cdUsuario}</Row>
      <CrvDivider />
      <Row title={t('MY_FINANCIAL.SITUATION')}>{statement.dsSituacaoUsuario}</Row>
      <CrvDivider />
      <Row title={t('MY_FINANCIAL.ADDRESS')}>{statement.dsEnderecoFontePagadora}</Row>
    </Card>
  );
}

function Spent({ statement, year }: { statement: Statement; year: string }) {
  const styles = useStyles();
  return (
    <Card title={t('MY_FINANCIAL.USE_STATEMENT')}>
      {statement.listaValoresPorBeneficiarios.map((one, index) => (
        <Together key={index} style={styles.spent}>
          <Text color="GRAY_SECONDARY">{one.nmSocialBeneficiario || one.nmBeneficiario}</Text>
          <View style={styles.row}>
            <Text size={16} color="GRAY_DARK">
              {capitalizeFirstLetters(one.dsTipoBeneficiario)}
            </Text>
            <Text size={16} color="GRAY_DARK">
              {amount(one.nuVlNominalBeneficiario)}
            </Text>
          </View>
          <CrvDivider />
        </Together>
      ))}
      <Together>
        <Text color="GRAY_SECONDARY">{t('MY_FINANCIAL.TOTAL')}</Text>
        <View style={styles.row}>
          <Text size={16} color="GRAY_DARK">{`${t('MY_FINANCIAL.BASE_YEAR')} ${year}`}</Text>
          <Text size={20} weight={600} color="GRAY_DARK">
            {amount(statement.nuValorTotalPago)}
          </Text>
        </View>
      </Together>
    </Card>
  );
}

const useStyles = createStyles((colors) => ({
  card: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: colors.WHITE },
  document: { alignItems: 'center', padding: 24 },
  spent: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
}));
