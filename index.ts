import { registerRootComponent } from 'expo';

import { App } from './application/navigation/App';

registerRootComponent(App);
