/** The boss that people stand at on a day: `npm run life -- bosses` makes lived teams beat it then. */
export const plan: readonly { readonly day: number; readonly stage: number }[] = [
  { day: 1, stage: 95 },
  { day: 2, stage: 117 },
  { day: 4, stage: 143 },
  { day: 7, stage: 165 },
  { day: 14, stage: 200 },
  { day: 21, stage: 218 },
  { day: 28, stage: 234 },
  { day: 35, stage: 249 },
  { day: 42, stage: 262 },
  { day: 49, stage: 276 },
  { day: 55, stage: 290 },
  { day: 59, stage: 301 },
];

/** Between two of them people go on evenly. */
export function dayOf(stage: number): number {
  const next = Math.max(
    1,
    plan.findIndex((each) => each.stage >= stage),
  );
  const [from, to] = plan.slice(next - 1);
  return from.day + ((to.day - from.day) * (stage - from.stage)) / (to.stage - from.stage);
}
