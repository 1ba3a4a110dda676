import type { pbBuildingInfo } from '#netData';
import { Operate } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/homeland/homeRules';
import type { Keeper } from '../Keeper';
import { Pets } from './Pets';
import type { Track } from './Track';

const WORKERS = [0, 1, 2];
/** Seconds that are worth a card. */
const LONG = 3000;

/** 家园: something is always being built, with help from the guild, and pets work everywhere. */
export class Home implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    this._keeper.ask('2.206', { operate: Operate.HELP_GUILD });
    const pets = Pets.owned(this._keeper).map(({ ntype }) => ntype);
    for (const { buildid: building, petid } of this._buildings) {
      this._keeper.ask('2.206', { building, operate: Operate.LEVEL_UP });
      this._keeper.ask('2.206', { building, operate: Operate.ASK_GUILD });
      this._hurry(building);
      for (const place of WORKERS) {
        const pet = pets[(building * WORKERS.length + place) % pets.length];
        if (pet && !petid.some(({ itemcount }) => Number(itemcount) === place))
          this._keeper.ask('2.206', { building, operate: Operate.PLACE, param2: pet, param4: place });
      }
      this._keeper.ask('2.206', { building, operate: Operate.COLLECT });
    }
  }

  private get _buildings(): readonly pbBuildingInfo[] {
    return this._keeper.heard('2.207')?.buildings ?? [];
  }

  /** With cards that fit; the last minutes are free. */
  private _hurry(building: number): void {
    const { role } = this._keeper;
    for (const card of role.table('mydb_jiayuanjiasu_tbl')) {
      const { time = 0 } = this._buildings.find(({ buildid }) => buildid === building) ?? {};
      const itemcount = Math.min(role.count(card['道具ID|d']), Math.ceil((time - role.now) / card['加速时间|d']));
      const param3 = [{ itemid: card['ID|d'], itemcount }];
      if (itemcount > 0 && time > role.now + LONG)
        this._keeper.ask('2.206', { building, operate: Operate.SPEED, param3 });
    }
    this._keeper.ask('2.206', { building, operate: Operate.SPEED });
  }
}
