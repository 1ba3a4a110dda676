import type { BundleContext } from '#src/kelto/framework/BundleContext';
import { Leader } from '#src/kelto/framework/Leader';
import type { Bodies, Notice } from '../render/Notices';
import { BootProxy } from './BootProxy';

/** Shows the boot view, from the start until the player is in. */
export class OrvBootstrap extends Leader<Bodies> {
  private readonly _proxy: BootProxy;

  constructor(context: BundleContext, level?: number) {
    super(context, level);
    this._proxy = new BootProxy(this, context);
  }

  override getLeaderNoticeList(): string[] {
    return [
      'mapLoading',
      'preLoading',
      'showProgress',
      'showProgressPic',
      'changeViewBg',
      'changeState',
      'resVerOk',
      'startLogin',
    ];
  }

  override execute(notice: Notice): void {
    switch (notice.name) {
      case 'preLoading':
        this._proxy.preLoading(notice.body);
        break;
      case 'mapLoading':
        this._proxy.mapLoading(notice.body);
        break;
      case 'showProgress':
        this._proxy.showProgress(notice.body);
        break;
      case 'showProgressPic':
        this._proxy.showProgressPic(notice.body.flag);
        break;
      case 'changeViewBg':
        this._proxy.changeViewBg(notice.body);
        break;
      case 'changeState':
        this._proxy.handleGameStateChange(notice.body);
        break;
      case 'resVerOk':
        this._proxy.handleResVerOk();
        break;
      case 'startLogin':
        this._proxy.bootView.checkShowLoginBtn();
    }
  }

  /** Direct calls of the same names. */
  handleCommand(cmd: string, body?: unknown): void {
    if (!['preLoading', 'mapLoading', 'changeViewBg', 'showProgress'].includes(cmd)) return;
    this.execute({ name: cmd, body } as Notice);
  }
}
