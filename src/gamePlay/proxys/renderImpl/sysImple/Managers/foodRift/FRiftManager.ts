/*
 * Holds the state of the realm and shares it out to the panels around it. Server messages bring
 * two things separately, the floor and the team; each is stored, passed on to the heal, expel,
 * reward and challenge panels, and drawn if the floor is open. Taps mostly send requests or open
 * such a panel, and the display changes with the answer. A round through all foes is a queue
 * worked off one fight at a time, during which the floor's foes and heroes can't be tapped.
 */
import type { PointerInput, Sprite } from '#engine';
import { create, Point, timer } from '#engine';
import type { LivingHero, OperResult } from '#game';
import {
  AdvFmtType,
  afterTables,
  BuffListPanel,
  CardTool,
  IconGrid,
  IntroPanel,
  ItemTool,
  isWanted,
  ManagerBase,
  MessageBox,
  MyLogicData,
  MythShopTpl,
  mythGoods,
  neighboursOf,
  RDBinder,
  SendMsgTools,
  StatusTpl,
  StrTools,
  SysRef,
  Texts,
  Time,
  TimerCountMode,
  TimerServer,
  TplTable,
  UIStage,
  UITools,
} from '#game';
import type { pbFullDataFormationInfo, stSyncFdlInfo, stSyncRsGoods } from '#netData';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { MonsterTpl } from '#src/game/resource/pattern/resource/templates/MonsterTpl';
import { dreamland1UI } from '#views';
import { CRAWL_DOT, CRAWL_RANKING, GIFT_DOT, GUARDS, HIGHEST, MERCHANT, PICKED_UP } from './crawlRules';
import { FloorView } from './FloorView';
import type { Foe } from './Foe';
import { FRiftChlgPanel } from './FRiftChlgPanel';
import { FRiftCmd } from './FRiftCmd';
import { FRiftExpelPanel } from './FRiftExpelPanel';
import { FRiftFloorRwdPanel } from './FRiftFloorRwdPanel';
import { FRiftHealPanel } from './FRiftHealPanel';
import { FRiftKillingRwdPanel } from './FRiftKillingRwdPanel';
import { FRiftMerchantPanel } from './FRiftMerchantPanel';
import { FRiftRankPanel } from './FRiftRankPanel';
import { FRiftShopPanel } from './FRiftShopPanel';
import { FRiftTpl } from './FRiftTpl';

const RULES = 22; // 1. 每层先唤醒守卫，再见首领。出发后队伍不能更换，去驻守领地的英雄，放弃那块领…
const RESETS = 2239; // 后重置
const NEXT_FLOOR = 2397; // 首领已被击败，是否前往下一层？
const GUARDED = 2398; // 请先击败其他守卫
const AWAKE = 2;
/** Whose goods have come: those of a merchant whom the player has called, or met on the floor. */
const CALLED = 2;
const MET = 3;
/**
 * Life arrives in ten-thousandths and is kept as a share of 1, so 7500 becomes 0.75.
 */
const WHOLE = 10_000;
/** The courts in the order in which one hero visits them. */
const _battleSort = [2, 3, 1, 4];
/** Ms between two fights of such a round. */
const BREATH = 400;
const guides = { first: 3016, oneDown: 3017, bossLeft: 3018, atDoor: 3019 };
const PICKED_SIDE = 106;

/**
 * The guide may be absent, so its calls are optional and nothing may depend on them.
 */
const neighbours = neighboursOf<{
  readonly guideManager?: { pushGuide(id: number, again?: boolean, options?: { readonly cb: () => void }): void };
}>();

/** The god realm: floor after floor, one hero wakes one foe at a time, and wounds stay. */
export class FRiftManager extends ManagerBase<dreamland1UI> {
  static override readonly FUN_ID = 36;
  private _riftInfo: stSyncFdlInfo | null = null;
  /** When the realm begins anew, in server seconds. */
  private _resetsAt = 0;
  /** Null until a team has set out. */
  private _troops: readonly LivingHero[] | null = null;
  /** The team is saved, and the server has yet to tell of it. */
  private _setsOut = false;
  /** The guards, then the boss. */
  private _subs: readonly Foe[] = [];
  private _view: FloorView | null = null;
  /**
   * An index into _troops, shared with the challenge panel; -1 when nobody can go.
   */
  private _selected = -1;
  /** Whom one hero still visits. */
  private _battleAll: number[] | null = null;
  private readonly _resets = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');

