import type { BundleContext } from '#src/kelto/framework/BundleContext';
import type { IBundleActivator } from '#src/kelto/framework/IBundleActivator';
import { OrvDemo } from './OrvDemo';

export class DemoActivator implements IBundleActivator {
  start(context: BundleContext): void {
    context.addBundle(new OrvDemo(context));
  }

  stop(): void {}
}
