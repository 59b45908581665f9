// What members can't read or press, by the places that a phone gives.
import { writeText } from './letters.mjs';
import { childrenOnScreen, isControl, isText, nameOf, wordsOf } from './nodes.mjs';

function faultOfText(node, { width, height, space: [top, right, bottom, left] }, settings) {
  if (width < 1 || height < 1) return 'has no room';
  const { broken, height: needed } = writeText(node, width - left - right, settings);
  if (broken) return `breaks within "${broken}"`;
  return needed > height - top - bottom + 2 ? 'is cut below' : undefined;
}

/** Texts without room, cut, or broken within a word, and buttons without room. */
export function faultsOf({ screen, places, settings }) {
  const childrenOf = childrenOnScreen(screen);
  const faults = [];
  const look = (node) => {
    const place = places.get(node.tag);
    if (!place || node.props.opacity === 0) return;
    if (isControl(node) && (place.width < 1 || place.height < 1))
      faults.push(`The button "${nameOf(node)}" has no room.`);
    // What is one point wide is only heard.
    const isShown = isText(node) && node.props.width !== 1 && wordsOf(node) !== '';
    const fault = isShown && faultOfText(node, place, settings);
    if (fault) faults.push(`"${wordsOf(node)}" ${fault}.`);
    childrenOf(node).forEach(look);
  };
  look(screen);
  return [...new Set(faults)];
}
