import type { BundleContext } from '../../../kelto/framework/BundleContext';
import type { IBundleActivator } from '../../../kelto/framework/IBundleActivator';
import { OrvRender } from './OrvRender';

export class RenderActivator implements IBundleActivator {
  start(context: BundleContext): void {
    context.addBundle(new OrvRender(context));
  }

  stop(): void {}
}