  constructor() {
    super(dreamland1UI);
  }

  protected override initManager(): void {
    // These stay in force while the floor is closed, so the dots and the other panels keep up with
    // the server.
    this.follow({
      [FRiftCmd.INFO_RIFT]: afterTables(this._synced),
      [FRiftCmd.INFO_FLOOR_RWDS]: (body) => FRiftFloorRwdPanel.getMe().showRwds(body),
      '7.5': this._teamTold,
      '4.38': this.checkOpenGoodsPanel,
      '16.2': (ranking) => {
        const panel = FRiftRankPanel.getMe();
        // Rankings of other kinds come with the same message, hence the check of the type.
        if (ranking.retmsgValid && ranking._type === CRAWL_RANKING && this.isOpen && isWanted('16.1', panel))
          panel.updateRankInfo(ranking);
      },
      '2.47': () => {
        // Drops a departure still waiting for its team, so that a team arriving later doesn't open
        // the floor by itself.
        this._setsOut = false;
        this._stopBattles();
      },
    });
    // A refused request brings no fight result to carry the round on, so any code but 0 ends it
    // and frees the buttons.
    SendMsgTools.addOperMsgHandler(FRiftCmd.RET_CODE, (_, code) => code !== 0 && this._stopBattles());
    SendMsgTools.addOperMsgHandler(FRiftCmd.RET_OPER, (_, code, result) => this.handleOperRet(code, result));
    SysRef.funcopenManager.registerFunOpenListener(FRiftManager.FUN_ID, () => this.checkTipOper());
  }

  get hasTeam(): boolean {
    return this._troops !== null;
  }
  /** Who goes next; -1 when all have fallen. */
  get selectedIndex(): number {
    return this._selected;
  }

  /** Who has no team yet chooses one first. */
  override beforeOpen(): boolean {
    // A fight still open in the field takes precedence over the floor.
    if (!super.beforeOpen() || SysRef.fRiftField.openByCombating()) return false;
    if (this._troops) return true;
    const choose = (): void => {
      SysRef.advFmtManager.open4Fmt(AdvFmtType.GOD_RIFT, null, () => this._setOut(), {}, null, true);
    };
    // With a guide, the choice of a team is handed over as its callback; without one it begins at
    // once.
    if (neighbours.guideManager) neighbours.guideManager.pushGuide(guides.atDoor, false, { cb: choose });
    else choose();
    // The floor stays closed for now. _setOut() opens it when the team is known.
    return false;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._view = new FloorView(_ui);
    this._resets.timerListener = (_, text) => {
      const words = `{c:#fdf5c4 ${text}}{c:#ffffff ${StrTools.getLocalText(RESETS)}}`;
      _ui.labResetT.innerHTML = StrTools.formatHTML(words, '#ffffff', 24);
    };
    _ui.listFellows.on('select', this, this.heroSelected);
    RDBinder.bindRD(_ui.imgTipKillingRwd, GIFT_DOT);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Clears whatever a former round left behind, so the floor opens with its buttons free.
    this._stopBattles();
    this._renderTimer();
    this.renderTroopsInfo();
    this.renderRiftInfo();
    neighbours.guideManager?.pushGuide(guides.first);
  }

  protected override afterClose(): void {
    super.afterClose();
    this._resets.stopCount();
    this._stopBattles();
  }

