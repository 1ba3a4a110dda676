import { TplTable } from '#game';
import { OverLordPagodaTpl } from './OverLordPagodaTpl';

/** Floors between two milestones. */
const MILE = 25;

/** The floors of the overlord tower, as its panels ask for them. */
export class Floors {
  /** The first row is the ground. */
  readonly all: readonly OverLordPagodaTpl[] = TplTable.getTbl(OverLordPagodaTpl).getFlattenList();
  readonly playable = this.all.slice(1);
  private readonly _byFloor = new Map(this.all.map((row) => [row.floor, row]));

  get top(): number {
    return this.playable.at(-1)?.floor ?? 0;
  }

  at(floor: number): OverLordPagodaTpl | null {
    return this._byFloor.get(floor) ?? null;
  }

  /** From which the shop may have heroes of a star: the top for stars that it never has. */
  firstWith(star: number): OverLordPagodaTpl {
    return this.all.find((row) => row.star.includes(star)) ?? this.all.at(-1)!;
  }

  /** Ten by ten. */
  get groups(): readonly { readonly rate: number; readonly tpls: readonly OverLordPagodaTpl[] }[] {
    const keys = [...new Set(this.playable.map(({ assist }) => assist))];
    return keys.map((rate) => ({ rate, tpls: this.playable.filter(({ assist }) => assist === rate) }));
  }

  /** The highest first. */
  get milestones(): readonly OverLordPagodaTpl[] {
    return this.playable.filter(({ floor }) => floor === 1 || floor % MILE === 0).reverse();
  }
}
