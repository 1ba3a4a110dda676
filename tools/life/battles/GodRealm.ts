import { FRiftEventType } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/foodRift/crawlRules';
import type { Hero } from '../heroes/Roster';
import type { Keeper } from '../Keeper';

const LINE = 2;
/** Battles of a visit. */
const MOST = 30;
/** What one only has to bend down for, or has the key to. */
const LOOT: readonly number[] = [
  FRiftEventType.PICK,
  FRiftEventType.HEAL_POT,
  FRiftEventType.EXPEL_POT,
  FRiftEventType.KEY,
  FRiftEventType.BOX,
];

/** 神域: one hero after the other wakes foe after foe, as long as somebody stands. */
export class GodRealm {
  private _battles = 0;

  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    const { role, team } = this._keeper;
    const setinfos = team.fighters.map(({ cardonlyid }, cardpos) => ({ playeronlyid: role.id, cardonlyid, cardpos }));
    this._keeper.ask('7.4', { formationtype: LINE, setinfos, guardianspiritid: -1 });
    this._battles = 0;
    for (const hero of team.fighters) while (this._wakes(hero));
    for (const row of role.table('mydb_shenjiemubiao_tbl')) this._keeper.ask('9.35', { index: row['序号|d'] });
  }

  /** False when the hero has fallen, or isn't here. */
  private _wakes({ cardonlyid: cardOnlyId }: Hero): boolean {
    const foe = this._now?.monsters.find(({ itemcount }) => Number(itemcount) > 0);
    if (!foe || this._battles++ >= MOST) return false;
    const { itemid: monsterId } = foe;
    if (!this._keeper.fight('9.26', { cardOnlyId, monsterId })) return false;
    for (const { info, monsterId: place, nIndex } of this._now?.events ?? [])
      if (LOOT.includes(info?.itemid ?? 0)) this._keeper.ask('9.31', { monsterId: place, nIndex });
    if (monsterId === this._now?.monsters.at(-1)?.itemid) this._keeper.ask('9.33');
    return true;
  }

  private get _now() {
    return this._keeper.heard('9.25');
  }
}
