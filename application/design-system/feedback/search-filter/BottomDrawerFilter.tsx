import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { Platform, View } from 'react-native';

import { t } from '@/core/translations';

import { ActionButton, ActionsRow } from '../../overlay/Actions';
import { BottomDrawer, type BottomDrawerHandle } from '../../overlay/BottomDrawer';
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
  const { colors } = useTheme();
  const drawer = useRef<BottomDrawerHandle>(null);
  useImperativeHandle(ref, () => ({
    open: () => drawer.current?.open(),
    close: () => drawer.current?.close(),
  }));
  const footer = (
    <ActionsRow style={styles.footer}>
      <ActionButton mode="outlined" loading={isLoadingResetFilters} onPress={onClearFilters}>
        {t('COMMON.CLEAR')}
      </ActionButton>
      <ActionButton mode="contained" loading={isLoadingApplyFilters} onPress={onApplyFilters}>
        {t('COMMON.APPLY')}
      </ActionButton>
    </ActionsRow>
  );
  const close = () => {
    drawer.current?.close();
    onClose?.();
  };
  return (
    <BottomDrawer modalRef={drawer} scrollViewProps={{ showsVerticalScrollIndicator: false }} FooterComponent={footer}>
      <BottomDrawer.Header marginTop={12} closeColor={colors.GRAY_PLACEHOLDER} onClose={close}>
        {headerTitle || t('COMMON.FILTER')}
      </BottomDrawer.Header>
      <View style={styles.controls}>{children}</View>
    </BottomDrawer>
  );
}

const useStyles = createStyles((colors) => ({
  controls: { gap: 16, padding: 16 },
  footer: {
    padding: 16,
    borderTopWidth: 1,
    borderColor: colors.GRAY_BORDER,
    marginBottom: Platform.OS === 'ios' ? 32 : 0,
  },
}));
