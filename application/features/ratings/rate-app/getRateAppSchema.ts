import { number, object, string } from 'yup';

import type { TextKey } from '@/core/translations';

export const MIN_CHARACTERS = 10;
export const MAX_CHARACTERS = 4000;

const SCORE_REQUIRED: TextKey = 'RATE_APP.SCORE_REQUIRED';
const TEXTAREA_REQUIRED: TextKey = 'RATE_APP.TEXTAREA_REQUIRED';
const TOO_SHORT: TextKey = 'COMMON.MIN_10_CHARACTERS';
const TOO_LONG: TextKey = 'COMMON.EXCEEDED_CHARACTER_LIMIT';

const comment = string().default('').max(MAX_CHARACTERS, TOO_LONG);

/** Whoever is not satisfied says why. The messages are keys of the dictionary. */
export const getRateAppSchema = () =>
  object({
    score: number().required(SCORE_REQUIRED).min(1, SCORE_REQUIRED).max(5, SCORE_REQUIRED),
    review_comment: comment.when('score', ([score]) =>
      score >= 4
        ? comment.test('long enough', TOO_SHORT, (text) => text === '' || text.length >= MIN_CHARACTERS)
        : comment.required(TEXTAREA_REQUIRED).min(MIN_CHARACTERS, TOO_SHORT),
    ),
  });
