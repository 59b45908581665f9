export * from './theme';
export * from './foundation';
export * from './fields';
export * from './lists';
export * from './calendar';
export * from './display';
export * from './overlay';
export * from './feedback';
