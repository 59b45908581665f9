// The texts that every room may show. What only one feature shows stands in its texts.ts.
import { COMMON } from './texts/common';
import { COMPONENTS } from './texts/components';
import { SHARED } from './texts/shared';

export const base = { COMMON, COMPONENTS, ...SHARED };
