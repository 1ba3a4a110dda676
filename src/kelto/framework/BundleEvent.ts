/*
 * Maps the states of a bundle to the event names that listeners hear, which differ for two of
 * them, and pairs such a name with its bundle.
 */
import type { Bundle } from './Bundle';

export const bundleStates = {
  INSTALLED: 'INSTALLED',
  STARTING: 'STARTING',
  ACTIVE: 'STARTED',
  STOPPING: 'STOPPING',
  RESOLVED: 'RESOLVED',
  UNINSTALLED: 'UNINSTALLED',
  DEAD: 'STOPPED',
} as const;

export type BundleState = keyof typeof bundleStates;
/** The last three belong to no state. */
type BundleEventType = (typeof bundleStates)[BundleState] | 'LOADING' | 'UNRESOLVED' | 'UPDATED';

export class BundleEvent {
  readonly bytesLoaded = 0;
  readonly bytesTotal = 0;

  constructor(
    readonly type: BundleEventType,
    readonly bundle: Bundle,
  ) {}
}
