import { Fragment, type RefObject } from 'react';
import { Pressable, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import {
  BottomDrawer,
  createStyles,
  CrvDivider,
  Icon,
  Text,
  useTheme,
  type BottomDrawerHandle,
  type IconName,
} from '@/design-system';

import type { Source } from '../rules/files';
import type { UploadRules } from '../rules/uploads';

const sources: [Source, IconName, TextKey][] = [
  ['document', 'insert-drive-file-filled', 'REIMBURSEMENT.DOCUMENTS'],
  ['camera', 'camera-alt-filled', 'REIMBURSEMENT.TAKE_PICTURE'],
  ['photo', 'landscape', 'REIMBURSEMENT.SEND_PHOTO'],
];

interface Props {
  drawer: RefObject<BottomDrawerHandle | null>;
  texts: UploadRules['texts'];
  /** A file was chosen here and isn't there yet. */
  isPicking: boolean;
  isCameraBlocked: boolean;
  onChoose: (source: Source) => void;
}

/** Where the file comes from. */
export function SourceDrawer({ drawer, texts, isPicking, isCameraBlocked, onChoose }: Props) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <BottomDrawer
      modalRef={drawer}
      HeaderComponent={
        <BottomDrawer.Header onClose={() => drawer.current?.close()}>{t(texts.drawer)}</BottomDrawer.Header>
      }
    >
      <View style={styles.body}>
        <Text size={14} color="GRAY_PLACEHOLDER" aria-live="polite">
          {t(isCameraBlocked ? 'REIMBURSEMENT.FILE_UPLOAD.CAMERA_BLOCKED' : texts.drawerKinds)}
        </Text>
        {sources.map(([source, glyph, name], index) => (
          <Fragment key={source}>
            {index > 0 && <CrvDivider />}
            <Pressable
              role="button"
              disabled={isPicking}
              onPress={() => onChoose(source)}
              style={({ pressed }) => [styles.row, (pressed || isPicking) && styles.pressed]}
            >
              <Icon name={glyph} size={24} color={colors.PRIMARY} />
              <Text size={16} color="GRAY_DARK" style={styles.name}>
                {t(name)}
              </Text>
              <Icon name="arrow-right-filled" size={24} color={colors.PRIMARY} />
            </Pressable>
          </Fragment>
        ))}
      </View>
    </BottomDrawer>
  );
}

const useStyles = createStyles(() => ({
  body: { padding: 16 },
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 16 },
  name: { flex: 1 },
  pressed: { opacity: 0.5 },
}));
