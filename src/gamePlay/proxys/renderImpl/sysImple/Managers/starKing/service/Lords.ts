import type { pbStarKing, stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { numbers } from '#sample';

const WHOLE = 10_000;
const QUALITY = 10_000;
const STARS = 100;

/** The star lords whom a player has called, and what they do for the heroes that they go with. */
export class Lords {
  /** By model. */
  private readonly _own = new Map<number, pbStarKing>();

  constructor(private readonly _player: Player) {}

  rowOf(starid: number) {
    return this._player.row('mydb_xinglingjichu_tbl_utf8', starid);
  }

  levelOf(model: number, level: number) {
    return this._player.rowWith('mydb_xinglingqianghua_tbl', { '星君id|d': model, '强化等级|d': level });
  }

  starOf(model: number, star: number) {
    return this._player.rowWith('mydb_xinglingjuexing_tbl', { '星灵原型id|d': model, '觉醒星级|d': star });
  }

  has(model: number): boolean {
    return this._own.has(model);
  }

  add(model: number, lord: pbStarKing): void {
    this._own.set(model, lord);
  }

  find(starid: number): pbStarKing | undefined {
    return [...this._own.values()].find((lord) => lord.starid === starid);
  }

  wornBy({ cardonlyid }: stSingleCardInfo): pbStarKing | undefined {
    return [...this._own.values()].find(({ caid_id }) => caid_id === cardonlyid);
  }

  tell(): void {
    this._player.send('3.202', { infos: [...this._own.values()] });
  }

  /** A hero carries what its lord is now. */
  update(cardonlyid: number): void {
    const hero = this._player.heroes.get(cardonlyid);
    if (!hero) return;
    const lord = this.wornBy(hero);
    const xingling = lord ? lord.starid * QUALITY + lord.jyLv * STARS + lord.qhLv : 0;
    this._player.updateHero({ cardonlyid, xingling });
    this._player.strengthChanged(cardonlyid);
  }

  /** What its lord adds to a hero. */
  strengthOf(hero: stSingleCardInfo) {
    const lord = this.wornBy(hero);
    const row = lord && this.rowOf(lord.starid);
    if (!lord || !row) return {};
    const model = row['原型id|d'];
    const levels = numbers(this.levelOf(model, lord.qhLv)?.['属性|s']).map(
      ([type, value]) => `${type}_${Math.round(value * (1 + row['强化属性额外加成|d'] / WHOLE))}`,
    );
    const skill = [row['晋升技能id|d'], row['技能等级|d']] as const;
    return {
      attrs: [...levels, this.starOf(model, lord.jyLv)?.['属性|s']].filter(Boolean).join('|'),
      skills: [skill],
      opens: skill,
    };
  }
}
