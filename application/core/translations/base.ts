// The texts that every room may show. Texts of a single feature stand in its own `texts.ts`.
import { COMMON } from './texts/common';
import { COMPONENTS } from './texts/components';
import { SHARED } from './texts/shared';

export const base = { COMMON, COMPONENTS, ...SHARED };
