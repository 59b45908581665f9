import { useOpening } from '@/core/query';
import { t, Trans } from '@/core/translations';
import { Button, MessageDialog, Text } from '@/design-system';
import { HelpService } from '@/features/help';
import { addressIn } from '@/features/links';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

/** Leads to the form on the operator's page with which a first consultation for autism begins. */
export function TeaModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { isOpening, open } = useOpening(async () => {
    const url = addressIn(await new HelpService().getTeaUrl());
    if (!url) throw new Error('There is no address for the form.');
    const params = { title: t('SCHEDULE.TEA_CONSULT.TEA_TEXT'), url, noMargin: true, hasClose: true };
    return () => {
      onClose();
      goTo(Screens.EMBED, undefined, params);
    };
  });
  return (
    <MessageDialog
      visible={visible}
      title={t('SCHEDULE.NOTICE')}
      iconType="info-filled"
      heading={t('SCHEDULE.TEA_CONSULT.MODAL_TITLE')}
      text={
        <Trans
          i18nKey="SCHEDULE.TEA_CONSULT.MODAL_DESCRIPTION"
          values={{ specialty: t('SCHEDULE.TEA_CONSULT.TEA_TEXT') }}
          components={{ 1: <Text size={16} weight={700} /> }}
        />
      }
      onDismiss={onClose}
    >
      <Button mode="contained" loading={isOpening} disabled={isOpening} onPress={open}>
        {t('COMMON.CONTINUE')}
      </Button>
      <Button mode="outlined" onPress={onClose}>
        {t('COMMON.CLOSE')}
      </Button>
    </MessageDialog>
  );
}
