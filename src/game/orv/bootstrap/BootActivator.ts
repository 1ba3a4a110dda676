import type { BundleContext } from '../../../kelto/framework/BundleContext';
import type { IBundleActivator } from '../../../kelto/framework/IBundleActivator';
import { OrvBootstrap } from './OrvBootstrap';

export class BootActivator implements IBundleActivator {
  start(context: BundleContext): void {
    context.addBundle(new OrvBootstrap(context));
  }

  stop(): void {}
}
