/** A price after its discount, in hundredths. */
export const priceOf = (price: string, discount: number): number => Math.ceil((Number(price) * discount) / 100);

/** The level that all offerings of a job have reached, and what is left of them for the next one. */
export function levelAt(needs: readonly number[], offered: number): { readonly lev: number; readonly rest: number } {
  let lev = 0;
  let rest = offered;
  while (needs[lev] > 0 && rest >= needs[lev]) rest -= needs[lev++];
  return { lev, rest };
}
