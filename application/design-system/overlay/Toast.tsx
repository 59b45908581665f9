import { createContext, useCallback, useContext, useMemo, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Portal } from 'react-native-teleport';

export type ToastRequest = { title: string; duration?: number; variation?: 'snackbar' | 'notification' };
type ToastAccessor = { createToast: (request: ToastRequest) => void };

const ToastContext = createContext<ToastAccessor | null>(null);

/** One short message at a time, above every overlay; a request made during another one is dropped. */
export function ToastProvider({ children }: { children: ReactNode }) {
  const [toast, setToast] = useState<ToastRequest | null>(null);
  const showing = useRef(false);
  const createToast = useCallback((request: ToastRequest) => {
    if (showing.current) return;
    showing.current = true;
    setToast(request);
    setTimeout(
      () => {
        showing.current = false;
        setToast(null);
      },
      (request.duration ?? 3000) + 300,
    );
  }, []);
  const value = useMemo(() => ({ createToast }), [createToast]);

  return (
    <ToastContext.Provider value={value}>
      {children}
      {toast ? (
        <Portal hostName="toast">
          <View style={styles.area}>
            <Text role="status" aria-live="polite" style={styles.toast}>
              {toast.title}
            </Text>
          </View>
        </Portal>
      ) : null}
    </ToastContext.Provider>
  );
}

export function useToast(): ToastAccessor {
  const value = useContext(ToastContext);
  if (!value) throw new Error('useToast must be used within a ToastProvider.');
  return value;
}

const styles = StyleSheet.create({
  area: { position: 'absolute', right: 0, bottom: 0, left: 0, padding: 8, pointerEvents: 'none' },
  toast: { padding: 16, borderRadius: 4, backgroundColor: '#323232', color: '#FFFFFF', textAlign: 'center', overflow: 'hidden' },
});
