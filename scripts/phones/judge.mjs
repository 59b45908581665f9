// Whether `faultsOf` still sees what phones have hidden before: if it grew blind, every screen would pass.
import { faultsOf } from './faults.mjs';
import { layOut } from './layout.mjs';

let tag = 0;
const node = (name, props, ...children) => ({ name, tag: (tag += 1), props, children });
const text = (words) => node('RCTText', {}, node('RCTRawText', { text: words }));
const box = (props, ...children) => node('RCTView', props, ...children);
const button = { accessible: true, focusable: true, accessibilityLabel: 'Salvar' };

const screens = [
  ['', box({ width: 60 }, text('Agência')), box({ ...button, height: 40 })],
  ['"Agência" has no room.', box({ height: 0 }, text('Agência'))],
  ['"Meus encaminhamentos" breaks within "encaminhamentos".', box({ width: 60 }, text('Meus encaminhamentos'))],
  ['"Meus agendamentos" is cut below.', box({ width: 100, height: 20 }, text('Meus agendamentos'))],
  ['The button "Salvar" has no room.', box({ ...button, height: 0 })],
];

/** What it says otherwise than it should. */
export function judgeFaults() {
  const settings = { os: 'android', letters: 1, size: { width: 360, height: 780 } };
  return screens.flatMap(([wanted, ...children]) => {
    const screen = box({}, ...children);
    const found = faultsOf({ screen, places: layOut(screen, settings), settings }).join(' ');
    return found === wanted ? [] : [`Of a screen with the fault '${wanted}' is said: '${found}'`];
  });
}
