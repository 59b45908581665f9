import { Platform } from 'react-native';

/** In a browser a button takes the focus from the field it belongs to, and may be gone before the press ends. */
export const keepFocus =
  Platform.OS === 'web'
    ? { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }
    : undefined;
