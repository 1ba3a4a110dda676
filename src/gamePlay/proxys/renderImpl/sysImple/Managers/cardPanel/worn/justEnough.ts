/** Of things to be eaten, the least worthy first: as few as bring so much experience, and none that isn't needed for it. */
export function justEnough<T>(food: readonly T[], expOf: (thing: T) => number, missing: number): T[] {
  const chosen: T[] = [];
  let sum = 0;
  for (const thing of food) {
    if (sum >= missing) break;
    chosen.push(thing);
    sum += expOf(thing);
  }
  return chosen
    .toReversed()
    .filter((thing) => {
      if (sum - expOf(thing) < missing) return true;
      sum -= expOf(thing);
      return false;
    })
    .toReversed();
}