  protected override mouse_click({ target }: PointerInput): void {
    // The names count from 1 and _subs from 0, so btnSub1 leads to index 0.
    const guard = /^btnSub([1-4])$/.exec(target.name);
    if (guard) this.checkChlgFoe(Number(guard[1]) - 1);
    // Ranking, merchant and goods merely send a request here; their panels are filled when the
    // answer arrives.
    this.tapped(target.name, {
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnClose: () => this.closeMe(),
      btnRank: () => this.sendRpcNotice('16.1', { _type: CRAWL_RANKING }),
      btnKillingRwd: () => FRiftKillingRwdPanel.getMe().checkGetRwdOrShowDetail(),
      btnHealPot: () => FRiftHealPanel.getMe().openMe(),
      btnExpel: () => FRiftExpelPanel.getMe().openMe(),
      btnMerchant: () => this.sendRpcNotice(FRiftCmd.REQ_MERCHANT),
      btnGoods: () => this.sendRpcNotice('4.38', { nType: MERCHANT, nStype: 1 }),
      btnBoss: () => this._tapBoss(),
      imgBuffList: () => this._showBuffs(),
      btnBattleAll: () => this.updataBattleAllArray(),
    });
  }

  // --- The floor
  private get _boss(): Foe | undefined {
    // Relies on foesOn() putting the boss right behind the guards.
    return this._subs[GUARDS];
  }
  private get _bossDead(): boolean {
    // An unknown boss is not a dead one: undefined differs from 0.
    return this._boss?.life === 0;
  }
  private get _allSubDead(): boolean {
    // Also true for an empty floor; checkChlgFoe() then finds no foe and does nothing.
    return this._subs.slice(0, GUARDS).every(({ life }) => life === 0);
  }

  private _synced(info: stSyncFdlInfo): void {
    // Has to be counted before the old state is replaced, as the last step compares both.
    const before = livingIn(this._riftInfo);
    this._riftInfo = info;
    // verTime is a remaining span. Turned into a point in time, it still holds when the panel
    // opens later.
    this._resetsAt = MyLogicData.data.srvSysSec + info.verTime;
    this._subs = foesOn(info);
    const { eVal, tVal } = info;
    FRiftKillingRwdPanel.getMe().updateKillingInfo(tVal?.itemid ?? 0, Number(tVal?.itemcount ?? 0));
    FRiftHealPanel.getMe().updateRiftInfo(info);
    // The boss is left out, so it can't be sent away.
    const asleep = this._subs.slice(0, GUARDS).filter(({ life }) => life > 0);
    FRiftExpelPanel.getMe().updateRiftInfo(asleep, eVal?.itemid ?? 0, Number(eVal?.itemcount ?? 0));
    // Comes after the reward panel's update, because the dot asks that panel whether something can
    // be claimed.
    this.checkTipOper();
    if (!this.isOpen) return;
    this._renderTimer();
    this.renderRiftInfo();
    // Fewer living foes mean a fight was won or a guard sent away. A new floor raises the number
    // and prompts no guide.
    if (livingIn(info) < before) this.checkGuide();
  }

  private _renderTimer(): void {
    this._resets.startCount(Time.until(this._resetsAt));
  }

  private renderRiftInfo(): void {
    const { _riftInfo: info, _ui } = this;
    if (!info) return;
    const gifts = FRiftKillingRwdPanel.getMe();
    this._view?.render(this._subs, info.events);
    _ui.imgBossDeco.visible = this._allSubDead;
    // nIndex counts floors from 0, the player from 1.
    _ui.labFloor.text = StrTools.getLocalText(Texts.FLOOR, [info.nIndex + 1]);
    _ui.labKilledNum.text = `唤醒 ${info.tVal?.itemid ?? 0}/${gifts.getCurShowReqNum()}`;
    _ui.labHealPotNum.text = `${FRiftHealPanel.getMe().getRestPotNum()}`;
    _ui.labExpelPotNum.text = `${FRiftExpelPanel.getMe().getRestPotNum()}`;
    _ui.labMerchantNum.text = `${info.merchants}`;
    _ui.labBuffNum.text = `${info.buffs.length}`;
  }

  /** Another floor lies below this one. */
  private get _hasNext(): boolean {
    // The table counts from 1 as well: on the first floor nIndex is 0, and the next floor is row
    // 2.
    return !!TplTable.getTbl(FRiftTpl).getTplInfo((this._riftInfo?.nIndex ?? 0) + 2);
  }

