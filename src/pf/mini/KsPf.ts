import { device, localStore, reliable } from '#engine';
import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { EventBridge } from '../../game/orv/render/sysTools/utils/EventBridge';
import { SendMsgTools } from '../../game/orv/render/sysTools/utils/SendMsgTools';
import { GameArgs } from '../../kelto/tools/GameArgs';
import { Logger } from '../../kelto/tools/log/Logger';
import type { AdUnits, ShareCard } from '../GameSide';
import type { Answer } from '../hostTypes';
import { KsVideos } from './KsVideos';
import type { Launch } from './MiniHost';
import { MiniPf } from './MiniPf';

const SIDEBARS = ['sidebar_new', 'sidebar_miniprogram'];
const SERVICE = { accountType: 'CPServiceAccount' };
const NO_ACCOUNT = -10005;

interface KestraKsSDK {
  readonly init?: () => void;
  readonly gdtReportShare?: () => void;
  readonly roleInfo?: (...args: readonly unknown[]) => void;
}

/** Channels whose mini-game runs on Kuaishou. */
export abstract class KsPf extends MiniPf {
  protected override readonly _videos = new KsVideos(this.wx, this._rewardedVideoAd);
  protected override readonly _ordersByGame = true;
  /** From where in the host the player came, this time. Set while the constructor of the base runs. */
  declare protected _ksScene: string | undefined;

  constructor() {
    super('ks', 'kestraKsSDK');
    this.canClearCache = true;
    if (this.canAddDesk) this._findShortcut();
    this.checkSliderBarIsAvailable((answer) => this.checkSliderBarIsAvailableCall(answer));
  }

  protected get sdk(): KestraKsSDK {
    return reliable(LoginInfo.pfSDK as KestraKsSDK | null);
  }

  protected override _launched({ from, query }: Launch): void {
    this._ksScene = from;
    this.parseQuery(query);
  }

  protected override _shown({ from }: Launch): void {
    this._ksScene = from;
    // Players also add it from the host's own menu.
    if (this.canAddDesk && !this._deskAdded) this._findShortcut();
    if (this.canAddSideBar) this.checkSliderBarIsAvailable((answer) => this.checkSliderBarIsAvailableCall(answer));
    EventBridge.getMe().emit('sceneChange');
  }

  // --- Desktop
  protected override _findShortcut(): void {
    super._findShortcut();
    // There the host can't tell.
    const mark = device.isIOS ? localStore.get('_deskAdded') : null;
    if (mark && mark !== '0') this._deskAdded = true;
  }

  override add2Desktop(): boolean {
    this.wx.addShortcut?.({
      success: () => {
        this._deskAdded = true;
        localStore.set('_deskAdded', '1');
        EventBridge.getMe().emit('sceneChange');
      },
    });
    return !!this.wx.addShortcut;
  }

  // --- Sidebar
  protected override get _sidebarMark(): string {
    return 'qornks_localSlider';
  }

  checkSliderBarIsAvailable(answer: Answer): void {
    const tell = (available: boolean, data: unknown): void => {
      this.canAddSideBar = available ? 1 : 0;
      answer({ code: available ? 0 : 1, data });
    };
    if (!GameArgs.args.canAddSideBar) this.canAddSideBar = 0;
    else
      this.wx.checkSliderBarIsAvailable?.({
        success: (data) => tell(data.available === true, data),
        fail: (error) => tell(false, error),
      });
  }

  checkSliderBarIsAvailableCall({ code }: { readonly code: number }): void {
    if (code === 0 && SIDEBARS.includes(`${this._ksScene}`)) this._cameFromSidebar();
    else if (this._cameBefore) this._sidebar = true;
    else return;
    EventBridge.getMe().emit('sceneChange');
  }

  override navigateToScene(scene = 'sidebar'): void {
    if (!this.canAddSideBar) return;
    this.wx.navigateToScene?.({
      scene,
      success: () => {
        this._cameFromSidebar();
        EventBridge.getMe().emit('sceneChange');
      },
      fail: () => SendMsgTools.message('跳转失败'),
    });
  }

  // --- Sharing and service
  override shareGame(card: ShareCard | null = null, _query = '', done?: Answer): boolean {
    return this._opensShare({
      templateId: card?.title ?? '',
      query: this.shareArgs,
      ...this._hears(done),
      complete: (data: unknown) => done?.({ code: 2, data }),
    });
  }

  override navi2Service(): void {
    if (!this.wx.checkFollowState) {
      super.navi2Service();
      return;
    }
    this.wx.checkFollowState({
      ...SERVICE,
      success: ({ errorCode }) => {
        if (errorCode !== NO_ACCOUNT) this.wx.openUserProfile?.(SERVICE);
      },
    });
  }

  // --- Reports
  override sendCreateRole(name: string, id: number | string): void {
    this._report(id, name);
  }

  override onInfoGameServerEntered(): void {
    super.onInfoGameServerEntered();
    this.wx.hideLoading?.();
    this._report(`${LoginInfo.loginOnlyID}`, LoginInfo.loginRole);
  }

  private _report(id: number | string, name: string): void {
    const { qid, sid, srvName } = LoginInfo;
    this.sdk.roleInfo?.(qid, id, name, sid, srvName, () => Logger.getMe().debug('角色已上报'));
  }

  // --- Advertisements
  protected override _unitOf({ ksAdUnitId }: AdUnits): string {
    return ksAdUnitId;
  }
}
