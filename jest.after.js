require('@testing-library/react-native').configure({ asyncUtilTimeout: 10_000, defaultIncludeHiddenElements: true });
// The query cache keeps what no screen uses for hours: such timers must not keep a finished test run alive.
const start = global.setTimeout;
global.setTimeout = Object.assign((work, delay, ...values) => {
  const timer = start(work, delay, ...values);
  if (delay > 60_000) timer.unref?.();
  return timer;
}, start);