  private _tapBoss(): void {
    const { getLocalText } = StrTools;
    const goOn = (): void => this.sendRpcNotice(FRiftCmd.REQ_GO2_NEXT_FLOOR);
    // Below the last floor there is nothing to offer: the server says so.
    if (this._bossDead && !this._hasNext) goOn();
    else if (this._bossDead) MessageBox.showMsg(getLocalText(NEXT_FLOOR), goOn);
    else if (this._allSubDead) this.checkChlgFoe(GUARDS);
    else SendMsgTools.messageLocalText(GUARDED);
  }

  /** Asks who goes to a guard, 0 to 3, or to the boss. */
  checkChlgFoe(index: number): void {
    const foe = this._subs[index];
    if (!foe) return;
    // A foe already awake can't be fought again; the player gets the text of the matching server
    // code without a request.
    if (foe.life > 0) FRiftChlgPanel.getMe().showFoe(foe);
    else SendMsgTools.msgByOper(FRiftCmd.RET_CODE, AWAKE);
  }

  /** Another one of it would change nothing. */
  isFullOf(boon: number): boolean {
    // Before the first sync there are no buffs, so nothing counts as full.
    return !!this._riftInfo?.buffs?.some(({ itemcount, itemid }) => itemid === boon && Number(itemcount) >= HIGHEST);
  }

  private _showBuffs(): void {
    const buffs = this._riftInfo?.buffs ?? [];
    if (!buffs.length) SendMsgTools.message('还没有增益，神迹会留下一些');
    const shown = buffs.map(({ itemcount, itemid }) => {
      // The item's id and count are used as the buff's id and level.
      const row = StatusTpl.queryByIDNLevel(itemid, Number(itemcount));
      return { baseInfo: row, templateInfo: row, dwRestRound: 0 };
    });
    BuffListPanel.getMe().showBuffs(shown);
  }

  // --- The team
  private _setOut(): void {
    // Runs when the choice is finished and, if the team wasn't known by then, again from
    // _teamTold(). The first call then only remembers the wish; the second finds the team, clears
    // the mark and opens the floor.
    this._setsOut = !this._troops;
    if (this._troops) this.openMe();
  }

  private _teamTold({ cardinfos, formationType }: pbFullDataFormationInfo): void {
    if (formationType !== AdvFmtType.GOD_RIFT) return;
    // Sorted by position, so an index means the same hero here, in the lists and in the other
    // panels.
    const troops = cardinfos
      .toSorted((a, b) => a.cardpos - b.cardpos)
      .flatMap(({ cardinfo, curhp }) => {
        const card = CardTool.getCard(cardinfo?.cardonlyid ?? 0);
        // Cards the player doesn't have are skipped, and negative life becomes 0.
        return card ? [{ card, life: Math.max(0, curhp) / WHOLE }] : [];
      });
    // An empty team is stored as null, since beforeOpen() and the dot take any array for a team
    // that has set out.
    this._troops = troops.length ? troops : null;
    if (this._troops && this._setsOut) this._setOut();
    // Without a team there is nothing to show, so an open floor is closed.
    if (this._troops) this.renderTroopsInfo();
    else if (this.isOpen) UIStage.getMe().closeWithFree(this);
    this.checkTipOper();
  }

  renderTroopsInfo(): void {
    const troops = this._troops ?? [];
    // Must come before the panels are told, because the challenge panel reads selectedIndex while
    // drawing.
    this.autoSelect();
    FRiftHealPanel.getMe().updateTroopsInfo(troops);
    FRiftChlgPanel.getMe().updateTroopsInfo(troops);
    if (!this.isOpen) return;
    this._ui.listFellows.array = [...troops];
    this._ui.listFellows.selectedIndex = this._selected;
  }

  /** Whoever has fallen is followed by the first who stands. */
  autoSelect(): void {
    const troops = this._troops ?? [];
    // A hero who still stands remains chosen. If hero 0 falls and the lives are 0, 0 and 0.4, hero
    // 2 follows; if nobody stands, the result is -1.
    if ((troops[this._selected]?.life ?? 0) <= 0) this._selected = troops.findIndex(({ life }) => life > 0);
  }

