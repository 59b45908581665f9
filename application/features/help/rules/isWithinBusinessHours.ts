/** Written messages are taken from 7 to 19 o'clock, by the phone's own clock. */
export function isWithinBusinessHours(): boolean {
  const hour = new Date().getHours();
  return hour >= 7 && hour < 19;
}
