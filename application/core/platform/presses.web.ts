/** Lets a touch press nothing while `isHeld` says so. A mouse presses what it points at. */
export function holdPresses(isHeld: () => boolean): void {
  const decline = (event: MouseEvent) => {
    if (!(event instanceof PointerEvent) || event.pointerType !== 'touch' || !isHeld()) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  document.addEventListener('click', decline, true);
}
