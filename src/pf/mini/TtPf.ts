import { reliableOrNull } from '#engine';
import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { EventBridge } from '../../game/orv/render/sysTools/utils/EventBridge';
import { GameArgs } from '../../kelto/tools/GameArgs';
import { Logger } from '../../kelto/tools/log/Logger';
import { askAccount } from '../askAccount';
import type { AdUnits } from '../GameSide';
import type { Answer, Recorder } from '../hostTypes';
import type { HostButton, HostError, Launch } from './MiniHost';
import type { Account } from './MiniPf';
import { MiniPf } from './MiniPf';
import { TtVideos } from './TtVideos';

const TITLE = 'Tamsel';
const SIDEBARS = ['021036', '101036', '021012'];
const WITH_SIDEBAR = ['Douyin', 'douyin_lite'];

/** Channels whose mini-game runs on Douyin. */
export abstract class TtPf extends MiniPf {
  protected override readonly _ordersByGame = true;
  protected _appName = '';
  /** Which conversation the host opens for customer service. */
  protected _serviceType = 3;
  protected readonly _canCreateServiceBtn: boolean = false;
  private _serviceBtn: HostButton | null = null;
  protected override readonly _videos = new TtVideos(this.wx, this._rewardedVideoAd);

  constructor() {
    super('tt', 'kestraWxSDK');
    this.canAddDesk = !GameArgs.args.hideDesk;
    this._findShortcut();
  }

  override get shareWay(): 'tt' {
    return 'tt';
  }

  // --- Login
  override initSdkNLogin(_address: string, loginFun: () => void): void {
    this._startPlayTime = Date.now();
    this.checkUpdateGame();
    askAccount<Account>('sdkLogin', (answer) => {
      const { is_new } = (this.wx.getStorageSync?.('user_info') || {}) as Account;
      LoginInfo.newAccount = is_new !== 0;
      this._verify(answer, loginFun);
      this._findSidebar();
    });
  }

  protected abstract _verify(answer: Account, loginFun: () => void): void;

  /** Plain recharges go on where entries for money are hidden. */
  override canPay(asksToPay = false): boolean {
    return super.canPay(asksToPay) || (asksToPay && this.isPureRecharge);
  }

  // --- Sidebar
  protected override _launched(launch: Launch): void {
    super._launched(launch);
    if (SIDEBARS.includes(`${launch.scene}`)) this._cameFromSidebar();
    else this._sidebar = this._cameBefore;
  }

  protected override _shown({ scene, query, launch_from, location }: Launch): void {
    this._scene = scene;
    const isFromCard = launch_from === 'homepage' && location === 'sidebar_card';
    if (!this._sidebar && this.canAddSideBar && isFromCard) this._cameFromSidebar();
    this.parseQuery(query);
    EventBridge.getMe().emit('sceneChange');
  }

  /** Some of the host's apps have one; players of the others write to another service. */
  private _findSidebar(): void {
    this._appName = this.wx.getSystemInfoSync?.()?.appName ?? '';
    if (WITH_SIDEBAR.includes(this._appName) && GameArgs.args.canAddSideBar)
      this.wx.checkScene?.({
        scene: 'sidebar',
        success: ({ isExist }) => {
          this.canAddSideBar = isExist ? 1 : 0;
          EventBridge.getMe().emit('sceneChange');
        },
      });
    else if (this.canService) this._serviceType = 1;
  }

  override add2Desktop(): boolean {
    this.wx.addShortcut?.({
      success: () => {
        this._deskAdded = true;
        EventBridge.getMe().emit('sceneChange');
      },
    });
    return !!this.wx.addShortcut;
  }

  protected override _isSwitchedOff({ errMsg = '' }: HostError): boolean {
    return errMsg.includes('main switch off') || errMsg.includes('templates switches all off');
  }

  /** The host's button would cover what it asks the player. */
  override getGameClubData(answer: Answer<object>): void {
    this.destroyGameClubButton();
    super.getGameClubData(answer);
  }

  // --- Recording
  override get recorder(): Recorder | null {
    return reliableOrNull(this.wx.getGameRecorderManager?.());
  }
  override shareVideo(videoPath: string, done: Answer): void {
    const card = { title: TITLE, channel: 'video', extra: { videoPath, withVideoId: true } };
    if (this.wx.shareAppMessage) this.wx.shareAppMessage({ ...card, ...this._hears(done) });
    else done({ code: 1 });
  }

  // --- Customer service
  override get canCreateServiceBtn(): boolean {
    return this._canCreateServiceBtn;
  }

  override navi2Service(): void {
    if (this.wx.openCustomerServiceConversation) this.wx.openCustomerServiceConversation({ type: this._serviceType });
    else Logger.getMe().warn('openCustomerServiceConversation is not exist');
  }

  override createServiceBtn({
    x: left,
    y: top,
    w: width,
    h: height,
  }: {
    x: number;
    y: number;
    w: number;
    h: number;
  }): void {
    if (this._serviceBtn || !this.wx.createContactButton) return;
    const look = { lineHeight: 40, textAlign: 'center', fontSize: 16, borderRadius: 4, borderWidth: 1 };
    const colours = { backgroundColor: '', borderColor: '', textColor: '' };
    const image = './game/image/img_kefu_base.png';
    const style = { left, top, width, height, ...look, ...colours };
    this._serviceBtn = reliableOrNull(this.wx.createContactButton({ type: 'image', image, style }));
    this._serviceBtn?.hide?.();
    this._serviceBtn?.onError?.(({ errMsg }) => Logger.getMe().warn(`${errMsg}`));
  }

  override reServiceBtnVis(visible: boolean): void {
    if (visible) this._serviceBtn?.show?.();
    else this._serviceBtn?.hide?.();
  }

  // --- Advertisements
  protected override _unitOf({ ttAdUnitId }: AdUnits): string {
    return ttAdUnitId;
  }
}
