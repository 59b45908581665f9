import './texts';

export { DotareBottomDrawer, type DotareBottomDrawerProps } from './DotareBottomDrawer';
export { DotareServiceHttp } from './DotareServiceHttp';
export { useDotare } from './useDotare';
export { useDotareHome } from './useDotareHome';
