import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { Platform, View } from 'react-native';

import { t } from '@/core/translations';

import { Button } from '../../foundation/Button';
import { IconButton } from '../../foundation/IconButton';
import { Text } from '../../foundation/Text';
import { BottomDrawer, type BottomDrawerHandle } from '../../overlay/BottomDrawer';
import { useOverlayTitleId } from '../../overlay/Overlay';
import { Row } from '../../overlay/Row';
import { createStyles, useTheme } from '../../theme';

export type BottomDrawerFilterProps = {
  ref?: Ref<BottomDrawerHandle>;
  /** the filter controls */
  children?: ReactNode;
  headerTitle?: string;
  onApplyFilters?: () => void;
  onClearFilters?: () => void;
  /** called after the close button has closed the drawer */
  onClose?: () => void;
  isLoadingApplyFilters?: boolean;
  isLoadingResetFilters?: boolean;
};

/** The drawer with a list's filters. Applying and clearing leave it open: the screen closes it. */
export function BottomDrawerFilter({
  ref,
  children,
  headerTitle,
  onApplyFilters,
  onClearFilters,
  onClose,
  isLoadingApplyFilters = false,
  isLoadingResetFilters = false,
}: BottomDrawerFilterProps) {
  const styles = useStyles();
  const drawer = useRef<BottomDrawerHandle>(null);
  useImperativeHandle(ref, () => ({
    open: () => drawer.current?.open(),
    close: () => drawer.current?.close(),
  }));
  const footer = (
    <Row gap={8} style={styles.footer}>
      <Button mode="outlined" style={styles.share} loading={isLoadingResetFilters} onPress={onClearFilters}>
        {t('COMMON.CLEAR')}
      </Button>
      <Button mode="contained" style={styles.share} loading={isLoadingApplyFilters} onPress={onApplyFilters}>
        {t('COMMON.APPLY')}
      </Button>
    </Row>
  );
  return (
    <BottomDrawer modalRef={drawer} scrollViewProps={{ showsVerticalScrollIndicator: false }} FooterComponent={footer}>
      <View style={styles.body}>
        <Title
          onClose={() => {
            drawer.current?.close();
            onClose?.();
          }}
        >
          {headerTitle || t('COMMON.FILTER')}
        </Title>
        <View style={styles.controls}>{children}</View>
      </View>
    </BottomDrawer>
  );
}

function Title({ children, onClose }: { children: string; onClose: () => void }) {
  const { colors } = useTheme();
  return (
    <Row contentPosition="space-between">
      <Text
        nativeID={useOverlayTitleId()}
        role="heading"
        size={20}
        lineHeight={32}
        weight={600}
        bold
        color="GRAY_DARK"
        wrap
      >
        {children}
      </Text>
      <IconButton
        icon="close-filled"
        size={24}
        color={colors.GRAY_PLACEHOLDER}
        label={t('COMMON.CLOSE')}
        style={alignGlyph}
        onPress={onClose}
      />
    </Row>
  );
}

// the glyph, not its room, ends where the text below ends
const alignGlyph = { marginRight: -10 };

const useStyles = createStyles((colors) => ({
  body: { gap: 16, padding: 16 },
  controls: { gap: 16 },
  footer: {
    padding: 16,
    borderTopWidth: 1,
    borderColor: colors.GRAY_BORDER,
    marginBottom: Platform.OS === 'ios' ? 32 : 0,
  },
  share: { flex: 1 },
}));
