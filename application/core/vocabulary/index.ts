export * from './plans';
export * from './scheduling';
export * from './sideBar';
export { States } from './states';
export * from './statuses';
