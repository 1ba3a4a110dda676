import { CardTool, MessageBox, StrTools, SysRef } from '#game';
import type { pbSyncSisCard } from '#netData';

const SERVES = 1129; // &0&是&1&的副将，是否先下阵？
const IS_SERVED = 1130; // &0&带有副将，是否先将副将全部下阵？

/** Who serves whom: the server says so. */
export class Deputies {
  private _mains: ReadonlyMap<number, number> = new Map();

  /** The hero that a deputy serves; 0 is none. */
  mainOf(deputy: number): number {
    return this._mains.get(deputy) ?? 0;
  }

  set({ infos }: pbSyncSisCard): void {
    const sisters = new Map(infos.map(({ cardonlyid, sisters }) => [cardonlyid, sisters]));
    this._mains = new Map(
      infos.flatMap(({ cardonlyid, sisters }) =>
        sisters.map(({ itemcount }) => [Number(itemcount), cardonlyid] as const),
      ),
    );
    for (const card of CardTool.getCards()) {
      const now = (sisters.get(card.OnlyID) ?? []).map(({ itemcount, itemid }) => ({
        Index: itemid,
        BagId: Number(itemcount),
      }));
      if (JSON.stringify(now) === JSON.stringify(card.sisCards)) continue;
      card.sisCards = now;
      CardTool.sendAttrChange(this, card.OnlyID);
    }
    SysRef.sendCall('updateCardState', null);
  }

  /** What strengthens a deputy strengthens the hero that it serves. */
  grown(deputy: number): void {
    const main = this.mainOf(deputy);
    if (main) CardTool.sendAttrChange(this, main);
  }

  /** Whether the hero serves another; with `tip` the player can end that. */
  serves(onlyId: number, tip: boolean): boolean {
    const main = this.mainOf(onlyId);
    if (!main) return false;
    const served = CardTool.getCard(main);
    const place = served?.sisCards.find(({ BagId }) => BagId === onlyId);
    if (tip && place)
      MessageBox.showMsg(
        StrTools.getLocalText(SERVES, [CardTool.getCard(onlyId)?.Name ?? '', served?.Name ?? '']),
        () => this.release(main, place.Index),
      );
    return true;
  }

  /** Whether others serve the hero; with `tip` the player can end that. */
  isServed(onlyId: number, tip: boolean): boolean {
    const { Name = '', sisCards: places = [] } = CardTool.getCard(onlyId) ?? {};
    if (tip && places.length)
      MessageBox.showMsg(StrTools.getLocalText(IS_SERVED, [Name]), () => {
        for (const { Index } of places) this.release(onlyId, Index);
      });
    return places.length > 0;
  }

  /** Places count from 0. */
  release(cardonlyid: number, gridindex: number): void {
    SysRef.sendRpcNotice('2.91', { cardonlyid, gridindex });
  }
}
