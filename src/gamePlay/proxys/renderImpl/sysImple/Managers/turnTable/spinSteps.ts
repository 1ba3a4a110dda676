/** Where the pointer goes, in degrees, and how long that takes. */
interface SpinStep {
  readonly to: number;
  readonly ms: number;
}

/** Two quick turns, a slower run, and a last half turn that ends on the prize: always forward. */
export function spinSteps(from: number, target: number): readonly SpinStep[] {
  const distance = (target - from + 360) % 360;
  const run = distance < 180 ? distance + 180 : distance - 180;
  return [
    { to: from + 720, ms: 720 },
    { to: from + 720 + run, ms: run * 1.5 },
    { to: from + 900 + run, ms: 540 },
  ];
}
