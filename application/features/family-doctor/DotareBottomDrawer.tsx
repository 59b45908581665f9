import { useState, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import {
  BottomDrawer,
  Button,
  Checkbox,
  createStyles,
  IconButton,
  Images,
  Picture,
  Text,
  Title,
  useTheme,
  type BottomDrawerHandle,
} from '@/design-system';

interface FooterProps {
  /** Told whether the member does not want to see the message again. */
  onGotItPress: (dontShowAgain: boolean) => void;
  isGotItPending: boolean;
  onNeedHelpPress: () => void;
  faqLinkIsPending: boolean;
}

export interface DotareBottomDrawerProps extends FooterProps {
  modalRef: Ref<BottomDrawerHandle>;
  /** Closes the drawer. */
  onClosePress: () => void;
}

/** Introduces the family doctor. */
export function DotareBottomDrawer({ modalRef, onClosePress, ...footer }: DotareBottomDrawerProps) {
  const { colors } = useTheme();
  // On small phones the text needs the room.
  const bannerHeight = Math.max(120, Math.min(270, useWindowDimensions().height - 510));
  return (
    <BottomDrawer
      modalRef={modalRef}
      closeOnOverlayTap={false}
      HeaderComponent={
        <View>
          <Picture
            image={Images.dotare.drawerBanner}
            alt=""
            height={bannerHeight}
            resizeMode="cover"
            style={styles.banner}
          />
          <View style={styles.close}>
            <IconButton
              borderless
              icon="close-filled"
              size={20}
              color={colors.GRAY_DARK}
              label={t('COMMON.CLOSE')}
              onPress={onClosePress}
              style={{ backgroundColor: colors.WHITE }}
            />
          </View>
        </View>
      }
      FooterComponent={<Footer {...footer} />}
    >
      <View style={styles.body}>
        <Title size={24} bold color="GRAY_DARK" wrap>
          {t('DOTARE.WELCOME_DRAWER.TITLE')}
        </Title>
        <Text size={18} bold color="GRAY_DARK" wrap>
          {t('DOTARE.WELCOME_DRAWER.SUBTITLE')}
        </Text>
        <Text size={16} lineHeight={24} color="GRAY_TEXT">
          <Trans i18nKey="DOTARE.WELCOME_DRAWER.COUNTACT_WITH_US" components={{ 1: <Text bold /> }} />
        </Text>
        <Text size={16} lineHeight={24} color="GRAY_TEXT">
          {t('DOTARE.WELCOME_DRAWER.YOUR_HEALTH_IN_GOOD_HANDS')}
        </Text>
      </View>
    </BottomDrawer>
  );
}

function Footer({ onGotItPress, isGotItPending, onNeedHelpPress, faqLinkIsPending }: FooterProps) {
  const themed = useStyles();
  const [dontShowAgain, setDontShowAgain] = useState(false);
  return (
    <View style={themed.footer}>
      <Checkbox
        text={t('DOTARE.WELCOME_DRAWER.DONT_SHOW_AGAIN')}
        isChecked={dontShowAgain}
        ignoreDefaultChecking
        onPress={() => setDontShowAgain(!dontShowAgain)}
      />
      <Button mode="contained" loading={isGotItPending} onPress={() => onGotItPress(dontShowAgain)}>
        {t('DOTARE.WELCOME_DRAWER.GOT_IT')}
      </Button>
      <Button mode="outlined" loading={faqLinkIsPending} disabled={faqLinkIsPending} onPress={onNeedHelpPress}>
        {t('DOTARE.WELCOME_DRAWER.NEED_HELP')}
      </Button>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  footer: {
    gap: 12,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY_DIVIDER,
    backgroundColor: colors.WHITE,
  },
}));

const styles = StyleSheet.create({
  banner: { width: '100%', borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  close: { position: 'absolute', top: 16, right: 16 },
  body: { padding: 16, gap: 12 },
});
