/** From the best odds to the worst: up to this share of one's own power. */
const verdicts = [
  [0.75, '稳操胜券', '#3BBF98'],
  [0.95, '略占上风', '#3BBF98'],
  [1.05, '势均力敌', '#FFD16D'],
  [1.3, '略逊一筹', '#FF8080'],
  [Number.POSITIVE_INFINITY, '凶多吉少', '#FF8080'],
] as const;

/** What somebody of this power has to expect of another. */
export function oddsOf(mine: number, theirs: number): { readonly words: string; readonly colour: string } {
  const [, words, colour] = verdicts.find(([share]) => theirs <= mine * share)!;
  return { words, colour };
}

/** On parchment: weaker in green, stronger in red. */
export function powerColour(mine: number, theirs: number): string {
  const share = theirs / Math.max(1, mine);
  return share < 0.95 ? '#147558' : share > 1.05 ? '#C42424' : '#242424';
}
