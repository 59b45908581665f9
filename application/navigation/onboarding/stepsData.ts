import type { TextKey } from '@/core/translations';
import { onboardingImages } from '@/design-system';

const images = Object.values(onboardingImages);
const steps = [1, 2, 3, 4, 5] as const;

export const stepsData = steps.map((step, slider) => ({
  slider,
  image: images[slider]!,
  text: {
    title: `ONBOARDING.STEP_${step}.TITLE` satisfies TextKey,
    text: `ONBOARDING.STEP_${step}.TEXT` satisfies TextKey,
  },
}));
