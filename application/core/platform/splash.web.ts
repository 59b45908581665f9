/** The page shows its own picture until the app is drawn: see `public/index.html`. */
export function hideSplash(): void {
  document.getElementById('splash')?.remove();
}
