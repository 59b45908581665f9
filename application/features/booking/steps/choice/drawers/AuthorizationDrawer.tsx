import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { BottomDrawer, Button, Text, useTheme, type BottomDrawerHandle } from '@/design-system';

import { useAuthorizations } from '../../../components/useAuthorizations';

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
  exam: string;
}

/** Tells the member that the exam has to be authorized before it can be booked. */
export function AuthorizationDrawer({ modalRef, exam }: Props) {
  const { colors } = useTheme();
  const name = ConvertTitleCase(exam);
  const close = () => modalRef.current?.close();
  const { isOpening, open } = useAuthorizations(undefined, {
    title: t('SCHEDULE.AUTHORIZATION_EXAM_DRAWER.PAGE'),
    noMargin: true,
  });
  const bold = { 1: <Text size={16} weight={700} /> };
  return (
    <BottomDrawer
      modalRef={modalRef}
      HeaderComponent={
        <BottomDrawer.Header onClose={close}>{t('SCHEDULE.AUTHORIZATION_EXAM_DRAWER.TITLE')}</BottomDrawer.Header>
      }
      FooterComponent={
        <View style={styles.footer}>
          <Button mode="contained" loading={isOpening} disabled={isOpening} onPress={open}>
            {t('SCHEDULE.AUTHORIZATION_EXAM_DRAWER.REQUEST_AUTHORIZATION')}
          </Button>
          <Button mode="outlined" onPress={close}>
            {t('COMMON.CLOSE')}
          </Button>
        </View>
      }
    >
      <View style={styles.body}>
        <View style={[styles.name, { borderColor: colors.GRAY_BORDER }]}>
          <Text weight={600}>{name}</Text>
        </View>
        <Text size={16}>
          <Trans
            i18nKey="SCHEDULE.AUTHORIZATION_EXAM_DRAWER.DESCRIPTION_ONE"
            values={{ exam: name }}
            components={bold}
          />
        </Text>
        <Text size={16}>
          <Trans i18nKey="SCHEDULE.AUTHORIZATION_EXAM_DRAWER.DESCRIPTION_TWO" components={bold} />
        </Text>
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  body: { padding: 16, gap: 16 },
  name: { borderWidth: 1, borderRadius: 8, padding: 16 },
  footer: { padding: 16, gap: 8 },
});
