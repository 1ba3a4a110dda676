import type { BundleContext } from '#src/kelto/framework/BundleContext';
import type { IBundleActivator } from '#src/kelto/framework/IBundleActivator';
import { LogicLeader } from './LogicLeader';

export class LogicActivator implements IBundleActivator {
  start(context: BundleContext): void {
    context.addBundle(new LogicLeader(context));
  }

  stop(): void {}
}
