/** Where each system leaves the caret when the app puts another text into the field. */
const caretAfter = {
  android: (caret, before, after) => (caret === before ? after : Math.floor((caret * after) / before)),
  ios: (caret, before, after) => Math.max(0, after - (before - caret)),
  web: (_caret, _before, after) => after,
};

/** A text field as the phone or the browser holds it, with its own text and caret: the app hears of them, and may set them. */
exports.textField = (os, text = '') => {
  let [start, end] = [text.length, text.length];
  const setSelection = (from, to) => ([start, end] = [from, to].map((place) => Math.min(place, text.length)));
  return {
    /** What it tells with each event. */
    state: () => ({ text, selection: { start, end } }),
    setSelection,
    setText(next) {
      if (next === text) return;
      const caret = next && text ? caretAfter[os](start, text.length, next.length) : next.length;
      text = next;
      setSelection(caret, caret);
    },
    /** One key, "⌫" takes away; several signs are pasted. */
    press(key) {
      if (key === '⌫' && start === end) start = Math.max(0, start - 1);
      const typed = key === '⌫' ? '' : key;
      text = text.slice(0, start) + typed + text.slice(end);
      setSelection(start + typed.length, start + typed.length);
    },
  };
};
