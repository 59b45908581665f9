const { networkInterfaces } = require('node:os');

/**
 * Where a phone, or its stand-in on this computer, finds Metro, which passes on what is for the back end: Expo forwards
 * an Android phone's own port to it; iPhones look for this computer in their network, as they do for the app's code.
 */
exports.addressFor = (os, port, networks = networkInterfaces()) => {
  const own = Object.entries(networks)
    .filter(([name]) => os === 'ios' && /^en\d/.test(name))
    .flatMap(([, addresses]) => addresses)
    .find(({ family }) => family === 'IPv4');
  return `${own?.address ?? '127.0.0.1'}:${port}`;
};
