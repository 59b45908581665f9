export { EmbedScreen, useCanOpen, type EmbedCarried, type EmbedParams } from './EmbedScreen';
