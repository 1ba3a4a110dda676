import { Box } from '#engine';
import type { CardTpl } from '#game';
import { SysRef } from '#game';
import type { Int64 } from '#netData';

interface RankHero {
  readonly tpl: CardTpl;
  readonly cardonlyid: number;
  /** Of the ranking, and of the player. */
  readonly type: number;
  readonly guid: Int64;
}

/** A hero that stands beside its player in a ranking of a camp. */
export class CardRankGrid extends Box<RankHero> {
  protected override onAwake(): void {
    super.onAwake();
    this.mouseEnabled = true;
    this.on('click', this, this._ask);
  }

  override set dataSource(hero: RankHero) {
    super.dataSource = hero;
    if (hero) this.nodes.ctn.dataSource = { templateInfo: hero.tpl };
  }
  override get dataSource() {
    return super.dataSource!;
  }

  private _ask(): void {
    const { cardonlyid, guid: userOnlyId, tpl, type: nType } = this.dataSource;
    SysRef.sendRpcNotice('16.13', { nType, userOnlyId, info: { cardid: tpl.id, cardonlyid } });
  }
}
