import type { BundleContext } from '#src/kelto/framework/BundleContext';
import type { IBundleActivator } from '#src/kelto/framework/IBundleActivator';
import { DisplayMaster } from './DisplayMaster';

export class DisplayActivator implements IBundleActivator {
  start(context: BundleContext): void {
    context.addBundle(new DisplayMaster(context));
  }

  stop(): void {}
}
