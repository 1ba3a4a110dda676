import type { PointerInput } from '#engine';
import { localStore } from '#engine';
import {
  AutoHuntingTpl,
  CoinType,
  GameAction,
  GamePlayTpl,
  ManagerBase,
  MessageBox,
  MyLogicData,
  RDBinder,
  SendMsgTools,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  VIPTpl,
  WealthType,
} from '#game';
import type { pbAdventureInfo, pbAdventureOptRet, stReturnAdventurePrizeMaybe } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import type { zhandou3UI } from '#views';
import { AdventureOptType } from './AdventureOptType';
import { BossButton } from './BossButton';
import { HuntRstPanel } from './HuntRstPanel';
import { huntRates } from './huntRates';
import { chestState, GATHERING, huntedFor, PERIOD, periodsIn, QUICK_HUNT } from './huntRules';
import { neighbours } from './neighbours';
import { RewardEffect } from './RewardEffect';

const MAIN_LINE_UP = -1;
/** The function that spends energy. */
const ORDERS = 51;
/** The one that is left to climb after the last stage. */
const TOWER = 14;
const HUNT_IS_FULL = 8384;
const QUICK_HUNT_TIP = 12000003;
/** The stage whose end is that of the tutorial. */
const TUTORIAL = 6;
const EXP = 1786; // 修为
const ENERGY = 1787; // 精力
const CLAIM_FULL = 1788; // &0&即将达到上限，超出部分不会保留，确定领取吗？
const QUICK_FULL = 1789; // &0&即将达到上限，超出部分不会保留，确定开始疾巡吗？
/** Keeps the day on which the player was last asked. */
const WARNED = 'wasteTold';
const AD_NAME = 1790; // 双倍巡泽收益
const AD_WORDS = 1791; // 观看一段视频，本次收益翻倍。今日已用&0&/&1&次
const chests = ['ui/hunt/huntHold1.webp', 'ui/hunt/huntHold2.webp', 'ui/hunt/huntHold3.webp'];

/** The hunt's part of the display over battles: what has gathered, how it is claimed, and the way to the boss. */
export class AdventureManager extends ManagerBase {
  private readonly _huntTimer = new TimerServer(TimerCountMode.COUNT_FORWARD, true, '');
  private _hud: zhandou3UI | null = null;
  private _boss: BossButton | null = null;
  private rewardEffectAsyncTask: RewardEffect | null = null;
  private _huntInfo: pbAdventureInfo | null = null;
  private _vipHuntT = 0;
  /** Seconds of hunting after which the chest asks to be emptied. */
  private _minTimeTip = 0;
  /** The start of the hunt that the player knows to be full. */
  private _tipHuntTime = 0;

  constructor() {
    super();
    this._huntTimer.timerListener = (ms) => this.tikHuntTime(ms);
  }

  protected override initManager(): void {
    this.follow({
      '7.15': this._handleResult,
      '7.16': this.updateHuntInfo,
      '7.19': this.handleRwdPrevRet,
      masterLevelChange: this.renderStageInfo,
      vipLevChange: this.updateVIPPriv,
      DC_Login: this.clearData,
    });
  }

  /** Server seconds at which the hunt began. */
  get starttick(): number {
    return this._huntInfo?.starttick ?? 0;
  }
  /** Ms for which rewards gather. */
  get maxHuntT(): number {
    return GATHERING + this._vipHuntT;
  }
  /** Ms of hunting that wait in the chest. */
  get gathered(): number {
    const { maxHuntT, starttick } = this;
    return starttick && Math.min(huntedFor(starttick, MyLogicData.data.srvSysSec), maxHuntT);
  }
  /** How much more experience the player's hunts bring. */
  get expAddRate(): number {
    return huntRates.exp();
  }

  /** The display has been built. */
  bindHunt(hud: zhandou3UI): void {
    this._hud = hud;
    this._boss = new BossButton(hud);
    this.rewardEffectAsyncTask = null;
    this._minTimeTip = GamePlayTpl.queryValueByID(3 /* 巡泽满多少秒提示领取 */);
    hud.labHuntTime.text = TimerServer.formatByMiniSec('[hour]:[mm]', this.maxHuntT, true);
    hud.progHuntT.value = 1;
    hud.boxHuntTreasure.on('click', this, this._claim);
    hud.btnChlg.on('click', this, this._challenge);
    hud.btnTower.on('click', this, () => GameAction.open(TOWER));
    hud.btnQuickHunt.on('click', this, () => SysRef.quickHuntManager.openMe());
    hud.labUpgradeStrategy.on('click', this, () => SysRef.upgradeStrategyPanel.openMe());
    RDBinder.bindRD(hud.imgTipQuickHunt, QUICK_HUNT_TIP);
    this.renderStageInfo();
    this.playRewardEffect();
  }

