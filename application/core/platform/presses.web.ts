/** Makes the page ignore taps of a finger while `isHeld` returns true. Clicks of a mouse always count. */
export function holdPresses(isHeld: () => boolean): void {
  const decline = (event: MouseEvent) => {
    if (!(event instanceof PointerEvent) || event.pointerType !== 'touch' || !isHeld()) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  document.addEventListener('click', decline, true);
}
