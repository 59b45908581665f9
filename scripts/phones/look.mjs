// npm run look -- NotificationsScreen HelpNavigator
//   draws these routes as a phone shows them, side by side, and names what can't be read or pressed
// npm run look -- ScheduleNavigator press='Agendar consulta' --os android,ios --width 320 --letters 1,1.3
//   draws each step of a road; with several systems, widths or sizes of letters on as many phones
import { parseArgs } from 'node:util';

import { install, stop } from '../lib.mjs';

install();
const { values, positionals: steps } = parseArgs({
  allowPositionals: true,
  options: {
    os: { type: 'string', default: 'android' },
    width: { type: 'string' },
    height: { type: 'string' },
    letters: { type: 'string', default: '1' },
    /** Whose app it is: a demo member of the sandbox. */
    member: { type: 'string' },
    /** Draws this much of what scrolls, as if the phone were so long. */
    length: { type: 'string' },
    to: { type: 'string', default: '.cache/look.png' },
  },
});
if (steps.length === 0) stop(`Name routes or steps: NotificationsScreen press='Ver boletos' fill='Senha=Demo1!'`);

const { openPhone, savePictures } = await import('./openPhone.mjs');
const choicesOf = (text) => text?.split(',') ?? [undefined];
const numberOf = (text) => (text === undefined ? undefined : Number(text));

/** A text, or /a pattern/. */
const meant = (text) => (/^\/.+\/$/.test(text) ? new RegExp(text.slice(1, -1)) : text);

async function take(phone, step) {
  const [, kind = 'goTo', text] = /^(?:(goTo|press|fill)=)?(.*)$/s.exec(step);
  const [name, ...more] = kind === 'press' ? [text] : text.split(kind === 'fill' ? /=(.*)/s : '/');
  if (kind === 'goTo' && !phone.routes.includes(name)) throw new Error(`Routes are ${phone.routes.join(', ')}`);
  await phone[kind](meant(name), ...more);
  await phone.pause(300);
  await phone.rest();
}

async function takeRoad({ os, width, letters }) {
  const { height, member, length } = values;
  const phone = await openPhone({ os, width, height: numberOf(height), letters, member });
  for (const step of steps) {
    const title = [step, os, width, letters !== 1 && `letters ${letters}`].filter(Boolean).join(', ');
    const fault = await take(phone, step).catch((error) => error.message);
    for (const found of [fault ?? phone.faults()].flat()) console.log(`${title}: ${found}`);
    phone.keep(title, numberOf(length));
    if (fault) break;
  }
  return phone.pictures;
}

const phones = choicesOf(values.os).flatMap((os) =>
  choicesOf(values.width).flatMap((width) =>
    choicesOf(values.letters).map((letters) => ({ os, width: numberOf(width), letters: Number(letters) })),
  ),
);
await savePictures(values.to, await Promise.all(phones.map(takeRoad)));
console.log(values.to);
process.exit(0);
