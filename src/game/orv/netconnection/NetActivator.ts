/*
 * Sends the failure reports of `SimAPI` to `NetUtils` and adds the leader of the connection; the
 * leader is made once and kept, and stopping only takes its listeners away.
 */
import type { BundleContext } from '#src/kelto/framework/BundleContext';
import type { IBundleActivator } from '#src/kelto/framework/IBundleActivator';
import { SimAPI } from '#src/simAPI/SimAPI';
import { NetUtils } from '../render/sysTools/utils/NetUtils';
import { NetConnectLeader } from './NetConnectLeader';

export class NetActivator implements IBundleActivator {
  private _leader: NetConnectLeader | null = null;

  start(context: BundleContext): void {
    SimAPI.reportFailure = NetUtils.submitErrorInfo;
    this._leader ??= context.addBundle(new NetConnectLeader(context, 10));
  }

  stop(_context: BundleContext): void {
    this._leader?.removeEventListeners();
  }
}
