/*
 * Keeps the shops and taverns that a march passes and answers what is asked of them. Goods and
 * guests are drawn at the first question and stored in the run by their stage object, so later
 * questions meet the same ones. A shop sells only where the march stands, while hiring is itself
 * the move to the tavern.
 */
import type { Asked } from '#game';
import type { Player } from '#sample';
import { asList, Peddler, Sale } from '#sample';
import { HExpdStageType } from '../HExpdStageType';
import { canMove, positionIn, StageState } from '../marchRules';
import type { TavernGuest } from '../tavernGuests';
import { guestsFor } from '../tavernGuests';
import type { March, Stage } from './March';

/** Whose goods the shops on the way have. */
const GOODS = 3;
const ON_SHELF = 4;
/** Heroes of others have ids from here on. */
const FIRST_GUEST = 900_000;

/** Shops and taverns on the way. */
export class MarchInns {
  /**
   * Not part of the run, so ids go on rising when a new one begins: 900,001, 900,002 and so on.
   */
  private _guests = 0;

  constructor(
    private readonly _player: Player,
    private readonly _march: March,
  ) {}

  trade({ giveup, goodsID }: Asked<'2.35'>) {
    const { lev, pos } = positionIn(this._march.run.levels);
    const stage = this._march.stageAt(lev, pos);
    if (stage?.nType !== HExpdStageType.SHOP) return this._player.result('2.35', Sale.MISSING);
    if (giveup) stage.nState = StageState.DONE;
    else {
      const { code, items } = this._shopOf(stage).sell(Number(goodsID));
      this._player.result('2.35', code, { items: asList(items) });
      // Shows the shelf again after a purchase; other codes only get their result.
      if (code === Sale.DONE) this.tellShop({ subID: lev, pos });
    }
    this._march.tellWay();
  }

  tellShop({ pos, subID }: Pick<Asked<'2.32'>, 'pos' | 'subID'>): void {
    const stage = this._march.stageAt(subID, pos);
    if (stage?.nType === HExpdStageType.SHOP)
      this._player.send('2.32', { subID, pos, goods: this._shopOf(stage).list() });
  }

  tellGuests(subId: number): void {
    const stage = this._tavernIn(subId);
    if (!stage) return;
    const infos = Array.from(this._guestsOf(stage), ([cardonlyid, { cardid, insqua, lev, row }]) => ({
      nId: row,
      info: { cardonlyid, cardid, cardlev: lev, cardqualev: insqua },
    }));
    this._player.send('2.41', { subId, infos });
  }

  /** One guest of a tavern comes along. */
  hire(subId: number, onlyid: number): void {
    const march = this._march;
    const stage = this._tavernIn(subId);
    if (!stage) return;
    const guest = this._guestsOf(stage).get(onlyid);
    const isInReach = canMove(march.run.levels, subId, march.run.levels[subId - 1].info.indexOf(stage));
    if (!guest || stage.nState === StageState.DONE || !isInReach) {
      this._player.result('2.41', 1);
      return;
    }
    // Has to follow the checks, as it abandons the other stages of the level.
    march.go(subId, stage);
    stage.nState = StageState.DONE;
    // Stored before the march tells its heroes, or the guest would be shown with a power of 0.
    march.powers.set(onlyid, guest.power);
    march.line.guests = new Map(march.line.guests).set(onlyid, guest);
    march.tell();
    this._player.result('2.41', 0);
  }

  private _shopOf(stage: Stage): Peddler {
    const known = this._march.run.shops.get(stage);
    if (known) return known;
    // Ids start after those of earlier shops: the first gets an offset of 0, the second 4, the
    // third 8.
    const shop = new Peddler(this._player, GOODS, undefined, this._march.run.shops.size * ON_SHELF);
    shop.bring(ON_SHELF);
    this._march.run.shops.set(stage, shop);
    return shop;
  }

  private _guestsOf(stage: Stage): ReadonlyMap<number, TavernGuest> {
    const heroes = this._march.run.taverns.get(stage) ?? guestsFor(this._player, () => FIRST_GUEST + ++this._guests);
    this._march.run.taverns.set(stage, heroes);
    return heroes;
  }

  /**
   * An abandoned tavern has lost its type and isn't found any more.
   */
  private _tavernIn(lev: number): Stage | undefined {
    return this._march.run.levels[lev - 1]?.info.find(({ nType }) => nType === HExpdStageType.TAVERN);
  }
}
