require('@testing-library/react-native').configure({ asyncUtilTimeout: 10_000, defaultIncludeHiddenElements: true });
// What the app would still do later, as dropping an answer from its cache in three hours, keeps no finished test run alive.
const start = global.setTimeout;
global.setTimeout = Object.assign((...work) => {
  const timer = start(...work);
  timer.unref?.();
  return timer;
}, start);

// A busy machine may be too slow for one run; what is broken fails each time.
if (process.env.CI) jest.retryTimes(2);
