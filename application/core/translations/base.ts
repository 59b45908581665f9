// The shared groups of the dictionary. Each feature brings its own groups in its texts.ts.
import { COMMON } from './texts/common';
import { COMPONENTS } from './texts/components';

export const base = { COMMON, COMPONENTS };
