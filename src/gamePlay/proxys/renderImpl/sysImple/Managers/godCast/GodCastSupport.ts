/*
 * Keeps two records per mode, what the player has hired or lent and what guild mates offer, and
 * serves them as cards for the line-up editor and as rows for the panel. Server messages fill
 * these records, and the panel is then drawn again from them; sending a request changes neither.
 * Hired heroes get a converted id as soon as they arrive, while offers keep the id the server
 * sent, so the two are compared by the original id. Apart from that, checkTip raises a reminder
 * per mode, which showPanel puts out.
 */
import { localStore } from '#engine';
import type { AdvFmtManager } from '#game';
import {
  AdvFmtType,
  Card,
  CardTool,
  ManagerBase,
  MyLogicData,
  neighboursOf,
  PrivilegeInfo,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  ServerDate,
  SteadyOrder,
  SysRef,
  UIStage,
  UITools,
} from '#game';
import type { pbClanDispatchOperate, stDispatchInfoSimple, stPlayerHireInfo, stPlayerHireInfoSingle } from '#netData';
import { shenzhuzhidi4UI } from '#views';
import { CardSupportTpl } from './CardSupportTpl';
import type { SupportHero } from './GodCastSupportHeroBox';
import { SG_GodCastCmd } from './SG_GodCastCmd';
import { eDispatchType, eOperate, tabEnum } from './supportRules';

const { Abyss: ABYSS, DivinePillar: PILLAR } = eDispatchType;
const PILLAR_FUNCTION = 203;
const ABYSS_FUNCTION = 194;
const LIFE = 1;
/**
 * Seven days in seconds, 7 × 86,400, to match srvSysSec.
 */
const WEEK = 604_800;

/**
 * LineUp[4] is the fifth argument of open4Fmt, which openFmt hands on as `data`.
 */
type LineUp = Parameters<AdvFmtManager['open4Fmt']>;

/** One that the player has hired, with the id that it has here alone. */
type Hired = stDispatchInfoSimple & { cardonlyid1?: number; hireScoreVal?: number };

const neighbours = neighboursOf<{
  /** Its name is empty without one. */
  readonly myClanData?: { readonly ClanName: string };
  readonly xianTuPrivilege?: {
    isBuy(): boolean;
    getPrivilegeTpl(): { readonly privs: Readonly<Record<number, { readonly value: number }>> } | null;
  };
}>();

/** Heroes that guild mates lend each other, for the divine pillar and for the abyss. */
export class GodCastSupport extends ManagerBase<shenzhuzhidi4UI> {
  /** The last "30.19". */
  static _sysMsg: stPlayerHireInfo | null = null;
  /** What the player has hired and lent, by the mode. */
  private readonly _supportInfoObj: Record<number, stPlayerHireInfoSingle> = {};
  /** What the guild lends, by the mode. */
  private readonly _supportOperObj: Record<number, readonly stDispatchInfoSimple[]> = {};
  /** The strongest first. */
  private readonly _order = new SteadyOrder<stDispatchInfoSimple>(
    ({ cardonlyid, playerid }) => `${playerid} ${cardonlyid}`,
    (a, b) => Number(b.fightscore) - Number(a.fightscore),
  );
  /** The reminder of a mode was seen since the game began. */
  private readonly _isCheckTipObj: Record<number, boolean> = {};
  /** Modes whose reminder waits for a look, and what keeps that it was seen. */
  private readonly _reminds = new Map<number, () => void>();
  /**
   * Keeps its value after the panel closes, and _newDay reads it even then.
   */
  private _openType: number = PILLAR;
  private _godCastSupHire: readonly Card[] = [];

  constructor() {
    super(shenzhuzhidi4UI);
  }

  protected override initManager(): void {
    this.follow({
      [SG_GodCastCmd.SUPPORT_OPER]: this._answered,
      [SG_GodCastCmd.SUPPORT_INFO]: this._told,
      '28.29': this._newDay,
    });
    this.followOpen({ '6.1': this.closeMe });
  }

  showPanel(openType: number): void {
    // The mode must be set before the panel opens, because afterOpen draws and asks for whatever
    // mode stands here.
    this._openType = openType;
    this.openMe();
    this._looked(openType);
  }

  /**
   * The answer comes back through _answered, which files the list under the type it carries, so a
   * late answer never lands in the list of another mode.
   */
  private _askOffers(): void {
    const { _openType: type } = this;
    this.sendRpcNotice(SG_GodCastCmd.SUPPORT_OPER, { operate: eOperate.ShowDispatchList, type });
  }

