/*
 * Keeps the client's picture of the altar: who stands where, what this gives each camp, which
 * places are open and whether red dots show. A message from the server replaces _info whole in
 * _told, which then works out _attrs, redraws the page and checks the dots. Requests to place or
 * remove a hero only send; _info stays as it is until the next message. Stars, locks and
 * candidates are worked out from _info and the player's cards whenever asked.
 */
import { timer } from '#engine';
import type { AnyCard, AttrPair, Card } from '#game';
import {
  AttrPanel,
  AttrType,
  afterTables,
  CardCamp,
  CardTool,
  GamePlayTpl,
  IntroPanel,
  ManagerBase,
  MessageBox,
  RDBinder,
  RDType,
  StrTools,
  SysRef,
  UITools,
} from '#game';
import type { pbFengshentaiCell } from '#netData';
import { fengshenUI } from '#views';
import { ConferGodAttributeTpl } from './ConferGodAttributeTpl';
import { ConferGodCmd } from './ConferGodCmd';
import { ConferGodTips } from './ConferGodTips';
import { ConferGodTpl } from './ConferGodTpl';
import type { Condition } from './conferRules';
import { ALTAR, bestCopy, CORE, ConferOper, firstUnmet, MOST_STARS, OPENS, SLOTS, UnlockType } from './conferRules';
import { neighbours } from './neighbours';

const RULES = 1166; // 1. 英雄登上封神台，同阵营的英雄都会变强；站在阵眼的英雄给得更多。同名英雄上去…
const CLOSES_CORE = 1457;
const LEAVES = 1795; // &0&正在封神台上，是否先请下来？
/** Red dot of the city's way there. */
const CITY_DOT = 408;
/** Red dot of the homeland. */
const HOME_DOT = 449;
/** The function that a building's own dot is named after. */
const HOMELAND = 215;

type Entry = Readonly<pbFengshentaiCell>;

/** The altar of the homeland: heroes stand there for their camp, and strengthen all heroes of it. */
export class ConferGodManager extends ManagerBase<fengshenUI> {
  static readonly eUnlockType = UnlockType;
  readonly buildJiTan = ALTAR;
  /** By camp, then by place. */
  private _info: Readonly<Record<number, Readonly<Record<number, Entry>>>> = {};
  /** The player doesn't want to be asked again today. */
  private _isSure = false;
  /** What heroes of each camp have of it: each asks for it again and again. */
  private _attrs: readonly (readonly AttrPair[])[] = [];
  /**
   * The tab that afterOpen selects; openIndex must set it before it opens the page.
   */
  private _wanted = 0;

  constructor() {
    super(fengshenUI);
    if (neighbours.homelandUpgrade) this.setMasterManager(neighbours.homelandUpgrade);
  }

  protected override initManager(): void {
    // A card that isn't found looks up camp -1, which has no entry, and so gets nothing.
    CardTool.bindBounsAttrByID((onlyId) => this._attrs[CardTool.getCard(onlyId)?.Camp ?? -1] ?? [], this);
    // Put off with callLater, so the check doesn't run in the middle of the notice that asked for
    // it.
    const check = (): void => timer.callLater(this, this.checkTip);
    this.follow({
      [ConferGodCmd.MSG_INFO]: ({ datas }: { readonly datas: readonly Entry[] }) => this._told(datas),
      bagRefresh: check,
      updateCardState: check,
      '2.47': check,
      cardrefresh: check,
      funcConditionInited: check,
      '28.29': () => (this._isSure = false),
    });
    this.followOpen({ bagRefresh: this._render, '2.207': this._render });
  }

