import { TurboModuleRegistry } from 'react-native';

/**
 * Whether this build was given the settings of a Firebase project. In other builds the Firebase packages fail while
 * they are being loaded, and the app ends. So ask here first, and import them only where they are used.
 */
export const hasFirebase = () => TurboModuleRegistry.get('NativeRNFBTurboApp') !== null;
