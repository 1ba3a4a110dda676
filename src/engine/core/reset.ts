const resets: (() => void)[] = [];

/** Each file that keeps state says here how it starts afresh. `first` is for what still asks others for something as it ends. */
export function onReset(reset: () => void, first = false): void {
  if (first) resets.unshift(reset);
  else resets.push(reset);
}

/** Makes everything that the engine shares as it was at the start, for the next test. */
export function resetEngine(): void {
  for (const reset of resets) reset();
}
