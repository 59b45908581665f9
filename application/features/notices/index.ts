import './texts';

export { useNotices } from './useNotices';
