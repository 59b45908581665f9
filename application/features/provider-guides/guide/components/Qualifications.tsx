import { Pressable, View } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, Icon, Modal, Picture, Text, useTheme } from '@/design-system';

import { useGuide } from '../store';
import { marksOf } from './qualifications';

interface Props {
  data: readonly number[];
  /** Opens the legend. */
  onPress: () => void;
}

/** A unit's marks of quality. Those that the guide does not know are left out. */
export function Qualifications({ data, onPress }: Props) {
  const styles = useStyles();
  const { colors } = useTheme();
  const marks = marksOf(useGuide().name === 'dental').filter(({ code }) => data.includes(code));
  if (marks.length === 0) return null;
  const names = marks.map(({ text }) => t(text));
  return (
    <Pressable
      role="button"
      aria-label={[t('COMPONENTS.RN_MODAL.QUALIFICATIONS'), ...names].join(', ')}
      onPress={onPress}
      style={styles.box}
    >
      <View style={styles.marks}>
        {marks.map(({ code, icon }) => (
          <Picture key={code} image={icon} width={24} height={24} alt="" />
        ))}
      </View>
      <Icon name="info-outlined" size={24} color={colors.PRIMARY} />
    </Pressable>
  );
}

/** What the marks mean. */
export function RNModal({ visible, hideModal }: { visible: boolean; hideModal: () => void }) {
  const styles = useStyles();
  const marks = marksOf(useGuide().name === 'dental');
  return (
    <Modal
      visible={visible}
      title={t('COMPONENTS.RN_MODAL.QUALIFICATIONS')}
      onDismiss={hideModal}
      footer={
        <Modal.FooterActionButton mode="contained" onPress={hideModal}>
          {t('COMMON.CLOSE')}
        </Modal.FooterActionButton>
      }
    >
      <View style={styles.legend}>
        <Text weight={600} size={16} color="GRAY_DARK">
          {t('COMPONENTS.RN_MODAL.LEGEND_RN_510')}
        </Text>
        {marks.map(({ code, icon, text }) => (
          <View key={code} style={styles.row}>
            <Picture image={icon} width={24} height={24} alt="" />
            <Text wrap color="GRAY_DARK">
              {t(text)}
            </Text>
          </View>
        ))}
      </View>
    </Modal>
  );
}

const useStyles = createStyles((colors) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.GRAY_BORDER,
    backgroundColor: colors.GRAY_10,
  },
  marks: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, gap: 8 },
  legend: { gap: 16, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
}));
