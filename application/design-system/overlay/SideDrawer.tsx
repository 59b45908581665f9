import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Animated, StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/translations';

import { appWidth } from '../foundation/appWidth';
import { IconButton } from '../foundation/IconButton';
import { createStyles, useTheme } from '../theme';
import { Backdrop } from './Backdrop';
import { Overlay } from './Overlay';
import { useProgress } from './useProgress';

/** Measured once: the drawer keeps its width when the phone is turned. */
export const DRAWER_WIDTH = appWidth * 0.85;
export const OVERLAY_OPACITY = 0.5;

export type SideDrawerHandle = { open: () => void; close: () => void };

export type SideDrawerProps = {
  ref?: Ref<SideDrawerHandle>;
  /** how screen readers name the drawer */
  label: string;
  /** an opening starts */
  onOpen?: () => void;
  /** a closing starts */
  onClose?: () => void;
  children?: ReactNode;
};

/** A light panel from the right edge, also under the phone's status bar. Its content stays mounted while it is closed. */
export function SideDrawer({ ref, label, onOpen, onClose, children }: SideDrawerProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  const [open, setOpen] = useState(false);
  const [inView, setInView] = useState(false);
  const progress = useProgress(open, { opening: 160, closing: 130, onEnd: setInView });

  const close = () => {
    setOpen(false);
    onClose?.();
  };
  useImperativeHandle(ref, () => ({
    open: () => {
      setInView(true);
      setOpen(true);
      onOpen?.();
    },
    close,
  }));

  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, OVERLAY_OPACITY] });
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [DRAWER_WIDTH, 0] });
  return (
    <Overlay active={inView} isLeaving={!open} onRequestClose={close} label={label}>
      {open && <StatusBar barStyle="dark-content" />}
      <Backdrop opacity={opacity} isLeaving={!open} onPress={close} />
      <Animated.View
        // out of reach of the keyboard too
        style={[
          styles.panel,
          { paddingTop: top, paddingBottom: bottom, transform: [{ translateX }] },
          !open && styles.leaving,
          !inView && styles.away,
        ]}
      >
        <View style={styles.header}>
          <IconButton icon="close-filled" size={24} color={colors.PRIMARY} label={t('COMMON.CLOSE')} onPress={close} />
        </View>
        {children}
      </Animated.View>
    </Overlay>
  );
}

const useStyles = createStyles((colors) => ({
  panel: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: DRAWER_WIDTH,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: colors.BACKGROUND_DRAWER,
  },
  leaving: { pointerEvents: 'box-only' },
  away: { display: 'none' },
  header: { flexDirection: 'row', justifyContent: 'flex-end', padding: 4 },
}));
