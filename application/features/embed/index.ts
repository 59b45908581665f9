export { EmbedScreen, type EmbedCarried, type EmbedParams } from './EmbedScreen';
