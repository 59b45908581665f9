import './texts';

export { DotareBottomDrawer, type DotareBottomDrawerProps } from './DotareBottomDrawer';
export { DotareServiceHttp } from './DotareServiceHttp';
export { useFaqRedirect, useGetFaqUrlMutation } from './faq';
export { useDotare } from './useDotare';
export { useDotareHome } from './useDotareHome';
