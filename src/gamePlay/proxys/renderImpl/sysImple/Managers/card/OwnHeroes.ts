import { timer } from '#engine';
import { afterTables, Card, CardTool, CardTpl, MyLogicData, NetUtils, SysRef, WealthType } from '#game';
import type { stHeroBag, stSingleCardInfo, stSyncCrystalShareLv } from '#netData';
import { single } from '#src/kelto/framework/single';
import { Heroes } from './cardBase/Heroes';
import { neighbours } from './neighbours';

const UNCHANGED = -1;
/** Ms of a frame that reckoning ahead may take. */
const SLICE = 8;

/** Keeps the player's heroes as the server tells them. */
export class OwnHeroes {
  /** The highest star that the player ever had. */
  maxStar = 0;
  readonly heroes = single(Heroes);
  /** Own ids of heroes that the player has locked; they may come before the heroes. */
  private readonly _locked = new Set<number>();

  /** All of them. Those that the player has chosen somewhere stay the same ones, and who stood beside whom in the list stays so. */
  replace({ cards, heroExp }: stHeroBag): void {
    const beside = this.heroes.all.map(({ Next, OnlyID, Prev }) => [OnlyID, Prev?.OnlyID, Next?.OnlyID] as const);
    const known = this.heroes.byId;
    this.heroes.clear();
    for (const info of cards) this._add(info, known[info.cardonlyid]);
    for (const [id, prev = 0, next = 0] of beside) {
      const card = CardTool.getCard(id);
      if (card) Object.assign(card, { Prev: CardTool.getCard(prev), Next: CardTool.getCard(next) });
    }
    MyLogicData.data.wealth.sv(WealthType.HERO_EXP, heroExp);
    this.warmUp();
    SysRef.sendCall('bagRefresh', null);
  }

  /** One that is new or has changed. */
  update(info: stSingleCardInfo): void {
    const known = CardTool.getCard(info.cardonlyid);
    if (known && !rowOf(info)) {
      this.remove([info.cardonlyid]);
      return;
    }
    const form = known?.CardID;
    if (known) this.heroes.change(known, () => known.refreshCardData(info));
    const card = known ?? this._add(info);
    if (!card) return;
    if (!known) SysRef.sendCall('bagRefresh', { type: 'add', card });
    else if (card.CardID !== form) neighbours.cardLibraManager?.onBagRefresh?.();
    const isHigher = card.Star > this.maxStar;
    if (isHigher) this.maxStar = card.Star;
    SysRef.sendCall('petRefresh', null);
    if (isHigher) SysRef.sendCall('funcConditionChange', null);
  }

  remove(ids: readonly number[]): void {
    for (const id of ids) {
      const card = CardTool.getCard(id);
      if (card) this.heroes.remove(card);
      this._locked.delete(id);
    }
    SysRef.sendCall('bagRefresh', null);
  }

  /** Levels and ranks that the level crystal gives to all who are below them. */
  share({ qualv, sharelv }: stSyncCrystalShareLv): void {
    for (const card of this.heroes.all) {
      const { Data, Insqua, Level, Tpl } = card;
      if (sharelv !== UNCHANGED && Level < sharelv) Data.lev = Math.max(Level, Math.min(sharelv, Tpl.maxCrystalLvl));
      if (qualv !== UNCHANGED && Insqua < qualv) Data.insqua = qualv;
      card.initSkill();
      card.initAttr();
    }
    SysRef.sendCall('cardcrystallvl', null);
  }

  /** These are locked, and no others. */
  lockAll(ids: readonly number[]): void {
    this._locked.clear();
    for (const id of ids) this._locked.add(id);
    for (const card of this.heroes.all) card.locked = this._locked.has(card.OnlyID);
  }

  setLocked(onlyid: number, locked: boolean): void {
    if (locked) this._locked.add(onlyid);
    else this._locked.delete(onlyid);
    const card = CardTool.getCard(onlyid);
    if (card) card.locked = locked;
    SysRef.sendCall('cardrefresh', { onlyid });
  }

  /** Reckons what panels ask for first: a few heroes in each frame, as players have hundreds. */
  readonly warmUp = afterTables(() => timer.frameLoop(1, this, this._warm));

  private _warm(): void {
    const end = performance.now() + SLICE;
    for (const { Attrs } of this.heroes.all) {
      void Attrs;
      if (performance.now() > end) return;
    }
    timer.clear(this, this._warm);
  }

  private _add(info: stSingleCardInfo, known?: Card): Card | null {
    const row = rowOf(info);
    if (!row) return null;
    const card = known ?? new Card(info, row);
    if (known) {
      known.refreshCardData(info);
      known.initAttr();
      known.ext = null;
    }
    card.locked = this._locked.has(card.OnlyID);
    this.heroes.add(card);
    return card;
  }
}

/** Null for a hero that only newer tables have: it stays away until the page is new, too. */
function rowOf({ cardid }: stSingleCardInfo): CardTpl | null {
  const row = CardTpl.queryByID(cardid);
  if (!row) NetUtils.submitErrorInfo(`CardBagManager.updateBag上报，表里没有这个英雄：\ncardid:${cardid}`);
  return row;
}