  // --- Who stands there
  isUnSet(card: AnyCard | null, tip = false): boolean {
    // False doesn't prove that a hero stands on the altar: no card at all gives it too.
    if (!card) return false;
    const entry = this._entries.find(({ onlyid }) => onlyid === card.OnlyID);
    if (!entry) return true;
    // The answer stays false even if the player agrees, since the hero leaves only once the server
    // has told so.
    if (tip)
      MessageBox.showMsg(StrTools.getLocalText(LEAVES, [card.Name]), () =>
        this.reqOff(entry.index, entry.camp, entry.onlyid, CardTool.getCard(entry.onlyid)),
      );
    return false;
  }
  isUnSetOnlyID(camp: number, card: AnyCard): boolean {
    // Places count from 1, so a negative index can only mean that the hero wasn't found in this
    // camp.
    return this.getCardIndexByOnlyIdACamp(card.OnlyID, camp) < 0;
  }
  /** No copy of the hero stands for the camp. */
  isUnSetSign(camp: number, { Sign }: Card): boolean {
    return !this.heroesOf(camp).some((card) => card.Sign === Sign);
  }
  getCardIndexByOnlyIdACamp(onlyId: number, camp: number): number {
    return Object.values(this._info[camp] ?? {}).find(({ onlyid }) => onlyid === onlyId)?.index ?? -1;
  }
  at(camp: number, index: number): Entry | undefined {
    return this._info[camp]?.[index];
  }
  heroesOf(camp: number): Card[] {
    // Entries whose card isn't found drop out here, and so add no stars either.
    return Object.values(this._info[camp] ?? {}).flatMap(({ onlyid }) => CardTool.getCard(onlyid) ?? []);
  }
  getAllStar(camp: number): number {
    // Everybody who stands there counts, inactive heroes and further copies too, unlike in
    // getAttrByCamp.
    return this.heroesOf(camp).reduce((sum, { Star }) => sum + Star, 0);
  }
  /** Of copies of a hero only one counts. */
  getSameSign(sign: number): number {
    // Copies are looked for in all camps, not just one. An inactive copy goes in with 0 stars,
    // whatever its card has.
    const copies = this._entries.flatMap(({ isactive, onlyid: id }) => {
      const card = CardTool.getCard(id);
      return card?.Sign === sign ? [{ id, star: isactive ? card.Star : 0 }] : [];
    });
    return bestCopy(copies)?.id ?? 0;
  }

  // --- What they give
  getAttrByCamp(camp: number): AttrPair[] {
    const given = Object.values(this._info[camp] ?? {}).flatMap(({ index, isactive, onlyid }) => {
      const card = CardTool.getCard(onlyid);
      // A hero gives attributes only if the card is known, the server calls the entry active, and
      // this is the copy that counts.
      if (!card || !isactive || this.getSameSign(card.Sign) !== onlyid) return [];
      const { conferAttr, coreSlot } = card.Tpl;
      const isCore = ConferGodTpl.queryByCampNIndex(camp, index)?.isCoreSlot;
      return [...AttrType.splitAsPair(conferAttr), ...(isCore ? AttrType.splitAsPair(coreSlot) : [])];
    });
    return AttrType.combineAttrs([], given);
  }
  /** With that of their stars. */
  attrsFor(camp: number): AttrPair[] {
    const total = this.getAllStar(camp);
    // Takes the last tier within the total, which needs rows in rising order of stars. With tiers
    // at 10 and 20, a total of 15 gives the first; a total of 9 gives none.
    const tier = ConferGodAttributeTpl.ofCamp(camp).findLast(({ star }) => star <= total);
    return AttrType.combineAttrs(this.getAttrByCamp(camp), tier?.attributes ?? []);
  }

