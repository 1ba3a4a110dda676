import type { Answer } from '#game';
import type { Int64, pbFormationUnitDB, stFormationGodWeapon } from '#netData';
import type { BattlePet } from './heroes/Pets';
import type { Person } from './Player';

// --- What helps heroes in battles

/** What a feature adds to a hero. */
export interface Bonus {
  /** "2_26|1_260", as tables have them. */
  readonly attrs?: string;
  /** The same, but its combat power doesn't show it. */
  readonly hidden?: string;
  readonly skills?: readonly (readonly [id: number, level: number])[];
  /** An art that it calls as a battle begins. */
  readonly opens?: readonly [id: number, level: number];
  /** The skin in which it fights, by `mydb_fashion_tbl`. */
  readonly skin?: number;
  /** The pet that is with it. */
  readonly pet?: BattlePet;
}

/** An art that a side calls again and again, by the first of its heroes who stands. Power is percent of that hero's attack. */
export type Call = readonly [id: number, level: number, power: number];

/** Somebody who stands behind a line-up and helps it with a skill of their own. */
export interface Guard {
  readonly id: number;
  readonly skill: readonly [id: number, level: number];
  /** What is added to the skill's power. */
  readonly more?: number;
}

/** The main character behind a line-up, and the arts that it casts. */
export interface Caster {
  readonly look: number;
  readonly arts: readonly {
    readonly id: number;
    /** 1 to 3: the last one comes first. */
    readonly slot: number;
    readonly skill: readonly [id: number, level: number];
  }[];
}

// --- Battles

/** A battle that the server keeps for a while. */
export interface StoredFight {
  readonly id: number;
  /** Server seconds. */
  readonly time: number;
  readonly record: Answer<'7.11'>;
}

export type Statuses = readonly (readonly [id: number, level: number])[];

/** Somebody else's hero. */
export type Guest = Omit<Person['fighters'][number], 'postype'> & { readonly owner: Int64 };

/** A line-up of the player that isn't among `teams`. */
export interface OwnLine {
  readonly infos: readonly Pick<pbFormationUnitDB, 'cardonlyid' | 'postype'>[];
  /** Who fights beside the player's own heroes, by `cardonlyid`. */
  readonly guests?: ReadonlyMap<number, Guest>;
  /** What the mode gives to a hero, by its row of "mydb_cardobj_tbl". */
  readonly bonusFor?: (cardid: number) => Bonus;
  readonly zhenfatype?: number;
  readonly guardianspiritid?: number;
  readonly beautyplan?: number;
  /** The main character's arts that come along. */
  readonly godweapons?: stFormationGodWeapon;
}

/** Who fights whom, and with what. */
export interface Terms {
  /** The field. Its monsters are the foes if nobody else is. */
  readonly insid: number;
  /** The player's line-up, 0 if not given. */
  readonly team?: number;
  /** One of the mode's own in place of `team`, such as that of a `FullLine`. */
  readonly line?: OwnLine;
  /** Somebody who fights in the player's place: borrowed or levelled heroes, another player. */
  readonly by?: Person;
  /** The foe: another player or a robot. */
  readonly against?: Person;
  /** The line-up with which the foe defends: the main one if it is empty or not given. */
  readonly theirTeam?: number;
  /** One that the mode keeps for the foe, in place of `theirTeam`. */
  readonly theirLine?: OwnLine;
  /** What all of the player's heroes have in this battle. */
  readonly bonus?: Bonus;
  /** Borrowed heroes: they take the free places, then those of the lowest levels. */
  readonly joins?: readonly Omit<Person['fighters'][number], 'postype'>[];
  /** Statuses that their heroes have all through the battle, with their levels. */
  readonly statuses?: Statuses;
  /** What is left of their lives, 0 to 1, by `cardonlyid`. Who isn't named is unhurt, who has 0 stays away. */
  readonly lives?: ReadonlyMap<number, number>;
  /** The same of the foes, by place. */
  readonly foeLives?: ReadonlyMap<number, number>;
  readonly foeStatuses?: Statuses;
  /** What the monsters have on top of their own, as tables have it: "6_500|4_300". */
  readonly foeAttrs?: string;
  /** It is none of the player's last fights. Those against somebody can be watched for a long time anyway. */
  readonly isPublic?: boolean;
  /** It only shows something, such as a skin: no list of stored battles has it. */
  readonly isShow?: boolean;
}

/** How a battle left both sides: `lives` can go into the terms of the next one. */
export interface Outcome extends Required<Pick<Terms, 'lives' | 'foeLives'>> {
  /** By which `storedFight` finds it. */
  readonly id: number;
  readonly win: boolean;
  /** What "7.11" carries. */
  readonly record: Answer<'7.11'>;
  /** How much life the foes lost. */
  readonly harm: number;
}

/** What a battle has brought. */
export interface Settled {
  /** The player gets them, and sees them with the result: "701001_500|206006_1". */
  readonly items?: string;
  /** The rest of "7.13". */
  readonly result?: Answer<'7.13'>;
  /** The mode's own message. */
  readonly tell?: () => void;
}
