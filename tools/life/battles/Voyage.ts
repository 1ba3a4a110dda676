import type { Keeper } from '../Keeper';

/** 山海行: as far as the energy leads. */
export class Voyage {
  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    const { chapterinfo = [] } = this._keeper.heard('2.188') ?? {};
    for (const { chapter } of chapterinfo) this._keeper.repeat('2.190', { chapter });
  }
}
