export const isBought = (buylog: number, day: number): boolean => ((buylog >>> day) & 1) === 1;

/** The first pack that can be had, else the one after those that were bought without a gap. */
export function dayToShow(logindays: number, buylog: number, count: number): number {
  const days = Array.from({ length: count }, (_, i) => i + 1);
  const open = days.find((day) => !isBought(buylog, day) && logindays >= day);
  return open ?? days.find((day) => !isBought(buylog, day)) ?? count;
}
