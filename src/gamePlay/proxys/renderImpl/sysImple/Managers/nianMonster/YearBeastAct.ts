/*
 * Runs the scene of a beast that players wear down together, leaving its differences to the
 * abstract traits and field. While open it keeps asking the server for the beast's state and the
 * ranking; answers enter through upadteNianMonsterInfo and updateRank, are stored in the fields,
 * then drawn and passed on to the side panels. Answers are stored while the scene is closed, too,
 * and the beast and the harm are drawn from them when it opens. A challenge checks the items held,
 * sends a request and plays the fight that comes back, at once or after a short bang when fights
 * are skipped.
 */
import type { PointerInput, Sprite, View } from '#engine';
import { Tween, timer } from '#engine';
import type { pbNianMonsterRecord, pbNianMonsterRet, pbNianMonsterTask, stQueryRank_Ret, stRankPlayer } from '#netData';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { TimerServer } from '#src/game/orv/render/sysTools/utils/timer/TimerServer';
import { GamePlayTpl } from '#src/game/resource/pattern/resource/templates/GamePlayTpl';
import type { FightResult } from '#src/gamePlay/proxys/logicImpl/cmd/pbFightResultCus';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { ModelBox } from '#src/script/ModelBox';
import type { huodongbossUI } from '#views';
import { ActivityImpl } from '../activity/ActivityImpl';
import { CardTableGift } from '../activity/CardTableGift';
import { packsOf } from '../activity/packsOf';
import type { RankTier } from '../activity/RankTier';
import { tiersOf } from '../activity/RankTier';
import type { ToldField } from '../battleModes/ToldField';
import { leadToMore } from '../economy/leadToMore';
import { ItemTool } from '../item/ItemTool';
import { MessageBox } from '../messageBox/MessageBox';
import { signedItems } from '../Others/IconGridNameBaseCell';
import { IntroPanel } from '../Others/IntroPanel';
import { keepTick } from '../Others/keepTick';
import { percentOf } from '../odds/chances';
import type { BeastLevel, HitTier } from './BeastEvent';
import { Ask } from './BeastEvent';
import { bang } from './bang';
import { NianMonsterTools } from './NianMonsterTools';

/** What the scene of each beast has. */
type BeastView = View &
  Pick<
    huodongbossUI,
    | ('barHP' | 'boxChlg' | 'boxHit' | 'boxModel' | 'btnDetail' | 'btnGift' | 'btnRecord' | 'btnZhan')
    | ('checkBack' | 'checkRage' | 'iconTarget' | 'imgBtnZhanTip' | 'imgItem' | 'imgRwdTip')
    | ('imgWealth1' | 'labBossName' | 'labHarm' | 'labHP' | 'labPro' | 'labWealth1' | 'listDmg' | 'listRwd')
  > & { readonly btnIntro: Sprite };

/**
 * The answer with its fight already in the form that field can play; null when there is none to
 * play.
 */
type Told = Omit<pbNianMonsterRet, 'fightresult'> & { readonly fightresult: FightResult | null };

/** What differs between the beasts. */
export interface BeastTraits {
  /** Of `NianMonsterTools.Type`. */
  readonly type: number;
  /**
   * Picks the reward tiers, goes out with each ranking request and filters the rankings that come
   * back.
   */
  readonly rankType: number;
  readonly asks: '16.82' | '16.101';
  /** The command whose result texts tell why something is refused. */
  readonly refusals: '16.83' | '16.101';
  /** Localized: the title of its packs. */
  readonly giftNameId: number;
  /** The item that its store takes. */
  readonly pointsId: number;
}