  heroSelected(index: number): void {
    // Also keeps renderTroopsInfo() from calling itself in circles when it sets the index of the
    // list.
    if (index < 0 || index === this._selected) return;
    if ((this._troops?.[index]?.life ?? 0) > 0) this._selected = index;
    // Needed for a fallen hero too: it moves the mark in the list back to the one who is really
    // chosen.
    this.renderTroopsInfo();
  }

  // --- One hero visits all
  updataBattleAllArray(): void {
    // Tells when the realm begins anew instead of starting a round that would end at once.
    if (this._troops && !this._troops.some(({ life }) => life > 0)) {
      SendMsgTools.message(`英雄都倒下了，${this._ui.labResetT.plainText}`);
      return;
    }
    // With the boss awake there is nobody to fight, so the button acts like a tap on the boss.
    if (this._bossDead) {
      this._tapBoss();
      return;
    }
    // Courts count from 1. If the guard of court 3 is already awake, the order is 2, 1, 4 and then
    // the boss.
    const guards = _battleSort.map((court) => this._subs[court - 1]).filter((foe) => foe && foe.life > 0);
    this._battleAll = [...guards, this._boss].flatMap((foe) => foe?.tpl.id ?? []);
    // Locked before the first request, so no other fight or hero can be chosen on the floor in
    // between.
    this.updataButtonMouseEnabled(false);
    this.battleAllMonsters();
  }

  battleAllMonsters(): void {
    // Read anew for each fight, as autoSelect() may have put another hero in the place of a fallen
    // one.
    const hero = this._troops?.[this._selected];
    // A foe leaves the queue only if a hero can go. An empty queue gives undefined and ends the
    // round.
    const monsterId = hero && hero.life > 0 ? this._battleAll?.shift() : undefined;
    if (!hero || !monsterId) {
      this._stopBattles();
      return;
    }
    // Also for whoever leaves before the answer has come.
    SysRef.fRiftField.resultOnly = true;
    this.sendRpcNotice(FRiftCmd.REQ_CHLG, { cardOnlyId: hero.card.OnlyID, monsterId });
  }

  /** A fight is over, and the floor shows it. */
  fightEnded(): void {
    // Single fights have no queue and end here. The next fight waits 400 ms, and _stopBattles()
    // can still cancel it.
    if (this._battleAll) timer.once(BREATH, this, this.battleAllMonsters);
  }

  private _stopBattles(): void {
    // May be called with no round running, as opening and closing do. Queue, timer and lock go
    // together; leaving one out would let a fight follow or keep the floor locked.
    this._battleAll = null;
    timer.clear(this, this.battleAllMonsters);
    this.updataButtonMouseEnabled(true);
  }

  private updataButtonMouseEnabled(isOn: boolean): void {
    // Server messages can stop a round before the view has been built, and then there are no nodes
    // to change.
    if (!this.uiLoader?.view) return;
    const { btnBattleAll, btnBoss, btnSub1, btnSub2, btnSub3, btnSub4, listFellows } = this._ui;
    for (const node of [btnBoss, btnSub1, btnSub2, btnSub3, btnSub4, listFellows]) node.mouseEnabled = isOn;
    btnBattleAll.disabled = !isOn;
  }

  // --- What lies on the floor
  /** What was picked up flies to the heroes. */
  handleOperRet(code: number, { nParam1, nParam2, nParam3 }: OperResult): void {
    if (code !== PICKED_UP || !this.isOpen) return;
    // Courts count from 1, so a foe who isn't found gives 0; without a root for it nothing flies.
    const court = 1 + this._subs.findIndex(({ tpl }) => tpl.id === Number(nParam2));
    const root = this._view?.getEventRoot(court, Number(nParam3));
    if (!root) return;
    const icon: Sprite & IconGrid = create(IconGrid, { width: PICKED_SIDE, height: PICKED_SIDE });
    // One piece of the item, written in the form id_count that splitAsItem() reads.
    icon.dataSource = ItemTool.splitAsItem(`${nParam1}_1`);
    root.addChild(icon);
    UITools.flyDis2(icon, this._ui.listFellows, OrvRender.myAlert, null, new Point(-1, -1));
  }

