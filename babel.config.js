module.exports = (api) => {
  api.cache.using(() => process.env.NODE_ENV);
  const test = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Jest cannot run import(); features are loaded through it
    plugins: test ? ['dynamic-import-node'] : [],
  };
};
