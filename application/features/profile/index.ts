import './texts';

export { MyProfileV2Navigator } from './navigation/MyProfileV2Navigator';
