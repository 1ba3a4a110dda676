/*
 * Keeps the client's picture of the player's runes in step with the server and answers what they
 * add to heroes. Runes in the bag live in _store, while worn ones are read from the amulets of
 * their hero's card, so lookups and updates have to consider both places. Server messages are
 * turned into changes that run through _changed, which then tells the bag and the open panels.
 */
import type { AttrEntry, Card, ShownHero } from '#game';
import { AttrType, CardTool, Holdings, ManagerBase, neighboursOf, SendMsgTools, SysRef } from '#game';
import type { Int64, pbAmuletInfo } from '#netData';
import type { Rune, SkillRoll } from './Rune';
import { attrsOf, readRune } from './Rune';
import { RuneAttrTpl } from './RuneAttrTpl';
import { isSame, RuneStore } from './RuneStore';
import { asRoll, rollAttrs, rollSkills } from './runeGrowth';

/** Of steps that the server has taken. */
const DONE = 5;

const bags = neighboursOf<{ readonly bagManager?: { refreshItems(): void } }>();

type Wearer = Pick<Partial<ShownHero>, 'amulets'>;

/** The runes in the bag and on heroes, and what they give. */
export class RuneManager extends ManagerBase {
  private readonly _store = new RuneStore();

  protected override initManager(): void {
    Holdings.bind((item) => this.getCountById(item));
    // An ID without a card falls back to an empty wearer and so yields no attributes.
    CardTool.bindBounsAttrByID((onlyId) => this.getAttrs(CardTool.getCard(onlyId)?.Data ?? {}));
    CardTool.bindBounsAttr((hero) => this.getAttrs(hero));
    CardTool.bindBonusCP((hero) => this.getSkills(hero));
    this.follow({
      '3.33': (bag) => this._changed(() => this._store.reset(bag)),
      '3.73': ({ changed, isadd }) =>
        this._changed(() =>
          isadd ? this._store.set(changed) : this._store.remove(changed.map(({ onlyid }) => onlyid)),
        ),
      '3.61': ({ amuletonlyid, thecode }) => {
        // The code goes to msgByOper either way, but the rune leaves the bag only when the code is
        // zero.
        SendMsgTools.msgByOper('3.61', thecode);
        if (!thecode) this._changed(() => this._store.remove([amuletonlyid]));
      },
      '3.78': ({ thecode }) => SendMsgTools.msgByOper('3.78', thecode),
      '3.88': ({ refreshtime, refreshtype, target, thecode }) => {
        SendMsgTools.msgByOper('3.88', thecode);
        if (thecode || !target) return;
        // The count is set before refreshRune, because that sends runesChanged and listeners
        // should already find the new count.
        if (refreshtype) this.setValByQua(refreshtype, refreshtime);
        this.refreshRune(target);
      },
      '3.145': ({ nRetVal, newInfo }) => this._grown('3.145', nRetVal, newInfo),
      '3.147': ({ nRetVal, newInfo }) => this._grown('3.147', nRetVal, newInfo),
      '3.149': ({ nRetVal, newInfo }) => this._grown('3.149', nRetVal, newInfo),
      '3.151': ({ nRetVal, newInfo }) => this._grown('3.151', nRetVal, newInfo),
    });
  }

  // --- What there is
  /** The best first. */
  get allRune(): readonly Rune[] {
    return this._store.all;
  }
  /** Without what only feeds others. */
  get runeBag(): readonly Rune[] {
    return this._store.all.filter(({ tpl }) => !tpl.isExp);
  }
  get score(): number {
    return this._store.score;
  }
  getCountById(itemId: number): number {
    // Runes don't stack, so the count is the number of entries with this base ID.
    return this._store.all.filter(({ dwBaseId }) => dwBaseId === itemId).length;
  }
  exitBag(onlyid: Int64): boolean {
    return this._store.get(onlyid) !== null;
  }

  /** In the bag, or on one of the player's heroes. */
  find(onlyid: Int64): Rune | null {
    const wearer = this.wearerOf(onlyid);
    return this._store.get(onlyid) ?? (wearer && runesOf(wearer.Data).find((rune) => isSame(rune, onlyid))) ?? null;
  }
  wearerOf(onlyid: Int64): Card | null {
    // Runes made by genRunes carry the ID 0, which names no single rune, so zero finds no wearer.
    if (!Number(onlyid)) return null;
    return CardTool.getCards().find(({ Data }) => Data.amulets?.some((rune) => isSame(rune, onlyid))) ?? null;
  }

  getValByQua(tier: number): number {
    return this._store.getValByQua(tier);
  }
  setValByQua(tier: number, count: number): void {
    this._store.setValByQua(tier, count);
  }

  /** One of anybody's, with all that the tables know of it. */
  read(record: pbAmuletInfo): Rune | null {
    return readRune(record);
  }

  // --- What they give
  getAttrs(hero: Wearer): AttrEntry[] {
    return AttrType.combineAttrs([], runesOf(hero).flatMap(attrsOf));
  }
  getSkills(hero: Wearer): readonly SkillRoll[] {
    return runesOf(hero).flatMap(({ skills }) => skills);
  }

  /** Worn by somebody who is only made up. */
  genRunes(ids: readonly number[]): pbAmuletInfo[] {
    // The position is the index in the given list, and it isn't closed up when an ID is dropped:
    // if the second of three is unknown, the third still gets pos 2.
    return ids.flatMap((baseid, pos) => {
      const kind = RuneAttrTpl.queryByID(baseid);
      if (!kind || kind.isExp) return [];
      return [{ onlyid: 0, baseid, exp: 0, lev: 0, pos, dattrs: [asRoll(rollAttrs(kind), rollSkills(kind))] }];
    });
  }

  /** Puts what the server has made of a rune where that lies. */
  refreshRune(record: pbAmuletInfo): void {
    const { onlyid } = record;
    this._changed(() => {
      // The bag is tried first, then the wearer. A rune found in neither place changes nothing,
      // though the notices still go out.
      if (this.exitBag(onlyid)) this._store.set([record]);
      else this.wearerOf(onlyid)?.refreshRune(record);
    });
  }

  private _grown(cmd: '3.145' | '3.147' | '3.149' | '3.151', code: number, record?: pbAmuletInfo | null): void {
    SendMsgTools.msgByOper(cmd, code);
    // Here success is the code DONE, not zero as in 3.61 and 3.88; with another code or without a
    // record the rune stays as it was.
    if (code === DONE && record) this.refreshRune(record);
  }

  private _changed(change: () => void): void {
    // The change has to come first, since those who are told read the store and the cards again at
    // once.
    change();
    bags.bagManager?.refreshItems();
    SysRef.sendCall('runesChanged', null);
    SysRef.sendCall('heroChanged', null);
  }
}

/** Of an own hero or a shown one. */
export const runesOf = ({ amulets = [] }: Wearer): Rune[] => amulets.flatMap((record) => readRune(record) ?? []);
