/** The boss that people stand at on a day: with these `npm run life -- bosses` makes lived teams come even. */
export const plan: readonly { readonly day: number; readonly stage: number }[] = [
  { day: 1, stage: 95 },
  { day: 2, stage: 107 },
  { day: 3, stage: 115 },
  { day: 7, stage: 138 },
  { day: 14, stage: 168 },
  { day: 21, stage: 194 },
  { day: 28, stage: 217 },
  { day: 35, stage: 238 },
  { day: 42, stage: 258 },
  { day: 49, stage: 276 },
  { day: 56, stage: 292 },
  { day: 60, stage: 301 },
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
