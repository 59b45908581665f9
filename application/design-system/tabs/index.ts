export { createTopTabs } from './createTopTabs';
