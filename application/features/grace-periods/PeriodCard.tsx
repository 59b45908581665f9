import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { t } from '@/core/translations';
import { convertFirstLetterToUpperCase } from '@/core/utils';
import { Button, createStyles, CrvDivider, CustomCard, Loaded, Loading, Modal, Text } from '@/design-system';

import type { RemainingTime } from './CalculateRemainingTime';
import type { SpecialtiesQuery } from './useAwaitPeriod';

interface PeriodCardProps extends Pick<RemainingTime, 'title' | 'endDate'> {
  specialties: SpecialtiesQuery;
}

/** How long the member still waits, with the specialties behind a button. */
export function PeriodCard({ title, endDate, specialties }: PeriodCardProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const styles = useStyles();
  return (
    <CustomCard about={title} style={styles.card}>
      <Period title={title} endDate={endDate} />
      <Button compact edge="right" icon="arrow-right-filled" onPress={() => setIsOpen(true)} style={styles.more}>
        {t('COMMON.SEE_DETAILS')}
      </Button>
      <Modal
        visible={isOpen}
        title={t('AWAIT_PERIOD.CURRENT_SHORTAGES')}
        onDismiss={close}
        footer={
          <Button mode="contained" onPress={close}>
            {t('COMMON.CLOSE')}
          </Button>
        }
      >
        <View style={styles.details}>
          <Section title={t('AWAIT_PERIOD.AWAIT_PERIOD')}>
            <Period title={title} endDate={endDate} />
          </Section>
          <Text size={14} color="GRAY_TEXT">
            {t('AWAIT_PERIOD.LIST_SPECIALTIES_AWAIT_PERIOD')}
          </Text>
          <Specialties query={specialties} />
        </View>
      </Modal>
    </CustomCard>
  );
}

function Period({ title, endDate }: Pick<RemainingTime, 'title' | 'endDate'>) {
  return (
    <View>
      <Text size={24} lineHeight={32} bold color="GRAY_DARK">
        {title}
      </Text>
      <Text size={14} color="GRAY_TEXT">{`${t('AWAIT_PERIOD.END_IN')} ${endDate}`}</Text>
    </View>
  );
}

function Specialties({ query }: { query: SpecialtiesQuery }) {
  const styles = useStyles();
  return (
    <Loaded query={query} loading={<Loading itemListMode text={t('COMMON.LOADING')} />} failure={{ noMarginTop: true }}>
      {(groups) =>
        groups.map(({ dsGrupo }, index) => (
          <View key={index}>
            <Text size={16} color="GRAY_DARK" style={styles.specialty}>
              {convertFirstLetterToUpperCase(dsGrupo)}
            </Text>
            <CrvDivider />
          </View>
        ))
      }
    </Loaded>
  );
}

export function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Text role="heading" size={16} bold color="GRAY_TEXT">
        {title}
      </Text>
      {children}
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    borderWidth: 1,
    borderColor: colors.GRAY_BORDER,
  },
  // On a narrow phone it stands below the text.
  more: { marginLeft: 'auto' },
  details: { padding: 16, gap: 16 },
  section: { gap: 8 },
  specialty: { paddingVertical: 12 },
}));
