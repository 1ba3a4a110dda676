import { StageState } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/heroExpd/marchRules';
import type { Keeper } from '../Keeper';

const LINE = 1;
/** The hardest way first: one can be chosen. */
const WAYS = [3, 2, 1];
const STEPS = 60;

/** 英雄远行: from isle to isle as far as the heroes last. */
export class March {
  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    const { role, team } = this._keeper;
    for (const nModel of WAYS) this._keeper.ask('2.118', { nModel });
    const setinfos = team.fighters.map(({ cardonlyid }, cardpos) => ({ playeronlyid: role.id, cardonlyid, cardpos }));
    this._keeper.ask('7.4', { formationtype: LINE, setinfos, guardianspiritid: -1 });
    this._keeper.ask('2.152');
    for (let i = 0; i < STEPS && this._step(); i++);
  }

  /** Up where a portal leads, else on to the next isle. False when the way ends. */
  private _step(): boolean {
    while (this._keeper.heard('2.40')?.waitGetItems.length && this._takeTalisman());
    const before = this._place;
    this._keeper.ask('2.31');
    if (this._place !== before) return true;
    const levels = this._keeper.heard('2.29')?.Layers ?? [];
    const last = levels.findLastIndex(({ info }) => info.some(({ nState }) => nState !== StageState.UNTOUCHED));
    const isBegun = levels[last]?.info.some(({ nState }) => nState === StageState.BEGUN);
    const win = this._keeper.fight('2.30', { subID: isBegun ? last + 1 : last + 2, pos: 0 });
    return win ?? this._place !== before;
  }

  private _takeTalisman(): boolean {
    const left = this._keeper.heard('2.40')?.waitGetItems.length;
    this._keeper.ask('2.39', { pos: 0 });
    return this._keeper.heard('2.40')?.waitGetItems.length !== left;
  }

  private get _place(): string {
    const { Layers, nIndex } = this._keeper.heard('2.29') ?? {};
    return JSON.stringify([nIndex, Layers]);
  }
}
