import type { BundleContext } from '../../../kelto/framework/BundleContext';
import type { IBundleActivator } from '../../../kelto/framework/IBundleActivator';
import { LoginLeader } from './LoginLeader';

export class LoginActivator implements IBundleActivator {
  start(context: BundleContext): void {
    context.addBundle(new LoginLeader(context));
  }

  stop(): void {}
}
