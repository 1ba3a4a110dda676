/*
 * Keeps the player's grimoires as the server last sent them and runs the hero page on which they
 * are put on, swapped and improved. Operations only send a request; the bag changes when a bag
 * message arrives, which replaces the whole map and then notifies listeners. Seats, choices and
 * dots are worked out from that map, while a hero's attributes and skills come from the list on
 * the card itself.
 */
import type { AttrEntry, Card, Reply, Seat, Step, Wearable } from '#game';
import { AttrTip, CardTool, Holdings, OpenGridTpl, SendMsgTools, StrTools, SysRef, WornPage } from '#game';
import type { pbGrimoireInfo } from '#netData';
import { modianUI } from '#views';
import type { Grimoire } from './Grimoire';
import { attrsOf, ownSkills, powerOf, readGrimoire, skillsOf } from './Grimoire';
import { GrimoiresCmd } from './GrimoiresCmd';
import { GrimoiresTips } from './GrimoiresTips';
import { GrimoiresUpLevelPanel } from './GrimoiresUpLevelPanel';

const { grimoire: GRIDS } = OpenGridTpl.TYPE;
/**
 * Higher quality first, then higher level, then the smaller onlyid, which keeps the order the same
 * between refreshes.
 */
const bestBook = (a: Grimoire, b: Grimoire): number =>
  b.baseInfo.quality - a.baseInfo.quality || b.lev - a.lev || Number(a.onlyid) - Number(b.onlyid);

interface BookChoice extends Wearable {
  readonly item: Grimoire;
}

/** Grimoires of heroes: one leads, four support it. */
export class GrimoiresManager extends WornPage<BookChoice, modianUI> {
  /**
   * Keyed by onlyid as text, so lookups must turn the id into a string too, as find does.
   */
  private _books: ReadonlyMap<string, Grimoire> = new Map();

  constructor() {
    super(modianUI, { tag: 'node26', label: '魔典', place: 16, ground: 'ui/yingxiong/heroBooks.webp' });
  }

  protected override initManager(): void {
    // Counts copies of one grimoire whatever their level, including those that heroes wear.
    Holdings.bind((item) => this.bag.filter(({ dwBaseId }) => dwBaseId === item).length);
    CardTool.bindBounsAttrByID(this.getAttrsByID, this);
    CardTool.bindBounsAttr(({ grimoires = [] }) => attrsOf(grimoires));
    // Skills are handed over as id and level, from which the hero's power can count them; a hero
    // without a grimoires list gives none.
    CardTool.bindBonusCP(({ grimoires = [] }) =>
      skillsOf(grimoires).map(({ id: dwBaseId, level: dwLevel }) => ({ dwBaseId, dwLevel })),
    );
    this.follow({
      [GrimoiresCmd.MSG_GRIMOIRES_BAG]: this._told,
      // A zero ret stays silent here; other codes become a message for this operation.
      [GrimoiresCmd.RET_GRIMOIRES_OPERATE]: ({ ret }) =>
        ret && SendMsgTools.msgByOper(GrimoiresCmd.RET_GRIMOIRES_OPERATE, ret),
    });
  }

  // --- What there is
  get bag(): readonly Grimoire[] {
    return [...this._books.values()];
  }
  get gridTpls(): readonly OpenGridTpl[] {
    return OpenGridTpl.queryAllGrid(GRIDS);
  }
  find(onlyid: pbGrimoireInfo['onlyid']): Grimoire | null {
    return this._books.get(`${onlyid}`) ?? null;
  }
  getAttrsByID(onlyId: number): AttrEntry[] {
    return attrsOf(CardTool.getCard(onlyId)?.grimoires ?? []);
  }

  // --- The page
  protected override closedBy(card: Card): string {
    const closed = this.gridTpls.map((place) => OpenGridTpl.opensAt(card, place));
    // An empty text means that a place is open. One open place opens the page; when all are
    // closed, the first place's reason stands for the page.
    return closed.includes('') ? '' : closed[0];
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnAttr.on('click', this, () => AttrTip.getMe().open({ attr: this.getAttrsByID(this.card?.OnlyID ?? 0) }));
  }

