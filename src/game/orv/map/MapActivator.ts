/*
 * Hands a new `OrvMap` to the bundle context at each start; stopping takes nothing back.
 */
import type { BundleContext } from '#src/kelto/framework/BundleContext';
import type { IBundleActivator } from '#src/kelto/framework/IBundleActivator';
import { OrvMap } from './OrvMap';

export class MapActivator implements IBundleActivator {
  start(context: BundleContext): void {
    context.addBundle(new OrvMap(context));
  }

  stop(): void {}
}
