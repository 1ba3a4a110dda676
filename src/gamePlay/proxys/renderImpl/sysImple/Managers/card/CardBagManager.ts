import { Card, CardTool, CardTpl, ManagerBase, MyLogicData, NetUtils, SysRef, WealthType } from '#game';
import type { stHeroBag, stSingleCardInfo, stSyncCrystalShareLv } from '#netData';
import { single } from '../../../../../../kelto/framework/single';
import { Heroes } from './cardBase/Heroes';

const UNCHANGED = -1;

/** The player's heroes. */
export class CardBagManager extends ManagerBase {
  private readonly _heroes = single(Heroes);
  private _maxStar = 0;
  /** Own ids of those that the player has locked. */
  private _lockInfo: number[] = [];

  protected override initManager(): void {
    this.follow({
      '3.21': ({ cardonlyids }) => this.removeCards(cardonlyids),
      '3.45': this.updateBag,
      '3.46': ({ cardinfo }) => cardinfo && this.updateCard(cardinfo),
      '3.114': this.shareLevels,
      '3.123': ({ lockedids }) => this.setLocked(lockedids),
    });
  }

  get Cards(): readonly Card[] {
    return this._heroes.all;
  }
  get CardDic(): Readonly<Record<number, Card>> {
    return this._heroes.byId;
  }
  get CardMaxLecDic() {
    return this._heroes.best;
  }
  /** The highest star that the player ever had. */
  get maxStar(): number {
    return this._maxStar;
  }
  set maxStar(star: number) {
    this._maxStar = star;
  }

  getCardsOfCamp(camp: number): readonly Card[] {
    return this._heroes.ofCamp(camp);
  }

  private updateBag({ cards, heroExp }: stHeroBag): void {
    this._heroes.clear();
    for (const info of cards) this._add(info);
    for (const { Attrs } of this.Cards) void Attrs;
    MyLogicData.data.wealth.sv(WealthType.HERO_EXP, heroExp);
    SysRef.sendCall('bagRefresh', null);
  }

  private updateCard(info: stSingleCardInfo): void {
    const known = CardTool.getCard(info.cardonlyid);
    if (known) this._heroes.change(known, () => known.refreshCardData(info));
    const card = known ?? this._add(info);
    if (!card) return;
    if (!known) SysRef.sendCall('bagRefresh', { type: 'add', card });
    const before = this._maxStar;
    this._maxStar = Math.max(before, card.Star);
    SysRef.sendCall('petRefresh', null);
    if (this._maxStar !== before) SysRef.sendCall('funcConditionChange', null);
  }

  private _add(info: stSingleCardInfo): Card | null {
    const row = CardTpl.queryByID(info.cardid);
    if (!row) {
      NetUtils.submitErrorInfo(`CardBagManager.updateBag上报，表里没有这个英雄：\ncardid:${info.cardid}`);
      return null;
    }
    const card = new Card(info, row);
    card.locked = this._lockInfo.includes(card.OnlyID);
    this._heroes.add(card);
    return card;
  }

  private removeCards(ids: readonly number[]): void {
    for (const id of ids) {
      const card = CardTool.getCard(id);
      if (card) this._heroes.remove(card);
    }
    SysRef.sendCall('bagRefresh', null);
  }

  /** Levels that all heroes share. */
  private shareLevels({ qualv, sharelv }: stSyncCrystalShareLv): void {
    for (const card of this.Cards) {
      const { Data, Insqua, Level, Tpl } = card;
      if (sharelv !== UNCHANGED && Level < sharelv) Data.lev = Math.max(Level, Math.min(sharelv, Tpl.maxCrystalLvl));
      if (qualv !== UNCHANGED && Insqua < qualv) Data.insqua = qualv;
      card.initAttr();
    }
    SysRef.sendCall('cardcrystallvl', null);
  }

  private setLocked(ids: readonly number[]): void {
    this._lockInfo = [...ids];
    for (const card of this.Cards) card.locked = ids.includes(card.OnlyID);
  }
}
