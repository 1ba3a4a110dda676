import { loader } from '#engine';

const MIB = 1024 * 1024;
/** The more graphics memory is in use, the sooner unused resources go. */
const steps = [
  { from: 350 * MIB, sooner: 200 },
  { from: 300 * MIB, sooner: 50 },
  { from: 250 * MIB, sooner: 4 },
  { from: 200 * MIB, sooner: 2 },
];

/** Ms, with little memory in use. */
const LONGEST = 180_000;

/** How long a resource that nobody uses is kept, in ms. */
export function releaseDelay(): number {
  const memory = loader.graphicsMemory;
  return LONGEST / (steps.find(({ from }) => memory >= from)?.sooner ?? 1);
}
