/** The battle before that of the first stage. */
const BEFORE = 1000;

/** The stage that people stand at on a day: `npm run life -- bosses` makes lived teams beat it then. */
export const plan: readonly { readonly day: number; readonly stage: number }[] = [
  { day: 1, stage: 95 },
  { day: 2, stage: 117 },
  { day: 4, stage: 152 },
  { day: 7, stage: 177 },
  { day: 10, stage: 192 },
  { day: 14, stage: 210 },
  { day: 21, stage: 228 },
  { day: 28, stage: 244 },
  { day: 35, stage: 257 },
  { day: 42, stage: 270 },
  { day: 49, stage: 285 },
  { day: 56, stage: 301 },
];

export const battleOf = (stage: number): number => BEFORE + stage;

/** Between two of them people go on evenly. */
export function dayOf(stage: number): number {
  const next = Math.max(
    1,
    plan.findIndex((each) => each.stage >= stage),
  );
  const [from, to] = plan.slice(next - 1);
  return from.day + ((to.day - from.day) * (stage - from.stage)) / (to.stage - from.stage);
}
