import { registerRootComponent } from 'expo';

// The developers' gallery has a build of its own; in the product this branch is cut out with all it holds.
if (process.env.EXPO_PUBLIC_GALLERY === '1') {
  registerRootComponent(require('./gallery/Gallery').Gallery);
} else {
  registerRootComponent(require('./application/navigation/App').App);
}