/** `rettype` of an answer. */
const Ret = { FIGHT: 0, DATA: 1, TASKS: 2, TIERS: 3, DAMAGE: 4, REFUSED: -2 } as const;
/** Global parameter: what frightens a beast. */
const ITEM = 67320001; // 惊年兽用的道具
/** Global parameter: how many of it go off at once in a rage. */
const RAGE = 67320002; // 狂暴挑战一次用几个
const LAST_DAY = 174; // 《&0&》今天结束，记得把积分换成奖励，现在去商店看看吗？
const HARM = 214; // 伤害：
const LUCK = 67320004; // 一个爆竹遇上机缘的机会，万分之几
const SKIP_FIRST = 216; // 请先开启跳过战斗，才能使用狂暴挑战
const TOO_FEW = 67320000; // 爆竹不足，这次要用&0&个
const PODIUM = 3;
/** The sign of what a challenge brings. */
const CHALLENGE = 0;
/** Ms that the bang is seen before its gains show. */
const BANG = 700;

/** A beast that all players frighten together, again and again. */
export abstract class YearBeastAct<V extends BeastView = BeastView> extends ActivityImpl<V> {
  /**
   * Set once the last-day question has been asked, so that later drawings do not ask again.
   */
  private _firstOpen = false;
  private _oneDamage = 0;
  /**
   * Compared with param1 of each tier to decide what can be claimed.
   */
  private _alldamage = 0;
  private _records: readonly pbNianMonsterRecord[] = [];
  private _task: readonly pbNianMonsterTask[] = [];
  /**
   * Indices of the tiers already claimed, as the server last told them.
   */
  private _damagelog: readonly number[] = [];
  private _nowbosshp = 0;
  private _bossMaxhp = 0;
  /**
   * Stays undefined until an answer names a known level; from then on it changes together with
   * _bossMaxhp.
   */
  private _beast: BeastLevel | undefined;
  private _reddot = false;
  private _rankList: readonly stRankPlayer[] = [];
  private _rwdArr: readonly RankTier[] = [];
  private _skip = false;
  /**
   * Holds only while _skip does: one handler clears it, the other refuses it.
   */
  private _rageSkip = false;

  protected abstract get traits(): BeastTraits;
  protected abstract get field(): ToldField;

  protected override initManager(): void {
    super.initManager();
    this.follow({
      rankinfoChanged: this.updateRank,
      rechargechanged: this.updateCharge,
      itemCmdUpdateBagItem: this._bagChanged,
    });
  }

  // --- How things stand
  get type(): number {
    return this.traits.type;
  }
  get rankType(): number {
    return this.traits.rankType;
  }
  get nNeedItemID(): number {
    return GamePlayTpl.queryValueByID(ITEM);
  }
  get rageNum(): number {
    return GamePlayTpl.queryValueByID(RAGE);
  }
  get skip(): boolean {
    return this._skip;
  }
  get tasks(): readonly pbNianMonsterTask[] {
    return this._task;
  }
  getOneDamage(): number {
    return this._oneDamage;
  }
  getAlldamage(): number {
    return this._alldamage;
  }
  /** What the beast has left, 0 to 100. */
  getHpPrecent(): number {
    // Rounded up, so a beast with a little health left does not show 0: 1 of 1000 gives 1. Before
    // the full health is known the result is 0, which also avoids a division by zero.
    return this._bossMaxhp ? Math.ceil((100 * this._nowbosshp) / this._bossMaxhp) : 0;
  }
  /** A tier can be claimed. */
  getRed(): boolean {
    return this._hasTier;
  }
  /** The beast can be frightened. */
  get canFrighten(): boolean {
    return this._held > 0;
  }
  getTaskRed(): boolean {
    return this._reddot;
  }
  private get _held(): number {
    return QueryTools.getItemCountByID(this.nNeedItemID);
  }
  private get _cost(): number {
    return this._rageSkip ? this.rageNum : 1;
  }
  private get _hasTier(): boolean {
    return this._tiers.some((tier) => this._canClaim(tier));
  }
  private get _tiers(): readonly HitTier[] {
    return NianMonsterTools.queryHitTpls(this.type);
  }
  private _canClaim(tier: HitTier): boolean {
    return this._alldamage >= tier.param1 && !this.isHasIndex(tier);
  }
  isHasIndex({ index }: HitTier): boolean {
    return this._damagelog.includes(index);
  }
  /** The one to show: what can be claimed, else what comes next. */
  getDamageHitTpl(): HitTier | undefined {
    const { _tiers: tiers } = this;
    // With tiers at 100, 200 and 400, a harm of 250 and tier 1 claimed, the second tier is shown;
    // once that is claimed, the third, though not reached; with all claimed, the last. An empty
    // list gives undefined. Where several tiers fit, the order of the list decides.
    return tiers.find((tier) => this._canClaim(tier)) ?? tiers.find((tier) => !this.isHasIndex(tier)) ?? tiers.at(-1);
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    this._rwdArr = tiersOf(this.rankType);
    _ui.labHarm.visible = false;
    _ui.imgItem.on('click', this, () => NianMonsterTools.openDamagePanel(this.type, this._damagelog));
    _ui.btnDetail.on('click', this, this.openRanking);
    keepTick(_ui.checkBack, 'beastSkips', () => this._skipChanged());
    // Set before the listener is attached, so this copy of the state cannot run _rageChanged.
    _ui.checkRage.selected = this._rageSkip;
    _ui.checkRage.on('change', this, this._rageChanged);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._renderBeast();
    this.refreshDamageHitIcon();
    this.keepAsking(this._askAll);
  }

