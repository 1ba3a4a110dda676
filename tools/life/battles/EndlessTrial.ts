import type { Keeper } from '../Keeper';

/** 无尽试炼: one run a day, wave after wave, with the first blessing that is offered. */
export class EndlessTrial {
  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    do {
      this._keeper.ask('13.10');
      this._keeper.ask('13.6', { buffid: this._keeper.heard('13.5')?.buff[0]?.itemid });
    } while (this._keeper.fight('13.8'));
    const { prizelog = [], topwave = 0 } = this._keeper.heard('13.4') ?? {};
    for (let index = 1; index <= topwave; index++) if (!prizelog.includes(index)) this._keeper.ask('13.9', { index });
  }
}