  /** Goods of a merchant: all that was bought or offered so far, or a new offer. */
  checkOpenGoodsPanel({ goods, nStype, nType }: stSyncRsGoods): void {
    if (nType !== MERCHANT) return;
    const merchant = FRiftMerchantPanel.getMe();
    const shop = FRiftShopPanel.getMe();
    const table = TplTable.getTbl(MythShopTpl);
    // Entries without a row in the shop table are left out.
    const list = goods.flatMap((entry) => {
      const tpl = table.getTplInfo(entry.nIndex);
      return tpl ? [mythGoods(entry, tpl)] : [];
    });
    // Type 0 refreshes whichever panel is open and opens none. The other types stand for an offer
    // that was asked for; they close the shop or the merchant before filling the other.
    if (nStype === 0 && merchant.isOpen) merchant.openWidthGoods(list, true);
    else if (nStype === 0 && shop.isOpen) shop.openWidthGoods(list);
    else if (nStype === 1 && isWanted('4.38', shop)) {
      merchant.closeMe();
      shop.openWidthGoods(list);
    } else if (nStype === CALLED && isWanted(FRiftCmd.REQ_MERCHANT, merchant)) {
      shop.closeMe();
      merchant.openWidthGoods(list);
    } else if (nStype === MET && isWanted(FRiftCmd.REQ_MYTH_EVENT, merchant)) {
      shop.closeMe();
      merchant.openWidthGoods(list);
    }
  }

  // --- What others see
  checkTipOper(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(FRiftManager.FUN_ID);
    const gift = isOpen && FRiftKillingRwdPanel.getMe().canGetRwd();
    // Having no team yet counts as able to fight, because one can still be sent.
    const canFight = !this._troops || this._troops.some(({ life }) => life > 0);
    RDBinder.sendTip(this, GIFT_DOT, gift);
    // A reward is reason enough by itself. Otherwise the realm must be open and synced, with a
    // further floor below and somebody to fight, so on the last floor only a reward counts.
    const isDue = gift || (isOpen && !!this._riftInfo && this._hasNext && canFight);
    RDBinder.sendTip(this, CRAWL_DOT, gift);
    RDBinder.invite(this, CRAWL_DOT, isDue);
  }

  checkGuide(): void {
    if (!SysRef.othersManager.checkGuide(guides.first)) return;
    // Guards and boss make GUARDS + 1 foes, so exactly GUARDS living ones mean that the first has
    // just been woken.
    if (this._allSubDead && !this._bossDead) neighbours.guideManager?.pushGuide(guides.bossLeft);
    else if (livingIn(this._riftInfo) === GUARDS) neighbours.guideManager?.pushGuide(guides.oneDown);
  }
}

/**
 * Nothing synced yet gives 0, so the first sync never looks like a won fight.
 */
const livingIn = (info: stSyncFdlInfo | null): number =>
  info?.monsters.filter(({ itemcount }) => Number(itemcount) > 0).length ?? 0;

/** Who stands on the floor; nobody before a team has set out. */
function foesOn({ monsters, nIndex }: stSyncFdlInfo): Foe[] {
  // Rows count from 1, nIndex from 0. Without a row there are neither guards nor faces.
  const floor = TplTable.getTbl(FRiftTpl).getTplInfo(nIndex + 1);
  const faces = floor?.borderRes.split('|') ?? [];
  // The guards come first and the boss last, an order on which every index into _subs depends. The
  // faces are listed in the same order.
  return [...(floor?.subInfo ?? []), floor?.bossID ?? 0].flatMap((id, i) => {
    const tpl = TplTable.getTbl(MonsterTpl).getTplInfo(id);
    // A foe the server doesn't mention has life 0 and so counts as awake.
    const life = Number(monsters.find(({ itemid }) => itemid === id)?.itemcount ?? 0) / WHOLE;
    return tpl ? [{ tpl, borderRes: faces[i] ?? '', life }] : [];
  });
}
