import type { PointerInput } from '#engine';
import { timer } from '#engine';
import type { PassSource } from '#game';
import {
  IntroPanel,
  ItemTpl,
  isBarred,
  lateWarning,
  MessageBox,
  MyLogicData,
  PassSources,
  RewardBuy,
  RewardType,
  StrTools,
  TaskPassDesk,
  TimerServer,
  WealthType,
} from '#game';
import { single } from '#src/kelto/framework/single';
import { huiguizi1UI } from '#views';
import { PlayerRegressionActImpl } from './PlayerRegressionActImpl';
import { ReturnType } from './ReturnType';

/** What the server answers when more would bring nothing. */
const FULL = 5;
const BUY_POINTS = 1091; // 是否花费&0&鸣玉购买&1&&2&？
const RULES = 1052; // 1. 完成任务获得积分，积分到了就能领取奖励。 2. 每一级都有免费奖励，激活后…
/** Red dots of its rewards, and of the tasks of the day and the week. */
const DOTS = [67642011, 67642012, 67642013] as const;

/** The pass of somebody who has come back. */
export class PlayerRegressionZL extends PlayerRegressionActImpl<huiguizi1UI> implements PassSource {
  private readonly _desk = new TaskPassDesk({
    type: RewardType.PLAYER,
    dots: DOTS,
    view: () => (this.isOpen ? this._ui : null),
    isRunning: () => this.Master.isWelcome,
    getTaskKey: ({ reqType, type }) => `${type}_${reqType}`,
    told: (waits) => this.Master.setSubActTip(this.Type, waits),
  });

  constructor() {
    super(huiguizi1UI);
    single(PassSources).set(RewardType.PLAYER, this);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '13.39': (passes) => this._desk.updataRewardInfo(passes),
      '13.52': ({ info3 }) => this._desk.refreshTask(info3),
      '13.53': ({ info3 }) => this._desk.updateSingleTask(info3),
      updateBagWealth: ({ type }) => Number(type) === this.wealthType && this._desk.scored(),
      // The tasks may be known before the welcome.
      '28.129': () => timer.callLater(this, this._welcomed),
    });
  }

  private _welcomed(): void {
    this._desk.sortAndTip(true);
  }

  get Type(): number {
    return ReturnType.PASS;
  }
  protected get title(): string {
    return '';
  }
  get wealthType(): number {
    return WealthType.PLAYER_ZL;
  }

  // --- What others ask of a pass
  get score(): number {
    return MyLogicData.data.wealth.getNumByType(this.wealthType);
  }
  getBackInfoNpay(): boolean {
    return this._desk.isPayRwdAv;
  }
  getTipType(group: number, taskID: number): number {
    return this._desk.getTipType(group, taskID);
  }

  // --- The panel
  protected override initPanel(): void {
    this._desk.bind(this._ui);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._desk.render();
    this._desk.contentTypeChange();
  }

  protected override renderPanel(): void {
    this._ui.btnBuyPoints.visible = this._tpls.length > 0;
  }

  protected override renderAD(): void {
    this._ui.labTime.text = TimerServer.getDownStrBySec2(1000 * this._rest);
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, {
      btnActive: () => this._buy(),
      btnBuyPoints: () => this._buyPoints(),
      btnTen: () => this._desk.reqAll(),
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
    });
  }

  /** Seconds. */
  private get _rest(): number {
    return Math.max(0, this._desk.endTime - MyLogicData.data.srvSysSec);
  }

  /** In the last days it asks again. */
  private _buy(): void {
    const [first] = this._desk.rows;
    if (first && !first.pay) RewardBuy.getMe().showMe(first.tpl, lateWarning(1000 * this._rest));
  }

  private _buyPoints(): void {
    const [offer] = this._tpls;
    const [item] = offer?.rwd ?? [];
    if (!offer || !item) return;
    const name = ItemTpl.queryByID(item.dwBaseId)?.name ?? '';
    const question = StrTools.getLocalText(BUY_POINTS, [offer.param1, item.dwCount, name]);
    // Only the server knows whether any are left today, so it looks at the purse, too.
    if (!isBarred(this._desk.isFull && ['28.131', FULL]))
      MessageBox.ask(question, {
        sure: () => this.sendRpcNotice('28.131', { index: offer.index, type: offer.type }),
      });
  }
}
