export { CustomHeaderTheme } from './CustomHeader';
export { connectSideActions } from './sideActions';
export { HeaderSignedIn, HeaderSignedInTheme, HeaderSignedOff } from './stackHeaders';