  // --- Places
  /** What a place still waits for. */
  isSlotLocked(camp: number, slot: number): Condition | null {
    // The most stars among the player's own heroes of this camp, on the altar or not. Heroes above
    // _mostStars are passed over, and 0 means there is nobody.
    const best = CardTool.getCards().reduce(
      (star, card) => (card.Camp === camp && card.Star <= this._mostStars ? Math.max(star, card.Star) : star),
      0,
    );
    return firstUnmet(ConferGodTpl.queryByCampNIndex(camp, slot)?.unlockCond ?? [], {
      share: neighbours.levelShareMaster?.crystalLev ?? 0,
      total: this.getAllStar(camp),
      star: best,
      altar: neighbours.homelandUpgrade?.getBuildingInfoByType(ALTAR)?.level,
    });
  }
  /** Heroes who can take a place, whoever has it now among them. */
  candidatesFor(tpl: ConferGodTpl): Card[] {
    const { camp, coreHeros, id, minStar } = tpl;
    const here = this.at(camp, id)?.onlyid;
    return CardTool.getCards().filter((card) => {
      // Where heroes are named, the sign alone decides and the camp isn't asked; elsewhere any
      // hero of the camp fits.
      const fits = coreHeros.length ? coreHeros.includes(card.Sign) : card.Camp === camp;
      // A duty that keeps a hero from the altar rules it out, except for the one who holds this
      // very place.
      return (
        fits &&
        card.Star >= minStar &&
        card.Star <= this._mostStars &&
        (card.OnlyID === here || !card.dutyFor('standInAltar'))
      );
    });
  }
  /** An empty place can be filled now. */
  getRedCampAndIdByCard(tpl: ConferGodTpl): boolean {
    const { camp, coreHeros, id, locked, unlockCond } = tpl;
    // A condition that the place doesn't have counts as 0, which any level or total reaches.
    const needed = (type: number): number => unlockCond.findLast((each) => each.type === type)?.value ?? 0;
    const share = neighbours.levelShareMaster?.crystalLev ?? 0;
    if (locked || this.at(camp, id) || share < needed(UnlockType.ShareLv)) return false;
    // For an ordinary place one candidate is enough. A place with named heroes also needs the
    // camp's total of stars, and a candidate of whom no copy stands for the camp yet.
    if (!coreHeros.length) return this.candidatesFor(tpl).length > 0;
    const isFull = this.getAllStar(camp) >= needed(UnlockType.TotalStar);
    return isFull && this.candidatesFor(tpl).some((card) => this.isUnSetSign(camp, card));
  }

  // --- Coming and going
  reqOn(index: number, camp: number, onlyid: number): void {
    this.sendRpcNotice(ConferGodCmd.REQ_OPER, { mType: ConferOper.PLACE, index, camp, onlyid });
  }
  reqOff(index: number, camp: number, onlyid: number, card: Card | null): void {
    const leave = (): void =>
      this.sendRpcNotice(ConferGodCmd.REQ_OPER, { mType: ConferOper.TAKE_OFF, index, camp, onlyid });
    // Asks first only if the core would close. Without a card this can't be judged, so the request
    // goes out at once.
    if (this._isSure || !card || !this.isCloseEnerCen(card)) leave();
    else
      MessageBox.showMsgByStringId(CLOSES_CORE, {
        showCheckBox: true,
        sureCallBack: ({ noTipAgain }) => {
          // Kept only when the player confirms; from then on heroes leave without a question until
          // 28.29 clears it.
          this._isSure = noTipAgain;
          leave();
        },
      });
  }
  /** Without this hero the camp lacks stars for its core. */
  isCloseEnerCen({ Camp: camp, OnlyID, Star }: Card): boolean {
    const core = ConferGodTpl.queryByCampNIndex(camp, CORE);
    // Nothing can close if the camp has no core, if the hero is the one in the core, or if the
    // core is locked already.
    if (!core || this.getCardIndexByOnlyIdACamp(OnlyID, camp) === CORE || this.isSlotLocked(camp, CORE)) return false;
    const total = this.getAllStar(camp);
    // True only when the total crosses the needed value. If 30 are needed and 32 stand there, a
    // hero of 3 stars leaves 29 and closes the core, while one of 2 leaves 30 and doesn't.
    return core.unlockCond.some(
      ({ type, value }) => type === UnlockType.TotalStar && total >= value && total - Star < value,
    );
  }

  // --- The page
  /** Shows it in the panel of its building. */
  openIndex(index: number): void {
    this._wanted = index;
    this.openMe();
  }

  /** The building's panel must know first which one it shows. */
  override openFirstPage(): boolean {
    neighbours.homelandUpgrade?.showView(ALTAR);
    return this.isOpen;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    _ui.tabBelong.on('select', this, this._render);
    _ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnSkillPrev.on('click', this, () => ConferGodTips.getMe().open(this._camp));
    _ui.btnAttr.on('click', this, () => AttrPanel.getMe().open({ attr: this.attrsFor(this._camp) }));
    // Nobody is of the last camp yet.
    for (const [i, camp] of CardCamp.campArr.entries())
      _ui.tabBelong.items[i].visible = ConferGodTpl.queryByCampNIndex(camp, CORE) !== null;
  }

