import { DrumOper } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/warDrum/drumRules';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** 战鼓: a beat for whoever is behind. */
export class Drums implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { role, team } = this._keeper;
    const levelOf = (id: number): number => role.heroes.get(id)?.zhangulev ?? 0;
    const byLevel = () => team.fighters.map(({ cardonlyid }) => cardonlyid).sort((a, b) => levelOf(a) - levelOf(b));
    while (byLevel().some((cardonlyid) => this._keeper.ask('3.190', { operate: DrumOper.RAISE, cardonlyid })));
  }
}
