import type { pbPetInfo, pbPetTalent } from '#netData';
import type { PetShare } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/card/cardBase/petStrength';
import { numbers } from '../lists';
import type { Player, Row } from '../Player';
import { ofEach } from '../players/ofEach';

/** What features give a pet besides: attributes, shares of its hero's (in ten-thousandths) as tables have them, and power. */
interface PetGifts {
  readonly attrs?: string;
  readonly rates?: string;
  readonly cp?: number;
}

/** A pet as it goes with its hero. */
export interface BattlePet extends PetShare {
  readonly row: Row<'mydb_pet_tbl'>;
}

type Giver = (pet: pbPetInfo) => PetGifts;

/** A player's pets and constellations. Several features change them, and "13.66" tells of all at once. */
export class Pets {
  static readonly of = ofEach((player) => new Pets(player));

  /** By sign. */
  readonly owned = new Map<number, pbPetInfo>();
  /** Constellations by their signs. */
  readonly talents = new Map<number, pbPetTalent>();
  private readonly _givers: Giver[] = [];

  private constructor(private readonly _player: Player) {}

  /** A feature says at start what it gives; `changed` when that differs. */
  strengthenBy(giver: Giver): void {
    this._givers.push(giver);
  }

  rowOf({ nstar, ntype }: Pick<pbPetInfo, 'ntype' | 'nstar'>): Row<'mydb_pet_tbl'> | undefined {
    return this._player.rowWith('mydb_pet_tbl', { '战灵标识|d': ntype, '星级|d': nstar });
  }

  wornBy(cardonlyid: number): pbPetInfo | undefined {
    return cardonlyid ? [...this.owned.values()].find((pet) => pet.cardonlyid === cardonlyid) : undefined;
  }

  tell(): void {
    this._player.send('13.66', { infos: [...this.owned.values()], talentinfo: [...this.talents.values()] });
  }

  /** Tells of it, and counts the heroes anew who have these pets with them: all pets if none is named. */
  changed(pets: Iterable<pbPetInfo> = this.owned.values()): void {
    this.tell();
    for (const { cardonlyid } of pets) if (cardonlyid) this._player.strengthChanged(cardonlyid);
  }

  /** What is with a hero of this one. */
  withHero(cardonlyid: number): BattlePet | undefined {
    const pet = this.wornBy(cardonlyid);
    const row = pet && this.rowOf(pet);
    if (!row) return undefined;
    const gifts = this._givers.map((give) => give(pet));
    return {
      row,
      rates: sum([row['属性继承比例|s'], ...gifts.map(({ rates }) => rates)]),
      more: sum(gifts.map(({ attrs }) => attrs)),
      cp: gifts.reduce((cp, gift) => cp + (gift.cp ?? 0), row['战力比例|d']),
    };
  }
}

/** "1_200|8_35" and the like by type. */
function sum(lists: readonly (string | undefined)[]): Record<number, number> {
  const all: Record<number, number> = {};
  for (const [type, value] of lists.flatMap((list) => numbers(list))) all[type] = (all[type] ?? 0) + value;
  return all;
}
