import type { BundleContext } from '#src/kelto/framework/BundleContext';
import type { IBundleActivator } from '#src/kelto/framework/IBundleActivator';
import { OrvAvatar } from './OrvAvatar';

export class AvatarActivator implements IBundleActivator {
  start(context: BundleContext): void {
    context.addBundle(new OrvAvatar(context));
  }

  stop(): void {}
}
