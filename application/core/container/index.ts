export { DIContainer } from './DIContainer';
export { FactoryKeys } from './keys';
