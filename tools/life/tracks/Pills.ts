import type { Keeper } from '../Keeper';
import type { Track } from './Track';

const PILL = 637440; // 百草灵丹
const MOST = 20;

/** 灵丹: everybody who fights gets as many. */
export class Pills implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    const { fighters } = this._keeper.team;
    const share = Math.floor(this._keeper.count(PILL) / fighters.length);
    const count = Math.max(1, Math.min(MOST, share));
    for (const { cardonlyid } of fighters) this._keeper.repeat('3.142', { cardonlyid, itemid: PILL, count });
  }
}