  /** Claims what has gathered, or with type 1 hunts quickly; `param` 1 uses a card for that. */
  checkEnergy2Battle(type: number = AdventureOptType.AOT_GETPRIZENOMAL, param = 0): void {
    const isClaim = type === AdventureOptType.AOT_GETPRIZENOMAL;
    const { autoHuntingManager, othersManager } = SysRef;
    const gain = this._energyEff * periodsIn(isClaim ? this.gathered : QUICK_HUNT) * huntRates.energy();
    const go = (): void => {
      const { totalCnt, usedCnt } = autoHuntingManager;
      const { adTipPanel } = neighbours;
      // Nobody watches for a chest that is still empty.
      const canDouble = isClaim && usedCnt < totalCnt && this.gathered >= 1000 * PERIOD;
      if (!canDouble || !PfApi.getMe().offersAds || !adTipPanel) {
        this.sendRpcNotice('7.14', { opttype: type, param });
        return;
      }
      // Who need not watch need not be asked.
      if (PfApi.game.hasAdPrivilege) {
        this.sendRpcNotice('7.14', { opttype: type, param, useggtime: true });
        return;
      }
      const description = StrTools.getLocalText(AD_WORDS, [usedCnt, totalCnt]);
      adTipPanel.tipAd({ name: StrTools.getLocalText(AD_NAME) }, description, (useggtime) => {
        if (useggtime) SysRef.earned.send('7.14', { opttype: type, param, useggtime });
        else this.sendRpcNotice('7.14', { opttype: type, param, useggtime });
      });
    };
    // Whoever has no use for energy yet doesn't mind.
    const isWasted = MyLogicData.data.wealth.OrderEnergy + gain > othersManager.MaxEnergy;
    if ((isWasted && SysRef.funcopenManager.sysAvailable(ORDERS)) || isMaxExp()) warnOfWaste(isClaim, go);
    else go();
  }

  /** After the last stage no boss waits. */
  get hasBoss(): boolean {
    return this._huntInfo?.curroundindex !== this._huntInfo?.finishedroundindex;
  }
  /** The boss of the stage is one to get ready for. */
  get wantsLineUp(): boolean {
    return !!AutoHuntingTpl.queryByID(this._huntInfo?.curroundindex ?? 0)?.format;
  }

  /** The boss of the stage wants to be beaten. */
  reqChlgBoss(): void {
    if (this.wantsLineUp) SysRef.cardFormatManager.openID(MAIN_LINE_UP, () => this.fightBoss(), null, true);
    else this.fightBoss();
  }

  /** The line-up stands. */
  fightBoss(): void {
    this.sendRpcNotice('7.14', { opttype: AdventureOptType.AOT_ELITEFIGHT });
  }

  /** Once begun, it goes on. */
  playRewardEffect(): void {
    if (this._hud) this.rewardEffectAsyncTask ??= new RewardEffect([this._hud.miao, this._hud.miao2]);
  }

  private updateHuntInfo(info: pbAdventureInfo): void {
    const before = this._huntInfo?.curroundindex;
    this._huntInfo = info;
    this.updateVIPPriv();
    if (before === TUTORIAL && info.curroundindex > TUTORIAL) PfApi.tell((channel) => channel.sendTutorialFinish());
    this._huntTimer.startCount(huntedFor(info.starttick, MyLogicData.data.srvSysSec));
    this.renderStageInfo();
  }

  private updateVIPPriv(): void {
    const row = VIPTpl.queryByLev(MyLogicData.VipLev);
    this._vipHuntT = 1000 * (row?.bonusHuntT ?? 0);
  }

  /** Another role may come in. */
  private clearData(): void {
    this._huntInfo = null;
    this._tipHuntTime = 0;
    this._huntTimer.stopCount();
    RDBinder.sendTip(this, HUNT_IS_FULL, false);
  }

