import { device, loader } from '#engine';

const MIB = 1024 * 1024;
/** The more graphics memory is in use, the sooner unused resources go. */
const steps = [
  { from: 350 * MIB, sooner: 200 },
  { from: 300 * MIB, sooner: 50 },
  { from: 250 * MIB, sooner: 4 },
  { from: 200 * MIB, sooner: 2 },
];

/** The same where the device ends pages that take much. The city alone has 90 MB. */
const stepsOfPhones = [
  { from: 140 * MIB, sooner: 100 },
  { from: 120 * MIB, sooner: 24 },
  { from: 80 * MIB, sooner: 3 },
];

/** Ms, with little memory in use. */
const LONGEST = 180_000;
/** Ms that phones give to what shows a picture, and may soon show it again. */
const SHORTEST = 1000;

/** How long a resource that nobody uses is kept, in ms. */
export function releaseDelay(): number {
  const memory = loader.graphicsMemory;
  const { sooner = 1 } = (device.hasLittleMemory ? stepsOfPhones : steps).find(({ from }) => memory >= from) ?? {};
  return LONGEST / sooner;
}

/** How long what has left the stage still counts as a user of its picture, in ms. */
export function shownDelay(usual: number): number {
  return Math.min(usual, device.hasLittleMemory ? SHORTEST : releaseDelay());
}
