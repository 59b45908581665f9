import type { AlertButton } from 'react-native';

// In a browser the phone's alert does nothing; the browser's own dialogs stand in, with two buttons at most.
export function showAlert(title: string, message?: string, buttons: AlertButton[] = []) {
  const text = [title, message].filter(Boolean).join('\n');
  const cancel = buttons.find(({ style }) => style === 'cancel');
  const confirm = buttons.filter((button) => button !== cancel).at(-1);
  if (!cancel) window.alert(text);
  const pressed = !cancel || window.confirm(text) ? confirm : cancel;
  pressed?.onPress?.();
}
