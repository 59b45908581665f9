export { DIContainer, provide } from './DIContainer';
export { FactoryKeys } from './keys';
