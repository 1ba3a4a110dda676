/** Width of a tier's icon. */
const ICON = 66;
/** How long the bar is when all tiers were reached. */
const WHOLE = 461;

/** Where the tiers stand beside their bar. */
interface TierPlaces {
  /** From the bar's beginning to that of the icons. */
  readonly offset: number;
  /** Between two icons. */
  readonly space: number;
}

/** How long the bar behind some tiers is, and how far it is filled: to the middle of the last one reached, and on towards the next. */
export function tierBar(tiers: readonly number[], bought: number, { offset, space }: TierPlaces) {
  const next = tiers.findIndex((need) => need > bought);
  if (next < 0) return { width: WHOLE, value: 1 };
  if (next === 0) return { width: ICON + ICON / 2 + offset - space / 2, value: bought / tiers[0] };
  const width = ICON * (next + 1) + next * space + offset - ICON / 2;
  const before = tiers[next - 1];
  const further = ((bought - before) / (tiers[next] - before)) * (space + ICON);
  return { width, value: (offset + (next - 1) * space + ICON * next - ICON / 2 + further) / width };
}
