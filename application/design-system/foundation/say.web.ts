let region: HTMLElement | undefined;

/** Lets the screen reader say this, once what it is saying has ended. It hears only of changes in a place that is there. */
export function say(text: string) {
  if (!region) {
    region = document.createElement('div');
    region.setAttribute('role', 'status');
    region.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
    document.body.append(region);
  }
  region.textContent = '';
  const line = document.createElement('p');
  line.textContent = text;
  region.append(line);
  // Nobody should come upon it later.
  setTimeout(() => line.remove(), 5000);
}
