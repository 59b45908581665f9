export * from './plans';
export * from './scheduling';
export * from './sideBar';
export * from './statuses';
