import { Platform } from 'react-native';

const CONTROLS = ['checkbox', 'radio', 'switch', 'tab'].map((role) => `[role="${role}"]:not(input)`).join();

/** In browsers the space bar presses boxes, radio buttons and tabs, as it does those of the browser's own making. */
function pressBySpace(event: KeyboardEvent) {
  const { target } = event;
  if (event.key !== ' ' || !(target instanceof HTMLElement) || !target.matches(CONTROLS)) return;
  event.preventDefault();
  if (!event.repeat) target.click();
}

if (Platform.OS === 'web') document.addEventListener('keydown', pressBySpace, true);
