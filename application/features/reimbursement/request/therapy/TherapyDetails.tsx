import { useState, type RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/translations';
import { ConvertTitleCase, dayFirst, writeAmount } from '@/core/utils';
import {
  BottomDrawer,
  Button,
  CrvDivider,
  MessageDialog,
  Text,
  TextBox,
  useTheme,
  type BottomDrawerHandle,
  type IconName,
} from '@/design-system';

import { factLook } from '../../kit/factLook';
import { centsOf } from '../receipt/amounts';
import { useRequestOperations } from '../store';
import { activeOf, totalOf, type TherapyRecord } from './records';
import { useSessionRequests } from './useSessionRequests';

interface Props {
  drawer: RefObject<BottomDrawerHandle | null>;
  therapy?: TherapyRecord;
  onEdit: (id: string) => void;
}

/** A therapy with all its sessions; from here it is changed or deleted. */
export function TherapyDetails({ drawer, therapy, onEdit }: Props) {
  const { colors } = useTheme();
  const { markTherapyDeleted } = useRequestOperations();
  const requests = useSessionRequests();
  const { height } = useWindowDimensions();
  const [isAsked, setIsAsked] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);
  const { specialty, typeTherapy, sessions = [] } = therapy?.formData ?? {};
  const close = () => drawer.current?.close();
  const stay = () => {
    if (!isDeleting) setIsAsked(false);
  };
  const remove = async () => {
    if (!therapy || isDeleting) return;
    setIsDeleting(true);
    const isGone = await requests.removeAll(sessions);
    setIsDeleting(false);
    setIsAsked(false);
    if (!isGone) return;
    markTherapyDeleted(therapy.id);
    close();
  };
  const facts: [IconName, string, string][] = [
    ['assignment-outline', t('COMMON.SPECIALTY'), ConvertTitleCase(specialty?.text ?? '')],
    ['list-filled', t('REIMBURSEMENT.THERAPY.THERAPY_DATA.THERAPY_TYPE'), ConvertTitleCase(typeTherapy?.text ?? '')],
    ['attach-money-filled', t('REIMBURSEMENT.THERAPY.THERAPY_DATA.TOTAL_SESSIONS'), writeAmount(totalOf(sessions))],
  ];
  return (
    <BottomDrawer
      modalRef={drawer}
      adjustToContentHeight
      modalHeight={height * 0.9}
      panGestureEnabled={false}
      HeaderComponent={
        <BottomDrawer.Header onClose={close}>
          {t('REIMBURSEMENT.THERAPY.THERAPY_DATA.THERAPY_DETAILS')}
        </BottomDrawer.Header>
      }
      FooterComponent={
        <View style={styles.footer}>
          <Button mode="outlined" color={colors.RED_ICON} onPress={() => setIsAsked(true)}>
            {t('COMMON.DELETE')}
          </Button>
          <Button
            mode="contained"
            onPress={() => {
              close();
              if (therapy) onEdit(therapy.id);
            }}
          >
            {t('REIMBURSEMENT.THERAPY.THERAPY_DATA.EDIT_INFORMATIONS')}
          </Button>
        </View>
      }
    >
      <View style={styles.body}>
        {facts.map(([icon, title, content]) => (
          <TextBox key={title} icon={icon} title={title} content={content} {...factLook} />
        ))}
        <Text role="heading" size={16} weight={600}>
          {t('REIMBURSEMENT.THERAPY.THERAPY_DATA.SESSIONS')}
        </Text>
        <SessionRows sessions={activeOf(sessions)} />
      </View>
      <MessageDialog
        visible={isAsked}
        title={t('REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.REQUEST_TITLE')}
        iconType="info-filled"
        heading={t('REIMBURSEMENT.THERAPY.THERAPY_DATA.DELETE_THERAPY_MODAL.DESCRIPTION')}
        onDismiss={stay}
      >
        <Button mode="contained" loading={isDeleting} onPress={() => void remove()}>
          {t('REIMBURSEMENT.THERAPY.THERAPY_DATA.DELETE_THERAPY_MODAL.PRIMARY_BUTTON')}
        </Button>
        <Button mode="outlined" disabled={isDeleting} onPress={stay}>
          {t('REIMBURSEMENT.THERAPY.THERAPY_DATA.DELETE_THERAPY_MODAL.SECONDARY_BUTTON')}
        </Button>
      </MessageDialog>
    </BottomDrawer>
  );
}

interface SessionRowsProps {
  sessions: { sequence: number; date: string; amount: string }[];
  /** The page that shows them. */
  texts?: 'THERAPY_DATA' | 'REVIEW';
}

/** Day and amount of each session. */
export function SessionRows({ sessions, texts = 'THERAPY_DATA' }: SessionRowsProps) {
  return sessions.map(({ sequence, date, amount }, index) => (
    <View key={sequence} style={styles.session}>
      {index > 0 && <CrvDivider />}
      <View style={styles.row}>
        <TextBox
          isHalf
          {...factLook}
          title={t(`REIMBURSEMENT.THERAPY.${texts}.ATTENDANCE_DATE`)}
          content={dayFirst(date)}
        />
        <TextBox
          // In the review at the right edge.
          isHalf={texts !== 'REVIEW'}
          textAlign={texts === 'REVIEW' ? 'right' : undefined}
          {...factLook}
          title={t(`REIMBURSEMENT.THERAPY.${texts}.VALUE`)}
          content={writeAmount(centsOf(amount))}
        />
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  body: { gap: 16, padding: 16 },
  footer: { gap: 8, padding: 16 },
  session: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
});
