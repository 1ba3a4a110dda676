/*
 * Holds the places of one ranking and has subclasses draw them. Opening draws what is held, then
 * asks with `16.1`; a valid `16.2` for the same `rankType` replaces the places and draws again.
 */
import type { View } from '#engine';
import type { stQueryRank_Ret, stRankPlayer } from '#netData';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

/** A ranking of an event, above its window. It asks for the places on opening. */
export abstract class EventRanking<V extends View> extends ManagerBase<V> {
  protected places: readonly stRankPlayer[] = [];

  constructor(
    uiClass: new () => V,
    protected readonly rankType: number,
  ) {
    super(uiClass);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
    this.followOpen({ '16.2': this._ranked });
  }

  protected abstract render(): void;

  /**
   * Ids are compared as text, so a difference in their types can't hide a match; null if the
   * player isn't among the places.
   */
  protected get own(): stRankPlayer | null {
    return this.places.find(({ guid }) => `${guid}` === `${MyLogicData.roleOnlyId}`) ?? null;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  /**
   * Drawing comes before the answer, so `render` has to cope with empty places.
   */
  protected override afterOpen(): void {
    this.render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('16.1', { _type: this.rankType });
  }

  private _ranked({ _type, info, retmsgValid }: stQueryRank_Ret): void {
    if (!retmsgValid || _type !== this.rankType) return;
    this.places = info;
    this.render();
  }
}
