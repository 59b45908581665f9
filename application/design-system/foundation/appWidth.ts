import { Dimensions } from 'react-native';

/** How wide the app is drawn, read once at the start: as wide as the phone; in a wide browser window as a large phone. */
export const appWidth = Math.min(Dimensions.get('window').width, 480);