  /** The line-up of the divine pillar, with heroes that were hired. */
  openFmt(openType: number, callback: () => void, data: LineUp[4], isChlg = false, openTab = true): void {
    const info = this._supportInfoObj[openType];
    // Until _told has filed something for this mode, no editor opens and the callback is dropped.
    if (!info) return;
    this._godCastSupHire = this.getHireArr(info.simpleinfo, false);
    const { godCastSupportFormatManager: editor } = SysRef;
    editor.setCandi(AdvFmtType.TAXIANTU, this._godCastSupHire);
    editor.open4Fmt(AdvFmtType.TAXIANTU, this._godCastSupHire, callback, {}, data, isChlg, openTab);
  }

  // --- Who can be in a line-up
  getHireHrros(type: number): readonly stDispatchInfoSimple[] {
    return this._supportInfoObj[type]?.simpleinfo ?? [];
  }

  /** All own heroes, then those of others. With `robot` they are shown with the usual gear. */
  getHireArr(infos: readonly stDispatchInfoSimple[], robot = true): Card[] {
    // Each own hero gets a new Card, so that `ext` is set on that one and not on the card that
    // CardTool holds. Life is taken as full, and is 0 when no such attribute is found.
    const own = CardTool.getCards().map(({ Data, OnlyID }) => {
      const card = new Card(Data);
      const life = CardTool.getInsAttrByID(OnlyID).find(({ type }) => type === LIFE)?.value ?? 0;
      card.ext = { hero: Data, hpnow: life, hpMax: life, hireOnlyId: 0 };
      return card;
    });
    return [...own, ...infos.map((entry) => this._hiredCard(entry, robot))];
  }

  private _hiredCard(entry: Hired, robot: boolean): Card {
    // The id is converted before it is read below, otherwise the card would carry the owner's id,
    // which may equal that of an own hero.
    this.setCardInfoOnlyId(entry);
    const { cardid, cardlv: lev, cardonlyid, fashionid: hireFashionId, fightscore } = entry;
    const card = new Card({ cardonlyid, cardid, lev, hireFashionId });
    card.playerOnlyID = entry.playerid;
    // Object.assign writes into the entry itself, so `ext` and the stored record are one object:
    // whatever changes `ext` later also changes what getHireHrros returns.
    card.ext = Object.assign(entry, { hero: card.Data });
    if (robot) entry.hireScoreVal = 0;
    const { job, Level, OnlyID, Star, Task } = card;
    // Without `robot` the display data is a copy of the entry, taken after `hero` was added. The
    // score is then set on a further object, so the 0 that `robot` puts into the entry stays there
    // while the display shows fightscore.
    const shown = robot ? Card.getDisFmtInfo(cardid, Level, Star, job, OnlyID, Task) : { ...entry };
    card.Data.disInfo = { ...shown, hireScoreVal: Number(fightscore) };
    return card;
  }

  /** Heroes of two owners can have the same id; converted once, it stays. */
  setCardInfoOnlyId(entry: Hired): void {
    // The first call keeps the original id, say 7, in cardonlyid1. A second call converts 7 again
    // and not the converted id, so repeated calls give the same result.
    entry.cardonlyid1 ??= entry.cardonlyid;
    entry.cardonlyid = CardTool.getHireOnlyID(entry.cardonlyid1, entry.playerid);
  }

  // --- How many, and what for
  getSupTotalByIndex(openType: number, tab: number): number {
    const row = CardSupportTpl.queryTplByType(openType);
    if (!row) return 0;
    if (tab === tabEnum.mySup) return row.supportNum;
    // The privilege adds only to hiring, and only for the pillar. With hiredNum 2 and a privilege
    // value of 1 the pillar allows 3, while the abyss stays at its own hiredNum.
    const { xianTuPrivilege: privilege } = neighbours;
    const more = openType === PILLAR && privilege?.isBuy() ? privilege.getPrivilegeTpl() : null;
    return row.hiredNum + (more?.privs[PrivilegeInfo.eTeQuanType.TAXIANTU_YUANZHU]?.value ?? 0);
  }

  getSupNumByIndex(openType: number, tab: number): number {
    const info = this._supportInfoObj[openType];
    if (!info) return 0;
    const used = tab === tabEnum.mySup ? info.dispatchnum : info.hirenum;
    // More can be used than the total allows, for instance 3 hired with the privilege and a total
    // of 2 without it; that counts as 0 left, not -1. Without a record for the mode the result is
    // 0 too, which turns the rows grey.
    return Math.max(0, this.getSupTotalByIndex(openType, tab) - used);
  }

