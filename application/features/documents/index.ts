export { useDownloadFile } from './useDownloadFile';
