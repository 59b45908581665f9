/** A postal code has exactly eight digits, whatever stands between them. */
export const validateCEP = (text = '') => text.replace(/\D/g, '').length === 8;