  /**
   * Joins name and count with an x and the items with commas, as in "Ax100,Bx2". A mode without a
   * row gives an empty text.
   */
  getAwdByIndex(openType: number, tab: number): string {
    const row = CardSupportTpl.queryTplByType(openType);
    const items = (tab === tabEnum.mySup ? row?.supportAward : row?.hiredAward) ?? [];
    return items.map((item) => `${QueryTools.readItemTemplate(item).baseInfo.name}x${item.dwCount}`).join(',');
  }

  isSuped(openType: number, { cardonlyid, playerid }: stDispatchInfoSimple): boolean {
    // Offers carry the original id, hired entries a converted one, hence the look at cardonlyid1.
    // The owner must match as well, since ids repeat between owners, and is compared as text so
    // that the form of the 64-bit id does not matter.
    return this.getHireHrros(openType).some(
      (hired: Hired) => (hired.cardonlyid1 ?? hired.cardonlyid) === cardonlyid && `${hired.playerid}` === `${playerid}`,
    );
  }

  isSuppByCardOnlyId(openType: number, onlyId: number): boolean {
    return this._supportInfoObj[openType]?.dispatchonlyid.includes(onlyId) ?? false;
  }

  // --- The panel
  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabSupport.on('select', this, this.renderPanel);
  }

  /**
   * The panel starts on the hiring tab and first shows the offers already stored; the answer to
   * the request draws it again.
   */
  protected override afterOpen(): void {
    this._ui.tabSupport.selectedIndex = tabEnum.supMe;
    this._order.begin();
    this.renderPanel();
    this.keepAsking(this._askOffers);
  }

  private get _tab(): number {
    // With no tab selected the index is -1, which counts as tab 0.
    return Math.max(0, this._ui.tabSupport.selectedIndex);
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { _openType: type, _tab: tab, _ui } = this;
    // The views are named by mode and tab, so mode 1 on tab 0 looks for "1_0". The cast only
    // satisfies the types: each pair in use needs a view of that name in both boxes.
    const name = `${type}_${tab}` as '0_0';
    for (const box of [_ui.boxSupNum, _ui.boxAwd]) UITools.showViewSwitcherByName(box, name);
    const { labAwdNum, labAwdTotal } = _ui.boxSupNum.nodes[name].nodes;
    labAwdNum.text = `${this.getSupNumByIndex(type, tab)}`;
    labAwdTotal.text = `${this.getSupTotalByIndex(type, tab)}`;
    _ui.boxAwd.nodes[name].nodes.labAwd.text = this.getAwdByIndex(type, tab);
    if (tab === tabEnum.supMe) this.renderSupMe(type);
    else this.renderMySup(type);
  }

  renderSupMe(openType: number): void {
    // With nothing left to hire all rows turn grey; otherwise just those already hired do.
    const left = this.getSupNumByIndex(openType, tabEnum.supMe);
    const lent = this._order.sort(this._supportOperObj[openType] ?? []);
    this._show(
      lent.map((hero) => {
        const { cardid, cardlv, cardonlyid, fightscore, playerid, playername: playerName } = hero;
        const isSupped = this.isSuped(openType, hero);
        return {
          card: CardTool.genCard(cardid, cardlv),
          cardonlyid,
          playerid,
          playerName,
          cp: Number(fightscore),
          index: tabEnum.supMe,
          isSupped,
          isGray: left === 0 || isSupped,
          openType,
        };
      }),
    );
  }

  renderMySup(openType: number): void {
    const left = this.getSupNumByIndex(openType, tabEnum.mySup);
    // A showCardNum of 0 means no limit: it becomes undefined, and slice(0, undefined) keeps all
    // cards, where slice(0, 0) would keep none.
    const most = CardSupportTpl.queryTplByType(openType)?.showCardNum || undefined;
    this._show(
      CardTool.getSortCpCards(true)
        .slice(0, most)
        .map((card) => {
          const isSupp = this.isSuppByCardOnlyId(openType, card.OnlyID);
          return {
            card,
            cardonlyid: card.OnlyID,
            playerid: 0,
            playerName: '',
            cp: card.Cp,
            index: tabEnum.mySup,
            isSupp,
            isGray: left === 0 || isSupp,
            openType,
          };
        }),
    );
  }

  private _show(heroes: SupportHero[]): void {
    this._ui.listHero.array = heroes;
    this._ui.empty.visible = !heroes.length;
    this._ui.empty.text = neighbours.myClanData?.ClanName ? '同门还没有派出英雄' : '加入宗门，才有同门借你英雄';
  }

  // --- The server
  private _answered({ list, operate, ret, type }: pbClanDispatchOperate): void {
    // A refusal leaves the stored lists as they are. A successful hire has no branch of its own,
    // because the hired hero arrives through _told.
    if (ret) {
      SendMsgTools.msgByOper(SG_GodCastCmd.SUPPORT_OPER, ret);
      // A mate may have left with their heroes meanwhile.
      if (operate === eOperate.Hire) this._askOffers();
    } else if (operate === eOperate.ShowDispatchList) this._supportOperObj[type] = list;
    else if (operate === eOperate.Dispatch)
      SendMsgTools.message(`已派出，获得${this.getAwdByIndex(type, tabEnum.mySup)}`);
    // Offers appear on the hiring tab alone, so the lending tab needs no redraw here.
    if (this.isOpen && this._tab === tabEnum.supMe) this.renderPanel();
  }

  private _told(info: stPlayerHireInfo): void {
    GodCastSupport._sysMsg = info;
    for (const single of info.typeinfo) {
      // Types from Max upwards are not stored. Modes that the message leaves out keep their
      // earlier record.
      if (single.type >= eDispatchType.Max) continue;
      this._supportInfoObj[single.type] = single;
      for (const entry of single.simpleinfo) this.setCardInfoOnlyId(entry);
      // Sent after the record is stored and its ids converted, so that whoever reads it on this
      // call finds the new state.
      if (single.type === ABYSS) SysRef.sendCall('supportCardChange', { type: ABYSS });
    }
    this.renderPanel();
  }

  private _newDay(): void {
    if (this._openType === PILLAR) this._supportOperObj[PILLAR] = [];
    this.renderPanel();
    if (this.isOpen) this._askOffers();
    // -1 equals neither mode, so both reminders are checked.
    this.checkTip(-1);
  }

  // --- A reminder: the pillar's each day, that of the abyss each week
  checkTip(openType: number): void {
    const { srvSysMS, srvSysSec: now } = MyLogicData.data;
    const { date, month, year } = new ServerDate(srvSysMS).addDays(1);
    // Rebuilding the date from year, month and day drops the time of day: a check on Monday at
    // 15:00 gives the start of Tuesday, in seconds. The week of the abyss runs from the moment of
    // the check instead.
    const tomorrow = Math.floor(ServerDate.of(year, month, date).ms / 1000);
    if (openType !== ABYSS) this._remind(PILLAR, PILLAR_FUNCTION, 'godCastSupCheckTip', tomorrow);
    if (openType !== PILLAR) this._remind(ABYSS, ABYSS_FUNCTION, 'AbyssCheckTip', now + WEEK);
  }

  /** News comes often: the reminder stays until the player has looked. */
  private _remind(type: number, funId: number, name: string, until: number): void {
    const isDone = this._isCheckTipObj[type] || this._reminds.has(type);
    // A locked function returns without a mark, so a later check can still raise the reminder.
    if (isDone || !SysRef.funcopenManager.sysAvailable(funId)) return;
    const key = `${MyLogicData.roleOnlyId}${name}`;
    // The stored value is the second until which the reminder stays quiet. With 2000 stored it is
    // quiet at 1999 and lights at 2000; a missing entry counts as 0 and lights.
    if (Number(localStore.get(key) ?? 0) > MyLogicData.data.srvSysSec) this._isCheckTipObj[type] = true;
    else {
      this._reminds.set(type, () => localStore.set(key, `${until}`));
      this._light(type, true);
    }
  }

  private _looked(type: number): void {
    const remember = this._reminds.get(type);
    if (!remember) return;
    // The end of the quiet time is written only now, so a reminder that nobody looked at comes
    // back after a restart.
    remember();
    this._reminds.delete(type);
    this._isCheckTipObj[type] = true;
    this._light(type, false);
  }

  private _light(type: number, on: boolean): void {
    const dots =
      type === PILLAR
        ? // The button, and the door of the mode that leads there.
          [RDType.genType(PILLAR_FUNCTION, 0, 2), RDType.genType(PILLAR_FUNCTION, 0, 0), 1000 * PILLAR_FUNCTION]
        : [RDType.ABYSM_SUPPORT, 1000 * ABYSS_FUNCTION];
    for (const dot of dots) RDBinder.invite(this, dot, on);
  }
}
