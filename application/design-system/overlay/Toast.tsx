import { createContext, useCallback, useContext, useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { Animated, StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Portal } from 'react-native-teleport';

import { Images } from '@/assets/images';
import { appBrand } from '@/core/brand';
import { areErrorsHushed } from '@/core/feedback';
import { t } from '@/core/translations';

import { Picture } from '../foundation/Picture';
import { Text } from '../foundation/Text';
import { createStyles } from '../theme';
import { Row } from './Row';
import { useProgress } from './useProgress';

export type ToastRequest = {
  title: string;
  /** milliseconds; 3000 without it */
  duration?: number;
  variation?: 'snackbar' | 'notification';
};
/** Gives the way to take this message back before its time. */
type ToastAccessor = { createToast: (request: ToastRequest) => () => void };

const ToastContext = createContext<ToastAccessor | null>(null);
const FADE = 300;

/** One short message at a time, above every overlay; a later one takes the place of the former. */
export function ToastProvider({ children }: { children: ReactNode }) {
  const [toast, setToast] = useState<(Required<ToastRequest> & { id: number }) | null>(null);
  const last = useRef(0);
  const end = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(end.current), []);
  const createToast = useCallback(({ title, duration = 3000, variation = 'snackbar' }: ToastRequest) => {
    if (areErrorsHushed()) return () => undefined;
    clearTimeout(end.current);
    const id = (last.current += 1);
    setToast({ title, duration, variation, id });
    end.current = setTimeout(() => setToast(null), duration + FADE);
    return () => setToast((current) => (current?.id === id ? null : current));
  }, []);
  const value = useMemo(() => ({ createToast }), [createToast]);

  return (
    <ToastContext value={value}>
      {children}
      {toast ? (
        <Portal hostName="toast">
          <Toast key={toast.id} {...toast} />
        </Portal>
      ) : null}
    </ToastContext>
  );
}

export function useToast(): ToastAccessor {
  const value = useContext(ToastContext);
  if (!value) throw new Error('useToast must be used within a ToastProvider.');
  return value;
}

function Toast({ title, duration, variation }: Required<ToastRequest>) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const [visible, setVisible] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setVisible(false), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  const opacity = useProgress(visible, { opening: 150, closing: FADE });
  const notification = variation === 'notification';

  return (
    <View style={[styles.area, notification ? { top: (StatusBar.currentHeight ?? 0) + 60 } : { bottom: 0 }]}>
      <Animated.View
        style={[styles.toast, notification && styles.notification, { opacity, paddingBottom: 8 + bottom }]}
      >
        {notification ? (
          <Row>
            <Picture image={Images.logoNotification} alt="" style={styles.logo} />
            <Text size={12} style={styles.besideNext}>
              {appBrand}
            </Text>
            <Text size={12} color="GRAY_TEXT">
              {t('COMMON.NOW')}
            </Text>
          </Row>
        ) : null}
        <Text
          aria-live="polite"
          size={14}
          color={notification ? 'BLACK' : 'WHITE'}
          center={!notification}
          style={styles.title}
        >
          {title}
        </Text>
      </Animated.View>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  // it takes neither touches nor the focus from what lies beneath
  area: { position: 'absolute', left: 0, width: '100%', zIndex: 50, padding: 8, pointerEvents: 'none' },
  toast: {
    paddingTop: 16,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: colors.SNACK_BAR,
  },
  notification: { alignItems: 'flex-start', borderRadius: 16, backgroundColor: colors.GRAY_20 },
  logo: { marginRight: 6, borderRadius: 2 },
  besideNext: { marginRight: 6 },
  title: { width: '100%', marginBottom: 8 },
}));
