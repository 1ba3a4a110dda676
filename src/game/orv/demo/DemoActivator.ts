import type { BundleContext } from '../../../kelto/framework/BundleContext';
import type { IBundleActivator } from '../../../kelto/framework/IBundleActivator';
import { OrvDemo } from './OrvDemo';

export class DemoActivator implements IBundleActivator {
  start(context: BundleContext): void {
    context.addBundle(new OrvDemo(context));
  }

  stop(): void {}
}
