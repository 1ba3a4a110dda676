const resets: (() => void)[] = [];

/** Each file that keeps state says here how it starts afresh. */
export function onReset(reset: () => void): void {
  resets.push(reset);
}

/** Makes everything that the engine shares as it was at the start, for the next test. */
export function resetEngine(): void {
  for (const reset of resets) reset();
}
