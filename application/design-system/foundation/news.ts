/** So long, in milliseconds, a text has to stand before it is read out: most waiting ends sooner. */
const STANDING = 300;
/** So long nobody needs to hear the same again. */
const FRESH = 3000;

const told = new Map<string, number>();

/** Calls back once the text has stood a while, and says whether it is news: several parts of a screen may tell the same. */
export function onceStanding(text: string, tell: (isNews: boolean) => void) {
  const timer = setTimeout(() => {
    const last = told.get(text);
    const isNews = last === undefined || Date.now() - last > FRESH;
    if (isNews) told.set(text, Date.now());
    tell(isNews);
  }, STANDING);
  return () => clearTimeout(timer);
}