  protected seatsOf(card: Card): readonly Seat<BookChoice>[] {
    const worn = this.bag.filter(({ cardonlyid }) => cardonlyid === card.OnlyID);
    return this.gridTpls.map((place, seat) => {
      // A book's cardpos is the index of its place in gridTpls, so the order of that list must
      // match the server's positions.
      const book = worn.find(({ cardpos }) => cardpos === seat);
      const closed = OpenGridTpl.opensAt(card, place);
      return {
        worn: book ? this._choiceOf(book) : null,
        closed,
        dot: !!book && GrimoiresUpLevelPanel.checkTip(book),
      };
    });
  }
  /** Without those that the hero reads in another place. */
  protected choicesFor(card: Card, seat: number): readonly BookChoice[] {
    const worn = this.seatsOf(card).map((each) => each.worn);
    // Each candidate is tried in a copy of the outfit where it takes this seat. The book now in
    // the seat therefore does not count against it, but the same title in another seat rules it
    // out.
    return this.poolFor(card, seat).filter((book) => this.areAllowed(worn.with(seat, book)));
  }
  /** Free ones for this kind of place. */
  protected override poolFor(_card: Card, seat: number): readonly BookChoice[] {
    const type = this.gridTpls[seat].pos;
    const seen = new Set<string>();
    // Sorting comes before removing duplicates, so the first of equal copies stays. With two free
    // copies of one grimoire at level 3 and onlyids 12 and 15, only 12 is offered; a level 4 copy
    // is listed apart.
    return this.bag
      .filter(({ cardonlyid, grimoiresTpl }) => !cardonlyid && grimoiresTpl.type === type)
      .sort(bestBook)
      .filter(({ itemid, lev }) => !seen.has(`${itemid}_${lev}`) && seen.add(`${itemid}_${lev}`))
      .map(this._choiceOf);
  }
  /** Of each grimoire a hero reads one copy. */
  protected override areAllowed(outfit: readonly (BookChoice | null)[]): boolean {
    // Empty seats drop out first, otherwise two of them would count as the same book.
    const ids = outfit.flatMap((book) => book?.item.itemid ?? []);
    return new Set(ids).size === ids.length;
  }
  protected override kindOf(seat: number): unknown {
    return this.gridTpls[seat].pos;
  }
  protected override idOf({ item }: BookChoice): unknown {
    return `${item.onlyid}`;
  }
  protected put({ OnlyID }: Card, cardpos: number, choice: BookChoice | null): void {
    const worn = this.bag.find((book) => book.cardonlyid === OnlyID && book.cardpos === cardpos);
    // Without a choice the book in the seat is taken off: its own onlyid goes out with cardonlyid
    // 0. An empty seat and no choice send nothing.
    const onlyid = (choice?.item ?? worn)?.onlyid;
    if (onlyid)
      this.operate(GrimoiresCmd.GRIMOIRES_OPERATE_EQUIP, onlyid, { cardonlyid: choice ? OnlyID : 0, cardpos });
  }
  protected override sourceOf(seat: number): number {
    return this.gridTpls[seat]?.getwayItemID ?? 0;
  }
  protected override stepOf(_card: Card, _seat: number, { item }: BookChoice): Step | null {
    // A zero costCnt means there is no further level to offer, so the page gets no step.
    if (!item.grimoiresTpl.costCnt) return null;
    const dot = GrimoiresUpLevelPanel.checkTip(item);
    return { label: '升级', dot, go: () => GrimoiresUpLevelPanel.getMe().open(item) };
  }

  operate(
    operate: number,
    onlyid: pbGrimoireInfo['onlyid'],
    more: { cardonlyid?: number; cardpos?: number; costonlyids?: pbGrimoireInfo['onlyid'][] } = {},
  ): void {
    this.sendRpcNotice(GrimoiresCmd.REQ_GRIMOIRES_OPERATE, { operate, onlyid, ...more });
  }

  private readonly _choiceOf = (book: Grimoire): BookChoice => {
    const { grimoiresTpl: tpl } = book;
    // Below level 2 ownSkills is empty, so the note falls back to offDesc.
    const note = StrTools.plain(ownSkills(tpl).length ? tpl.skillDesc : tpl.offDesc);
    return {
      item: book,
      attrs: tpl.attr,
      power: powerOf(tpl),
      note,
      explain: (swap) => GrimoiresTips.getMe().telling(swap).open(book),
    };
  };

  private _told({ infos }: Reply<'3.166'>): void {
    // The message carries the whole bag: books missing from it are gone, and those without a table
    // row for their id and level are left out.
    this._books = new Map(
      infos.flatMap((info) => {
        const book = readGrimoire(info);
        return book ? [[`${info.onlyid}`, book]] : [];
      }),
    );
    // Notices follow the new map, since listeners that read the bag at once would otherwise see
    // the old books.
    SysRef.sendCall(GrimoiresCmd.GRIMOIRES_BAG_REFRESH, null);
    this.refreshLater();
    SysRef.sendCall('heroChanged', null);
  }
}
