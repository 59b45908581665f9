import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { dayFirst, writeAmount } from '@/core/utils';
import { Button, CrvDivider, HelperText, IconButton, MessageDialog, Text, TextBox, useTheme } from '@/design-system';

import { factLook } from '../../kit/factLook';
import { centsOf } from '../receipt/amounts';
import { activeOf, isChanged, isComplete, totalOf, type TherapySession } from './records';
import { SessionFields } from './SessionFields';
import type { TherapyFormController } from './useTherapyForm';

interface Props {
  controller: TherapyFormController;
  sessions: TherapySession[];
}

/** The sessions of a therapy, the entry of the next one, and what they come to. */
export function Sessions({ controller, sessions }: Props) {
  const { form, isBusy, isHeldUp } = controller;
  const { colors } = useTheme();
  const entry = useWatch({ control: form.control, name: 'sessionFields' });
  const [leaving, setLeaving] = useState<{ session: TherapySession; number: number }>();
  const active = activeOf(sessions);
  const isCounted = isComplete(entry);
  const close = () => setLeaving(undefined);
  return (
    <>
      <Text weight={600}>{t('REIMBURSEMENT.THERAPY.ADD_THERAPY.SESSIONS_QUANTITY')}</Text>
      {active.map((session, index) => {
        const isStuck = isHeldUp && isChanged(session);
        return (
          <View key={session.sequence}>
            <View style={[styles.card, { borderColor: isStuck ? colors.RED_MID : colors.GRAY_BORDER }]}>
              <SessionHead
                number={index + 1}
                onRemove={session.editing ? undefined : () => setLeaving({ session, number: index + 1 })}
              />
              {session.editing ? (
                <EditedSession controller={controller} session={session} index={sessions.indexOf(session)} />
              ) : (
                <KeptSession controller={controller} session={session} />
              )}
            </View>
            {isStuck && (
              <HelperText error>
                {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.VALIDATIONS.SAVE_SESSION_TO_PROCEED')}
              </HelperText>
            )}
          </View>
        );
      })}
      <View style={[styles.card, { borderColor: colors.GRAY_BORDER }]}>
        <SessionHead number={active.length + 1} />
        <SessionFields form={form} name="sessionFields" onSend={() => void controller.add()} />
      </View>
      <Button mode="outlined" loading={isBusy} onPress={() => void controller.add()}>
        {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.ADD_SESSION')}
      </Button>
      <CrvDivider />
      <View style={styles.totals}>
        <Text size={16} weight={600}>
          {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.SUM_QUANTITY_SESSIONS', {
            quantitySessions: active.length + (isCounted ? 1 : 0),
          })}
        </Text>
        <Text size={16} weight={600}>
          {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.SUM_AMOUNT_SESSIONS', {
            totalAmountSessions: writeAmount(totalOf(sessions) + (isCounted ? centsOf(entry.amount) : 0)),
          })}
        </Text>
      </View>
      <MessageDialog
        visible={leaving !== undefined}
        title={t('REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.REQUEST_TITLE')}
        iconType="info-filled"
        heading={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.DELETE_SESSION_MODAL.TITLE', { index: leaving?.number ?? '' })}
        headingWeight={600}
        onDismiss={close}
      >
        <Button
          mode="contained"
          loading={isBusy}
          onPress={() => void (leaving && controller.remove(leaving.session).then(close))}
        >
          {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.DELETE_SESSION_MODAL.PRIMARY_BUTTON')}
        </Button>
        <Button mode="outlined" disabled={isBusy} onPress={close}>
          {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.DELETE_SESSION_MODAL.SECONDARY_BUTTON')}
        </Button>
      </MessageDialog>
    </>
  );
}

function SessionHead({ number, onRemove }: { number: number; onRemove?: () => void }) {
  const { colors } = useTheme();
  const title = `${t('REIMBURSEMENT.THERAPY.ADD_THERAPY.SESSION')} ${number}`;
  return (
    <>
      <View style={styles.head}>
        <Text weight={600}>{title}</Text>
        {onRemove && (
          <IconButton
            borderless
            icon="delete-outline-filled"
            size={24}
            color={colors.RED_ICON}
            label={`${t('COMMON.DELETE')} ${title}`}
            onPress={onRemove}
          />
        )}
      </View>
      <CrvDivider />
    </>
  );
}

interface SessionProps {
  controller: TherapyFormController;
  session: TherapySession;
}

function KeptSession({ controller, session }: SessionProps) {
  return (
    <>
      <View style={styles.facts}>
        <TextBox
          {...factLook}
          rowStyle={styles.fact}
          icon="event-filled"
          title={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.ATTENDANCE_DATE')}
          content={dayFirst(session.date)}
        />
        <TextBox
          {...factLook}
          rowStyle={styles.fact}
          icon="attach-money-filled"
          title={t('REIMBURSEMENT.THERAPY.ADD_THERAPY.SESSION_AMOUNT')}
          content={writeAmount(centsOf(session.amount))}
        />
      </View>
      <View style={styles.actions}>
        <Button compact onPress={() => void controller.duplicate(session)}>
          {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.DUPLICATE')}
        </Button>
        <Button compact onPress={() => controller.edit(session)}>
          {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.EDIT')}
        </Button>
      </View>
    </>
  );
}

function EditedSession({ controller, session, index }: SessionProps & { index: number }) {
  const { colors } = useTheme();
  const { isBusy } = controller;
  return (
    <>
      <SessionFields form={controller.form} name={`sessions.${index}.editing`} />
      <View style={styles.actions}>
        <Button compact color={colors.RED_ICON} disabled={isBusy} onPress={() => controller.cancelEdit(session)}>
          {t('COMMON.CANCEL')}
        </Button>
        <Button compact loading={isBusy} onPress={() => void controller.saveEdit(session)}>
          {t('REIMBURSEMENT.THERAPY.ADD_THERAPY.SAVE_CHANGES')}
        </Button>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderWidth: 1, borderRadius: 8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32 },
  // Below each other where there is no room for both.
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  fact: { paddingRight: 0 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 16 },
  totals: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
