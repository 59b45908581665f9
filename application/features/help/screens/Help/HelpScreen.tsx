import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { t } from '@/core/translations';
import { Layout, Loading, Text } from '@/design-system';

import { ButtonOption } from './ButtonOption';
import { DropOptions } from './DropOptions';
import { ServiceUnavailableModal } from './ServiceUnavailableModal';
import { useHelpController } from './useHelpController';
import { WomenChannelButton } from './WomenChannelButton';

export function HelpScreen() {
  const help = useHelpController();
  if (help.isLoading) {
    return (
      <Layout>
        <Loading text={t('COMMON.LOADING')} />
      </Layout>
    );
  }
  return (
    <Layout>
      <View style={styles.content}>
        {help.showFaqSection && (
          <Section title={t('HELP.FAQ')}>
            <ButtonOption
              title={t('HELP.FREQUENT_QUESTIONS')}
              description={t('HELP.SEARCH_FAQ')}
              icon="menu-book-filled"
              loading={help.isFaqPending}
              onPress={help.openFaq}
            />
          </Section>
        )}
        <Section title={t('HELP.CONTACT_US')}>
          <ButtonOption
            title={t('HELP.CAN_I_HELP')}
            description={t('HELP.TALK_ATTENDANTS')}
            icon="chat-filled"
            onPress={help.openChatOptions}
          />
          {appBrand === BrandsTypeEnum.RIRUDIVIR ? (
            <ButtonOption
              title={t('HELP.WHATSAPP_BOT_TITLE')}
              description={t('HELP.WHATSAPP_BOT_DESCRIPTION')}
              icon="whatsapp-filled"
              onPress={help.openBot}
            />
          ) : (
            <ButtonOption
              title={`${t('HELP.SEND_MESSAGE')}!`}
              description={t('HELP.WRITE_US')}
              icon="ben-mail-outline-filled"
              onPress={help.openContactForm}
            />
          )}
        </Section>
        {help.isWoman && (
          <Section title={t('HELP.WOMEN_CHANNEL_TITLE')}>
            <WomenChannelButton />
          </Section>
        )}
        <Section title={t('HELP.OTHER_CONTACT_CHANNELS')}>
          <DropOptions />
        </Section>
      </View>
      <ServiceUnavailableModal
        visible={help.isServiceUnavailableModalVisible}
        onClose={help.handleCloseServiceUnavailableModal}
      />
    </Layout>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} size={18} weight={600} color="GRAY_DARK">
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 16, paddingTop: 24 },
  section: { gap: 8 },
});
