import { useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, Text, WarningAlert } from '@/design-system';

import { DocumentButtons } from '../components/DocumentButtons';
import { hasUses } from './extract';
import { ExtractFrame } from './ExtractFrame';
import { monthText } from './period';
import { useFirstExtract } from './useExtract';
import { useExtractDocuments } from './useExtractDocuments';
import { Total, UseList } from './Uses';

function daysOf(month: Date) {
  const lastDay = new Date(month.getFullYear(), month.getMonth() + 1, 0).getDate();
  return `01/${monthText(month)} à ${lastDay}/${monthText(month)}`;
}

/** The former version of `CoparticipationExtractV2`: the member's own uses in one list. No way leads here. */
export function CoparticipationExtract() {
  const styles = useStyles();
  const [month, setMonth] = useState(() => new Date());
  const { extract, ...state } = useFirstExtract(month);
  const documents = useExtractDocuments(month, 'v1');
  const member = extract && hasUses(extract) ? extract.members[0] : undefined;
  return (
    <ExtractFrame
      month={month}
      onChangeMonth={setMonth}
      footer={member && <DocumentButtons {...documents} />}
      {...state}
    >
      {(nothing) => (
        <>
          <WarningAlert noMarginTop description={t('MY_FINANCIAL.CHECK_PREVIOUS_FINANCIAL_COPARTICIPATION')} />
          {member ? (
            <View style={styles.card}>
              <Text role="heading" aria-level={2} size={20} bold>
                {t('MY_FINANCIAL.CO_PARTICIPATION_STATEMENT')}
              </Text>
              <Text color="GRAY_SECONDARY">{daysOf(month)}</Text>
              {member.name !== '' && <Text size={16}>{member.name}</Text>}
              {member.civilName && <Text>{t('MY_FINANCIAL.CIVIL_NAME', { name: member.civilName })}</Text>}
              <Total title={t('MY_FINANCIAL.TOTAL_PARTICIPATION')} price={member.total} />
              <UseList title={t('MY_FINANCIAL.USAGE_LIST')} uses={member.uses} />
            </View>
          ) : (
            nothing
          )}
        </>
      )}
    </ExtractFrame>
  );
}

const useStyles = createStyles((colors) => ({
  card: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: colors.WHITE },
}));
