export type ExamKind = 'laboratory' | 'image' | 'both';

/** The back end has several names for a kind, with and without accents. */
export function kindOf(name = ''): ExamKind | undefined {
  const isLaboratory = /laborat/i.test(name);
  const isImage = /imag/i.test(name);
  if (/variad/i.test(name) || (isLaboratory && isImage)) return 'both';
  return isLaboratory ? 'laboratory' : isImage ? 'image' : undefined;
}
