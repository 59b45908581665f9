import './texts';

export { TokenScreen } from './TokenScreen';