  protected override afterOpen(): void {
    // The page is drawn right after this as well, so it doesn't depend on the tab really changing.
    this._ui.tabBelong.selectedIndex = this._wanted;
    this._render();
  }

  private get _camp(): number {
    // While no tab is selected the index is negative, and the first camp is taken.
    return CardCamp.campArr[Math.max(0, this._ui.tabBelong.selectedIndex)];
  }
  private get _entries(): readonly Entry[] {
    return Object.values(this._info).flatMap((camp) => Object.values(camp));
  }
  private get _mostStars(): number {
    return GamePlayTpl.queryValueByID(MOST_STARS);
  }

  private _render(): void {
    // _told calls this whenever news comes, also while the page is closed.
    if (!this.isOpen) return;
    const { _camp: camp, _ui } = this;
    UITools.showViewSwitcherByName(_ui.campBox, `camp${camp}`);
    const { box0, box1, box2, box3, box4, box5 } = _ui;
    for (const [i, box] of [box0, box1, box2, box3, box4, box5].entries()) {
      const entry = this.at(camp, i + 1);
      // Places count from 1 but boxes from 0. An empty place gets neither card nor isactive, since
      // spreading undefined adds nothing.
      box.dataSource = {
        index: i + 1,
        tpl: ConferGodTpl.queryByCampNIndex(camp, i + 1),
        camp,
        ...(entry && { card: CardTool.getCard(entry.onlyid), isactive: entry.isactive }),
      };
    }
    const attrs = AttrType.filterAttrName(this.attrsFor(camp));
    _ui.listAttrs.array = attrs;
    _ui.labFull.visible = !attrs.length;
    _ui.btnAttr.visible = false;
    _ui.labStars.text = `总星数 ${this.getAllStar(camp)}`;
    this.checkTip();
  }

  private readonly _strengthen = afterTables((): void => {
    // The position in the array is the camp, which is how the callback bound in initManager finds
    // it.
    this._attrs = Array.from({ length: SLOTS }, (_, camp) => this.attrsFor(camp));
    // Comes after _attrs is replaced, so that whoever counts again reads the new values.
    CardTool.allAttrsChanged();
  });

  private _told(datas: readonly Entry[]): void {
    // Built from nothing, as datas is the whole altar: whoever isn't in it stands there no longer.
    const info: Record<number, Record<number, Entry>> = {};
    for (const entry of datas) {
      info[entry.camp] ??= {};
      info[entry.camp][entry.index] = entry;
    }
    // Must come before the calls below, which all read _info.
    this._info = info;
    this._strengthen();
    this._render();
    this.checkTip();
    for (const name of ['bagRefresh', 'updateCardState'] as const) this.sendNotice(name, null);
    SysRef.cardBagManager.checkTipCard();
  }

  // --- Whether somebody can come
  checkTip(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(OPENS);
    // While the function isn't open every camp gets false, so dots that were lit go out.
    const tips = CardCamp.campArr.map((camp) => isOpen && this._checkTipCamp(camp));
    if (this.isOpen)
      for (const [i, tip] of tips.entries()) {
        const dot = this._ui.tabBelong.items[i]?.nodes.tip;
        if (dot) dot.visible = tip;
      }
    // These dots all show the same: whether at least one camp has a place to fill.
    for (const dot of [RDType.CONFER, CITY_DOT, HOME_DOT, RDType.genType(HOMELAND, 0, ALTAR + 1)])
      RDBinder.invite(this, dot, tips.includes(true));
  }
  private _checkTipCamp(camp: number): boolean {
    // The lock is tested first, with all conditions of the place; getRedCampAndIdByCard then looks
    // for a hero who can come.
    return Array.from({ length: SLOTS }, (_, i) => ConferGodTpl.queryByCampNIndex(camp, i + 1)).some(
      (tpl) => tpl && !this.isSlotLocked(camp, tpl.id) && this.getRedCampAndIdByCard(tpl),
    );
  }
}
