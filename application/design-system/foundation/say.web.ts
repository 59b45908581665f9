let region: HTMLElement | undefined;
let timers: ReturnType<typeof setTimeout>[] = [];

/** Lets the screen reader say this, once what it is saying has ended. It hears only of changes in a place that is there. */
export function say(text: string) {
  if (!region) {
    region = document.createElement('div');
    region.setAttribute('role', 'status');
    region.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
    document.body.append(region);
  }
  const show = (words: string) => () => region?.replaceChildren(words);
  show('')();
  timers.forEach(clearTimeout);
  // later nobody should come upon it
  timers = [setTimeout(show(text), 100), setTimeout(show(''), 5000)];
}
