// The text fields of a phone and its keyboard: which field has it, what stands there, and how much room it takes.
import { isField } from './nodes.mjs';
import { textField } from './textField.js';

const full = 300;
/** It comes and goes once the app has shown what it does itself. */
const delay = 100;

export function createKeyboard({ settings, emit, tell, later }) {
  const { os, size } = settings;
  /** What stands in each field, by its tag: the app may lag behind. */
  const fields = new Map();
  let focused;
  let height = 0;
  const fieldOf = ({ tag, props }) => {
    if (!fields.has(tag)) fields.set(tag, { ...textField(os, props.text ?? ''), changes: 0 });
    return fields.get(tag);
  };
  const placeOf = (room) => ({ screenX: 0, screenY: size.height - room, width: size.width, height: room });

  function take(room) {
    if (height === room) return;
    const [before, after] = [height, room].map(placeOf);
    height = room;
    const news = {
      duration: os === 'ios' ? 250 : 0,
      easing: 'keyboard',
      startCoordinates: before,
      endCoordinates: after,
    };
    // Android tells only of what has happened.
    for (const time of os === 'ios' ? ['Will', 'Did'] : ['Did']) tell(`keyboard${time}${room ? 'Show' : 'Hide'}`, news);
  }
  const roomWanted = () => (focused ? full : 0);
  const settle = () => later(() => take(roomWanted()), delay);

  function leave(node = focused) {
    if (!focused || node.tag !== focused.tag) return;
    focused = undefined;
    emit(node, 'topEndEditing', { text: fieldOf(node).state().text });
    emit(node, 'topBlur', {});
    settle();
  }
  function enter(node) {
    if (node.tag === focused?.tag || node.props.editable === false) return;
    leave();
    focused = node;
    emit(node, 'topFocus', {});
    settle();
  }
  /** Tells the app of a field's new text or caret. */
  function tellOf(node, event) {
    const field = fieldOf(node);
    if (event === 'topChange') field.changes++;
    emit(node, event, { ...field.state(), eventCount: field.changes });
  }

  return {
    fieldOf,
    tellOf,
    enter,
    leave,
    focused: () => focused,
    height: () => height,
    isMoving: () => height !== roomWanted(),
    /** A field takes the keyboard with it when it goes, and some bring it along. */
    noteFields(isThere, arrived) {
      if (focused && !isThere(focused)) {
        focused = undefined;
        settle();
      }
      const own = arrived.find((node) => isField(node) && node.props.autoFocus);
      if (own) enter(own);
    },
    command(node, name, [changes, text, start, end] = []) {
      if (name === 'focus') enter(node);
      if (name === 'blur') leave(node);
      if (name !== 'setTextAndSelection') return;
      const field = fieldOf(node);
      if (changes < field.changes) return;
      if (text !== null) field.setText(text);
      if (start >= 0) field.setSelection(start, end);
    },
  };
}
