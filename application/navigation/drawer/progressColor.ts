export interface ProgressColors {
  RED: string;
  ORANGE: string;
  GREEN_MID: string;
  GREEN: string;
}

/** The red, green and blue parts of a colour with six hexadecimal digits. Any other text gives black. */
export function hexToRgb(color: string): { r: number; g: number; b: number } {
  const digits = /^#?([\da-f]{6})$/i.exec(color)?.[1] ?? '000000';
  const [r, g, b] = [0, 2, 4].map((start) => Number.parseInt(digits.slice(start, start + 2), 16)) as [
    number,
    number,
    number,
  ];
  return { r, g, b };
}

function blend(from: string, to: string, ratio: number): string {
  const [a, b] = [hexToRgb(from), hexToRgb(to)];
  const channel = (name: 'r' | 'g' | 'b') => Math.round(a[name] + (b[name] - a[name]) * ratio);
  return `rgb(${channel('r')}, ${channel('g')}, ${channel('b')})`;
}

/** The colour for a percentage: from red over orange to green. */
export function getProgressColor(percentage: number, { RED, ORANGE, GREEN_MID, GREEN }: ProgressColors): string {
  if (percentage <= 25) return RED;
  if (percentage <= 50) return blend(RED, ORANGE, (percentage - 25) / 25);
  if (percentage <= 75) return blend(ORANGE, GREEN_MID, (percentage - 50) / 25);
  return blend(GREEN_MID, GREEN, (percentage - 75) / 25);
}