  protected override afterClose(): void {
    super.afterClose();
    // Stops a number still in flight, so that it is not seen at the next opening.
    Tween.clearAll(this._ui.labHarm);
    this._ui.labHarm.visible = false;
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui, type } = this;
    if (target === _ui.btnZhan) this.clickBtnChlg();
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(NianMonsterTools.getIntroId(type), [luck()]);
    else if (target === _ui.btnGift) this.openGift();
    else if (target === _ui.btnRecord) NianMonsterTools.openRecordPanel(type, this._records);
  }

  protected openRanking(): void {
    NianMonsterTools.openRankPanel(this.type, this._rankList, this._rwdArr);
  }

  private _skipChanged(): void {
    const { checkBack, checkRage } = this._ui;
    this._skip = checkBack.selected;
    // A rage needs skipped fights, so turning skipping off drops it, in the state and on the box,
    // and the cost falls back to 1.
    if (!this._skip) this._rageSkip = checkRage.selected = false;
    this.refreshItemCnt();
  }

  private _rageChanged(): void {
    const { checkRage } = this._ui;
    if (checkRage.selected && !this._skip) {
      checkRage.selected = false;
      SendMsgTools.messageLocalText(SKIP_FIRST);
    }
    // Read after the refusal above, which has taken the tick back, so a refused rage leaves this
    // false.
    this._rageSkip = checkRage.selected;
    this.refreshItemCnt();
  }

  /** Its last day, if there are points to exchange, and what it brings. */
  protected override renderPanel(): void {
    const hasPoints = QueryTools.getItemCountByID(this.traits.pointsId) > 0;
    if (this._info && !this._firstOpen && hasPoints && this.restTime <= TimerServer.oneDay) {
      this._firstOpen = true;
      MessageBox.showMsg(StrTools.getLocalText(LAST_DAY, [this._mainTpl?.name ?? '']), () =>
        NianMonsterTools.openShop(this.type),
      );
    }
    this._renderGifts();
  }

  /** Each beast has its own gifts for a challenge; what may come besides is the same with all. */
  private _renderGifts(): void {
    const all = signedItems(this._subTpls[0]?.desc);
    const own = ItemTool.splitAsItems(this._beast?.rwd).map((item) => ({ item, iconSign: CHALLENGE }));
    // The beast's own gifts take the place of the general ones with the same sign: own A against
    // general B with sign 0 and C with sign 1 gives A and C. With no gifts of its own, or before
    // the beast is known, the general list stays whole.
    this._ui.listRwd.array = own.length ? [...own, ...all.filter(({ iconSign }) => iconSign !== CHALLENGE)] : all;
  }

  openGift(refresh = false): void {
    if (!this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, this.SUB_TYPE)) return;
    CardTableGift.getMe().showPanel(packsOf(this._subTpls), refresh, StrTools.getLocalText(this.traits.giftNameId));
  }

  updateCharge(): void {
    if (this.isOpen) this.openGift(true);
  }

  // --- Frightening it
  clickBtnChlg(): void {
    const { _cost, _held, _rageSkip: rage, _skip: skip, nNeedItemID } = this;
    // The cost follows the rage tick; with too few items nothing is sent and the player is pointed
    // to more. Nothing is deducted here: the bag event brings the new count.
    if (_held < _cost) {
      SendMsgTools.messageLocalText(TOO_FEW, [_cost]);
      leadToMore(nNeedItemID);
    } else this.sendRpcNotice(this.traits.asks, { optype: Ask.FIGHT, skip, rage });
  }

  sendRpcOptype1(): void {
    this.sendRpcNotice(this.traits.asks, { optype: Ask.DATA });
  }

  /** Others frighten it, too. */
  private _askAll(): void {
    this.sendRpcOptype1();
    this.getRankMsg();
  }

  getRankMsg(): void {
    this.sendRpcNotice('16.1', { _type: this.rankType });
  }

  /** What the server tells of the beast. */
  upadteNianMonsterInfo(info: Told): void {
    // An error goes first, whatever rettype says, since a refused challenge could otherwise be
    // taken for a fight or for data.
    if (info.errcode) this.upadteNianMonsterInfoCall(Ret.REFUSED, info);
    else if (info.rettype === Ret.FIGHT) this.upadteNianMonsterInfoCall(Ret.FIGHT, info);
    else if (info.rettype === Ret.DATA) this._setData(info);
    else if (info.rettype === Ret.TASKS) {
      this._task = info.task;
      // The tasks are stored first, because the task panel reads them again when it draws; the 1
      // refreshes that panel without opening it.
      NianMonsterTools.openTask(this.type, info.task, 1);
    } else if (info.rettype === Ret.TIERS) this._setTiers(info.damagelog);
    else if (info.rettype === Ret.DAMAGE) {
      // Must be set before _setTiers, which works out from it what can be claimed.
      this._alldamage = Number(info.alldamage);
      this._task = info.task;
      this._setTiers(info.damagelog);
      this.checkTaskTip(info);
    }
  }

  upadteNianMonsterInfoCall(rettype: number, info: Told): void {
    if (rettype === Ret.REFUSED) SendMsgTools.msgByOper(this.traits.refusals, info.errcode);
    if (rettype !== Ret.FIGHT || !info.fightresult) return;
    this._oneDamage = Number(info.damagefight);
    const { fightresult, prize } = info;
    // Kept as a function because it may run later; _skip is read at that time, not when the answer
    // comes.
    const play = (): void => this.field.playTold(fightresult, ItemTool.srv2Client(prize), this._skip);
    if (!this._skip) {
      play();
      return;
    }
    if (this.isOpen) {
      bang(this._ui, this._oneDamage);
      // The gains come up 700 ms into the bang, while the number, which flies for 1100 ms, is
      // still on its way.
      timer.once(BANG, this, play);
    } else play();
    // Fetches the beast's new health and the ranking right after the player's own hit, without
    // waiting for the next regular request.
    this._askAll();
  }

  private _setData(info: Told): void {
    this._alldamage = Number(info.alldamage);
    this._records = info.records;
    NianMonsterTools.openRecordPanel(this.type, this._records, 1);
    this._task = info.task;
    this._nowbosshp = Number(info.nowhp);
    const beast = NianMonsterTools.queryDamageTpl(this.type, info);
    // A level without a row keeps the last beast and its full health, so the two still belong
    // together.
    if (beast) {
      this._beast = beast;
      this._bossMaxhp = beast.bossHp;
    }
    this._renderBeast();
    this._setTiers(info.damagelog);
    this.checkTaskTip(info);
  }

  private _setTiers(claimed: readonly number[]): void {
    this._damagelog = claimed;
    this.refreshDamageHitIcon();
    NianMonsterTools.openDamagePanel(this.type, claimed, 1);
  }

  /** Lights the dot of the tasks when one can be claimed. */
  checkTaskTip({ task: states }: Pick<Told, 'task'>): void {
    const waits = NianMonsterTools.queryTaskTpls(this.type).some(({ condition, index }) => {
      const state = states.find((each) => each.index === index);
      // Reached and not yet claimed; a task the server has not told of does not count.
      return state && !state.bget && Number(state.value) >= condition;
    });
    // Only switches the dot on; the task panel switches it off when its rows hold nothing to
    // claim.
    if (waits) this.refreshReddot(true);
  }

  refreshReddot(on: boolean): void {
    this._reddot = on;
    this.checkTip();
  }

  // --- What it shows
  private _renderBeast(): void {
    const { _beast: beast } = this;
    if (!this.isOpen || !beast) return;
    const { _ui } = this;
    const monster = NianMonsterTools.queryMonSterTpls(beast);
    _ui.labBossName.text = monster?.name ?? '';
    const model = _ui.boxModel.getComponent(ModelBox);
    // Answers repeat while the scene is open, so the model is shown anew just when the body
    // changes. modelID is text, hence the template string.
    if (model.modelID !== `${beast.bossBody}`) {
      model.modelID = `${beast.bossBody}`;
      model.show(beast.bossBody);
    }
    // The bar takes a fraction, the label a percentage: 25 of 1000 gives 0.025 and 3%.
    _ui.barHP.value = this._nowbosshp / this._bossMaxhp;
    _ui.labHP.text = `${this.getHpPrecent()}%`;
    this._renderGifts();
    this.refreshItemCnt();
  }

  /** What the next try takes. */
  refreshItemCnt(): void {
    if (!this.isOpen) return;
    const { _cost, _held, _ui } = this;
    _ui.imgWealth1.dataSource = { dwBaseId: this.nNeedItemID, dwCount: 0 };
    _ui.labWealth1.text = `${StrTools.getCurrencyStr(_held)}/${_cost}`;
    _ui.labWealth1.color = _held < _cost ? SHORT : ENOUGH;
    _ui.imgBtnZhanTip.visible = _held > 0;
  }

  refreshDamageHitIcon(): void {
    // Comes before the check for an open scene, since the tip has to follow the tiers while it is
    // closed as well.
    this.checkTip();
    if (!this.isOpen) return;
    const { _ui } = this;
    _ui.labPro.text = StrTools.getLocalText(HARM) + StrTools.getCurrencyStr(this._alldamage);
    // Shows the first item of the tier's reward, or passes null when there is none.
    _ui.iconTarget.dataSource = ItemTool.splitAsItems(this.getDamageHitTpl()?.rwd0)[0] ?? null;
    _ui.imgRwdTip.visible = this._hasTier;
  }

  private _bagChanged(): void {
    this.refreshItemCnt();
    this.checkTip();
  }

  updateRank(ranking: stQueryRank_Ret): void {
    // Rankings of other kinds arrive through the same event and are passed over.
    if (ranking._type === this.rankType) this.renderRankData(ranking);
  }

  renderRankData({ info, retmsgValid }: stQueryRank_Ret): void {
    if (!retmsgValid) return;
    // The place comes from the order of the rows: the first gets rank 1.
    this._rankList = info.map((row, i) => ({ ...row, rank: i + 1 }));
    NianMonsterTools.openRankPanel(this.type, this._rankList, this._rwdArr, 1);
    if (!this.isOpen) return;
    this._ui.listDmg.array = Array.from({ length: PODIUM }, (_, i) => {
      // A missing place becomes an empty name and a harm of 0, so one listed player still gives
      // three rows.
      const { dwValue = 0, szName = '' } = this._rankList[i] ?? {};
      const name = StrTools.asWritten(szName);
      return {
        rank: i + 1,
        name,
        titleDesc: StrTools.getLocalText(HARM),
        val: StrTools.getCurrencyStr(Number(dwValue)),
      };
    });
  }
}

const SHORT = '#FF7F66';
const ENOUGH = '#EDEEF0';

/** "1%" */
const luck = (): string => percentOf(GamePlayTpl.queryValueByID(LUCK) / 10_000);
