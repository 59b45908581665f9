import { runningTime } from '@/core/platform/foreground';

/** So long, in milliseconds, a text has to stand before it is read out: most waiting ends sooner. */
const STANDING = 300;
/** Milliseconds in which the same text isn't read out again. */
const FRESH = 3000;

const told = new Map<string, number>();
let latest = 0;

/** Whether anything has been read out since that time. */
export const hasNewsSince = (time: number): boolean => latest >= time;

/** Calls back once the text has stood a while, and says whether it is news: several parts of a screen may tell the same. */
export function onceStanding(text: string, tell: (isNews: boolean) => void, standing = STANDING) {
  const timer = setTimeout(() => {
    const last = told.get(text);
    const isNews = last === undefined || runningTime() - last > FRESH;
    if (isNews) {
      latest = runningTime();
      told.set(text, latest);
    }
    tell(isNews);
  }, standing);
  return () => clearTimeout(timer);
}
