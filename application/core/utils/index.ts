export * from './addresses';
export * from './dates';
export * from './lists';
export * from './masks';
export * from './names';
export * from './search';
export * from './strings';
export * from './validators';
export { getInitials as getInitialsOfWords } from './wordInitials';
