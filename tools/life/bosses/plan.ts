/** The battle before that of the first stage. */
const BEFORE = 1000;

/** The stage that people stand at on a day: `npm run life -- bosses` makes lived teams beat it then. */
export const plan: readonly { readonly day: number; readonly stage: number }[] = [
  { day: 1, stage: 95 },
  { day: 2, stage: 117 },
  { day: 4, stage: 151 },
  { day: 7, stage: 172 },
  { day: 10, stage: 185 },
  { day: 14, stage: 204 },
  { day: 21, stage: 223 },
  { day: 28, stage: 239 },
  { day: 35, stage: 254 },
  { day: 42, stage: 268 },
  { day: 49, stage: 283 },
  { day: 57, stage: 301 },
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
