export * from './names';
export * from './report';
