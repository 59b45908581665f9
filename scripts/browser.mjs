// Before the journeys: which browser takes them.
import { findBrowser } from './lib.mjs';

export default async () => {
  process.env.CHROMIUM = await findBrowser();
};
