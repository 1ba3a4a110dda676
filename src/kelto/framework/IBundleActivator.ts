import type { BundleContext } from './BundleContext';

/** Makes a bundle, most often a leader, and hands it to the context. */
export interface IBundleActivator {
  start(context: BundleContext): void;
  stop(context: BundleContext): void;
}

/** Activators by the names that the environment file gives. */
export type Activators = Readonly<Record<string, new () => IBundleActivator>>;
