import { TurboModuleRegistry } from 'react-native';

/**
 * Only builds that were given the settings of a Firebase project have its services. In all others its packages fail
 * as they load, which ends the app: load them where they are used, after asking here.
 */
export const hasFirebase = () => TurboModuleRegistry.get('NativeRNFBTurboApp') !== null;
