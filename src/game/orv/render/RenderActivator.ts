import type { BundleContext } from '#src/kelto/framework/BundleContext';
import type { IBundleActivator } from '#src/kelto/framework/IBundleActivator';
import { OrvRender } from './OrvRender';

export class RenderActivator implements IBundleActivator {
  start(context: BundleContext): void {
    context.addBundle(new OrvRender(context));
  }

  stop(): void {}
}
