const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Metro keeps EXPO_PUBLIC_* values in its transform cache: make them part of the cache key.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

// A module runs when something of it is first used, not all of them as the app starts: a third fewer at the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The developers' gallery takes the place of the app in a build of its own; the product holds nothing of it.
if (process.env.EXPO_PUBLIC_GALLERY === '1') {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === './application/navigation/App' ? './gallery/Gallery' : name, platform);
}

// In development the browser has one address for the app and the back end: what the back end answers is passed on.
const backEnd = new URL(process.env.SANDBOX_URL ?? 'http://127.0.0.1:4100');
config.server = {
  ...config.server,
  enhanceMiddleware: (metro) => (request, response, next) => {
    if (!/^\/(v\d|sandbox)\//.test(request.url)) return metro(request, response, next);
    const onward = require('node:http').request(
      {
        host: backEnd.hostname,
        port: backEnd.port,
        path: request.url,
        method: request.method,
        headers: request.headers,
      },
      (answer) => {
        response.writeHead(answer.statusCode, answer.headers).flushHeaders();
        // An answer that breaks off breaks off for the browser too.
        require('node:stream').pipeline(answer, response, () => undefined);
      },
    );
    onward.on('error', () => {
      response.writeHead(502);
      response.end('The sandbox back end does not answer. Start it with: npm run sandbox');
    });
    request.pipe(onward);
  },
};
module.exports = config;
