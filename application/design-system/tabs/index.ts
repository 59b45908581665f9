export { createTopTabs, type TopTabOptions } from './createTopTabs';