  private renderStageInfo(): void {
    if (!this._huntInfo || !this._boss) return;
    this._hud!.btnQuickHunt.gray = MyLogicData.getLevel() < SysRef.quickHuntManager.OPEN_LEV;
    this._boss.renderStageInfo(this._huntInfo);
    this._boss.renderStrategy(this.gathered, this.expAddRate);
  }

  private tikHuntTime(ms: number): void {
    const { _hud, maxHuntT } = this;
    RDBinder.sendTip(this, HUNT_IS_FULL, ms >= maxHuntT && this._tipHuntTime !== this.starttick);
    if (!_hud?.onStage) return;
    const shown = Math.min(ms, maxHuntT);
    _hud.labHuntTime.text = TimerServer.formatByMiniSec('[hour]:[mm]:[ss]', shown, true);
    _hud.progHuntT.value = shown / maxHuntT;
    _hud.imgTipRwd.visible = shown / 1000 >= this._minTimeTip;
    _hud.imgHuntTreasure.skin = chests[chestState(shown)];
    this._boss?.renderStrategy(shown, this.expAddRate);
  }

  private get _energyEff(): number {
    return AutoHuntingTpl.queryByID(this._huntInfo?.curroundindex ?? 0)?.energyEff ?? 0;
  }

  private _claim(event: PointerInput): void {
    event.stopPropagation();
    this._tipHuntTime = this.starttick;
    this.checkEnergy2Battle();
  }

  private _challenge(): void {
    SysRef.stageField.open2Combat = true;
    this.reqChlgBoss();
  }

  private _handleResult({ thecode, opttype, items, expdetail, totaltime, addheroexp }: pbAdventureOptRet): void {
    SendMsgTools.msgByOper('7.15', thecode);
    const isHunt = opttype === AdventureOptType.AOT_GETPRIZENOMAL || opttype === AdventureOptType.AOT_GETPRIZEQUICK;
    if (thecode !== 0 || !isHunt) return;
    const gains = items.map(({ itemid, itemcount }) => ({ dwBaseId: itemid, dwCount: Number(itemcount) }));
    const heroExp = { dwBaseId: CoinType.getCoinItem(WealthType.HERO_EXP), dwCount: Number(addheroexp) };
    const { addexp = 0 } = expdetail ?? {};
    if (heroExp.dwCount) gains.push(heroExp);
    HuntRstPanel.getMe().showRst(totaltime, Number(addexp), gains);
  }

  /** What a claim would bring. */
  private handleRwdPrevRet({ ntype, prizes }: stReturnAdventurePrizeMaybe): void {
    const item = CoinType.getCoinItem(WealthType.ORDER_ENERGY);
    const count = prizes.reduce((sum, { itemid, itemcount }) => sum + (itemid === item ? Number(itemcount) : 0), 0);
    const isFull = MyLogicData.data.wealth.OrderEnergy + count >= SysRef.othersManager.MaxEnergy;
    if (!isFull && !isMaxExp()) return;
    warnOfWaste(ntype === AdventureOptType.AOT_GETPRIZENOMAL, () =>
      this.sendRpcNotice('7.14', { opttype: ntype, param: 0 }),
    );
  }
}

const isMaxExp = (): boolean => neighbours.zhuJueGongFa?.isMaxExp() ?? false;

/** Some of it would be lost. Who has agreed to that isn't asked again on the same day. */
function warnOfWaste(isClaim: boolean, goOn: () => void): void {
  const what = isMaxExp() ? EXP : ENERGY;
  const key = `${MyLogicData.roleOnlyId}${WARNED}${what}`;
  const { openSrvDay } = MyLogicData.data;
  if (localStore.getJSON(key) === openSrvDay) {
    goOn();
    return;
  }
  const sure = (): void => {
    localStore.setJSON(key, openSrvDay);
    goOn();
  };
  const text = StrTools.getLocalText(isClaim ? CLAIM_FULL : QUICK_FULL, [StrTools.getLocalText(what)]);
  const toOrders = { tip: '跑商会用掉精力', other: { label: '去跑商', act: () => GameAction.open(ORDERS) } };
  MessageBox.ask(text, { sure, ...(what === ENERGY && toOrders) });
}
