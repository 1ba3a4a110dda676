import type { BundleContext } from '#src/kelto/framework/BundleContext';
import type { IBundleActivator } from '#src/kelto/framework/IBundleActivator';
import { OrvBootstrap } from './OrvBootstrap';

export class BootActivator implements IBundleActivator {
  start(context: BundleContext): void {
    context.addBundle(new OrvBootstrap(context));
  }

  stop(): void {}
}
