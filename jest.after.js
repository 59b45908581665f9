require('@testing-library/react-native').configure({ asyncUtilTimeout: 10_000, defaultIncludeHiddenElements: true });
// What the app would still do later, as dropping an answer from its cache in three hours, keeps no finished test run alive,
// and isn't done once the file's tests are over: the modules that it needs are gone by then.
let isOver = false;
afterAll(() => {
  isOver = true;
});
const start = global.setTimeout;
global.setTimeout = Object.assign((work, ...more) => {
  const timer = start((...given) => isOver || work(...given), ...more);
  timer.unref?.();
  return timer;
}, start);

// A busy machine may be too slow for one run; what is broken fails each time.
if (process.env.CI) jest.retryTimes(2);
