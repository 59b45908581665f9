import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CustomCard, CustomHeader, Layout, Spinner, Text, useTheme } from '@/design-system';
import { goBack, goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

import { ChatOptionRow } from './ChatOptionRow';
import { useChatOptionsController } from './useChatOptionsController';

/** What the member wants to talk about. Those who cannot hear have a page of their own, with the same reasons. */
export function ChatOptionsScreen({ route }: { route: { name: string } }) {
  const { colors } = useTheme();
  const { isLoading, hasDescriptions, options, isFormOpening, choose } = useChatOptionsController();
  const isFirstPage = route.name !== Screens.CHAT_OPTIONS_PCD;
  return (
    <Layout
      header={
        <CustomHeader
          title={t(isFirstPage ? 'HELP.CAN_I_HELP' : 'HELP.PERSON_HEARING_IMPAIRMENT')}
          leftButtonAction={goBack}
          style={{ backgroundColor: colors.COMPANY_COLOR }}
        />
      }
      generalFab={isFirstPage}
      generalFabOptions={{ title: t('HELP.PERSON_HEARING_IMPAIRMENT'), icon: 'hearing-disabled-filled' }}
      openDrawer={() => goTo(Screens.CHAT_OPTIONS_PCD)}
      scrollContainerStyles={isFirstPage && styles.aboveButton}
    >
      <View style={styles.intro}>
        <Text role="heading" aria-level={2} size={20} weight={600} color="GRAY_DARK">
          {t('HELP.CHOOSE_THE_REASON_CONTACT')}
        </Text>
        <Text size={16} color="GRAY_TEXT">
          {t('HELP.REASON_CONTACT')}
        </Text>
      </View>
      {isLoading ? (
        <Spinner />
      ) : (
        <CustomCard borderColor="GRAY_DIVIDER" style={styles.options}>
          {options.map((option, index) => (
            <ChatOptionRow
              key={option.name}
              title={t(option.name)}
              description={hasDescriptions && option.description ? t(option.description) : undefined}
              isLast={index === options.length - 1}
              loading={!option.room && isFormOpening}
              onPress={() => choose(option)}
            />
          ))}
        </CustomCard>
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  aboveButton: { paddingBottom: 88 },
  intro: { gap: 4, padding: 16, paddingTop: 24 },
  options: { marginHorizontal: 16, paddingVertical: 4 },
});
