/** A browser has no store. */
export const storeReviewAddress = () => '';
