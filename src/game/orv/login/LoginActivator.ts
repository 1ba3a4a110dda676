import type { BundleContext } from '#src/kelto/framework/BundleContext';
import type { IBundleActivator } from '#src/kelto/framework/IBundleActivator';
import { LoginLeader } from './LoginLeader';

export class LoginActivator implements IBundleActivator {
  start(context: BundleContext): void {
    context.addBundle(new LoginLeader(context));
  }

  stop(): void {}
}
