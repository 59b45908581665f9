import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { t, Trans, type TextKey } from '@/core/translations';
import {
  BottomDrawer,
  Button,
  CrvDivider,
  Images,
  Picture,
  Text,
  Title,
  ThemedIcon,
  useTheme,
  type BottomDrawerHandle,
} from '@/design-system';

type PictureFile = typeof Images.emptyState;

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
  /** Whether members can search by both kinds of numbers. */
  isFlag: boolean;
  /** Leads to where the number can be looked up. */
  onConsult: () => void;
}

/** Shows where the number stands on what the member has received. */
export function InstructionsNumberProtocolDrawer({ modalRef, isFlag, onConsult }: Props) {
  const close = () => modalRef.current?.close();
  const { instructionsNumberProtocol, instructionsNumberReimbursement, instructionsProtocol } = Images.reimbursement;
  return (
    <BottomDrawer
      modalRef={modalRef}
      closeOnOverlayTap={false}
      HeaderComponent={<BottomDrawer.Header onClose={close} />}
      FooterComponent={
        <View style={styles.footer}>
          <Button mode="contained" onPress={close}>
            {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DRAWER_INSTRUCTIONS_NUMBER_PROTOCOL.BUTTONS.PRIMARY')}
          </Button>
          <Button
            mode="outlined"
            onPress={() => {
              close();
              onConsult();
            }}
          >
            {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DRAWER_INSTRUCTIONS_NUMBER_PROTOCOL.BUTTONS.SECONDARY')}
          </Button>
        </View>
      }
    >
      <View style={styles.body}>
        <View style={styles.icon}>
          <ThemedIcon name="info-filled" themeStyle="secondary" />
        </View>
        <Title size={20} weight={600} center>
          {t(
            isFlag
              ? 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DRAWER_INSTRUCTIONS_NUMBER_PROTOCOL.TITLE_DRAWER'
              : 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DRAWER_INSTRUCTIONS_NUMBER_PROTOCOL.TITLE',
          )}
        </Title>
        {isFlag ? (
          <>
            <CrvDivider />
            <Example
              text="REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DRAWER_INSTRUCTIONS_NUMBER_PROTOCOL.DESCRIPTION_DRAWER"
              image={instructionsNumberReimbursement}
              caption="REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DRAWER_INSTRUCTIONS_NUMBER_PROTOCOL.INFO_DRAWER"
            />
            <CrvDivider />
            <Example
              text="REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DRAWER_INSTRUCTIONS_NUMBER_PROTOCOL.DESCRIPTION_TWO"
              image={instructionsProtocol}
              caption="REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DRAWER_INSTRUCTIONS_NUMBER_PROTOCOL.INFO_TWO"
            />
          </>
        ) : (
          <Example
            text="REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DRAWER_INSTRUCTIONS_NUMBER_PROTOCOL.DESCRIPTION"
            image={instructionsNumberProtocol}
          />
        )}
        <Text size={16}>
          {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.DRAWER_INSTRUCTIONS_NUMBER_PROTOCOL.ORIENTATION')}
        </Text>
      </View>
    </BottomDrawer>
  );
}

/** A picture with what it shows; one that has a caption has a frame, too. */
function Example({ text, image, caption }: { text: TextKey; image: PictureFile; caption?: TextKey }) {
  const { colors } = useTheme();
  return (
    <>
      <Text size={16}>
        <Trans i18nKey={text} components={{ 1: <Text size={16} weight={600} /> }} />
      </Text>
      <View style={styles.example}>
        <Picture
          image={image}
          style={[styles.picture, caption && [styles.framed, { borderColor: colors.GRAY_DIVIDER }]]}
        />
        {caption && (
          <Text size={12} color="GRAY_PLACEHOLDER">
            {t(caption)}
          </Text>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8, padding: 16 },
  body: { gap: 16, padding: 16 },
  icon: { alignItems: 'center' },
  example: { gap: 4 },
  picture: { width: '100%', height: 208 },
  framed: { borderWidth: 1, borderRadius: 8 },
});
