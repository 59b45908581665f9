import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Alert, BottomDrawer, Button, Text, useToast, type BottomDrawerHandle } from '@/design-system';
import { handleFaqRedirect, useGetFaqUrlMutation } from '@/features/help';

/** For members with a family doctor: who knows best which specialty they need. */
export function ConnectedDoctorAlert() {
  const drawer = useRef<BottomDrawerHandle>(null);
  const { createToast } = useToast();
  const close = () => drawer.current?.close();
  const faq = useGetFaqUrlMutation({
    onSuccess: ({ url }) => {
      close();
      handleFaqRedirect(url, () => drawer.current?.open());
    },
    onError: () => createToast({ title: t('DOTARE.WELCOME_DRAWER.FAILED') }),
  });
  return (
    <>
      <Alert
        type="info"
        removeMarginTop
        text={t('DOTARE.SPECIALTY_ALERT.TITLE')}
        textLink={{ text: t('START.KNOW_MORE'), onPress: () => drawer.current?.open() }}
      />
      <BottomDrawer
        modalRef={drawer}
        HeaderComponent={<BottomDrawer.Header onClose={close}>{t('DOTARE.DOTARE_PLAN')}</BottomDrawer.Header>}
        FooterComponent={
          <View style={styles.footer}>
            <Button mode="contained" onPress={close}>
              {t('DOTARE.WELCOME_DRAWER.GOT_IT')}
            </Button>
            <Button mode="outlined" loading={faq.isPending} disabled={faq.isPending} onPress={() => faq.mutate()}>
              {t('DOTARE.WELCOME_DRAWER.NEED_HELP')}
            </Button>
          </View>
        }
      >
        <View style={styles.body}>
          <Text size={16}>{t('DOTARE.SPECIALTY_DRAWER.THE_LINE_OF_PLAN')}</Text>
        </View>
      </BottomDrawer>
    </>
  );
}

const styles = StyleSheet.create({ body: { padding: 16 }, footer: { padding: 16, gap: 8 } });
