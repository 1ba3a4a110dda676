import { zlibSync } from 'fflate';
import type { Answer } from '#game';
import type { pbSingleGodWeaponEx } from '#netData';
import { toBytes } from '#src/game/orv/render/sysTools/utils/bytes';
import type { Bonus, Terms } from '../battleTypes';
import type { Book } from '../game/Book';
import type { Codec } from '../game/Codec';
import type { Goods } from '../game/Goods';
import { IDS } from '../game/robots';
import type { Army, Fighter, Lives } from './Army';
import { LIFE } from './attributeIds';
import { Battle } from './Battle';
import { BattleRules } from './BattleRules';
import { fatesOf } from './fate';
import { Muster } from './Muster';
import { Powers } from './Powers';
import { Sparring } from './Sparring';
import type { Warrior } from './Warrior';
import { Foe } from './Warrior';

/** A battle, and how it left both sides. */
interface Fought {
  readonly record: Answer<'7.11'>;
  readonly lives: Lives;
  readonly foeLives: Lives;
  /** How much life the other side lost. */
  readonly harm: number;
}

/** The share of a lead in power that counts in a battle: the rest lies in what seldom decides one. */
const DECIDING = 0.8;

/** Battles as records that the client plays. */
export class Fights {
  private readonly _muster: Muster;
  private readonly _powers: Powers;
  private readonly _sparring: Sparring;
  private _count = 0;

  constructor(
    private readonly _book: Book,
    private readonly _goods: Goods,
    private readonly _codec: Codec,
  ) {
    const rules = new BattleRules(_book);
    this._powers = new Powers(_book, _goods, rules);
    this._muster = new Muster(_book, _goods, rules, this._powers);
    this._sparring = new Sparring(this._muster);
  }

  powerOf(hero: Fighter['hero'], bonus?: Bonus): number {
    return this._powers.powerOf(hero, bonus);
  }

  strengthOf(army: Pick<Army, 'fighters' | 'array'>): number {
    return this._powers.strengthOf(army);
  }

  /** Two armies on a field; without the second, the monsters that wait there. */
  fight(
    insid: number,
    own: Army,
    foe?: Army,
    lives?: Lives,
    { foeAttrs, foeLives, foeStatuses }: Pick<Terms, 'foeAttrs' | 'foeLives' | 'foeStatuses'> = {},
  ): Fought {
    const { _muster: muster, _powers: powers } = this;
    const left = muster.heroes(own, true, lives, foe && this._forceAgainst(foe, own));
    const right = foe
      ? muster.heroes(foe, false, foeLives, this._forceAgainst(own, foe))
      : muster.monsters(insid, foeLives, foeAttrs);
    if (foe) for (const warrior of [...left, ...right]) warrior.traits = [...warrior.traits, Foe.RIVAL];
    const fates = fatesOf(this._book, insid, [own, foe]);
    for (const [i, side] of [left, right].entries())
      for (const [type, value] of this._goods.parse(fates[i].attrs))
        for (const { attributes } of side) attributes[type] = (attributes[type] ?? 0) + value;
    for (const warrior of left) warrior.bless(own.statuses);
    for (const warrior of right) warrior.bless(foeStatuses);
    const { arts, companions, company, guards } = muster.company([own, left], [foe, right]);
    const carobjs = [...left, ...right, ...arts].map(({ card, life, attributes }) => ({
      ...card,
      nowhp: life,
      maxhp: attributes[LIFE],
    }));
    const backobjs = company.reserves.map(({ pet: { card, life } }) => ({ ...card, nowhp: life, maxhp: life }));
    const before = sumOfLives(right);
    const place = this._book.row('mydb_fightins_tbl', insid);
    const { rounds, win } = new Battle(
      [...left, ...right],
      Number(place?.['最大回合|d']) || 15,
      Math.floor(Math.random() * 2 ** 32),
      company,
    );
    const [leftgs, rightgs] = guards.map((guard) =>
      guard ? [{ itemid: guard.card.cardid, itemcount: guard.card.tmpid }] : [],
    );
    const record = {
      backobjs,
      ver: 1,
      win,
      insid,
      carobjs,
      attackername: toBytes(own.name),
      newroundsize: rounds.length,
      targetname: toBytes(foe?.name ?? place?.['副本名称|s'] ?? ''),
      haverobotormonster: foe?.look ? 0 : 1,
      lHeadId: own.look ?? 0,
      rHeadId: foe?.look ?? 0,
      leftheadframeid: own.frame,
      rightheadframeid: foe?.frame,
      leftcamps: powers.campsOf(own.fighters),
      rightcamps: powers.campsOf(foe?.fighters ?? []),
      leftfightscore: own.power || powers.strengthOf(own),
      rightfightscore: foe ? foe.power || powers.strengthOf(foe) : this._scoreOf(right),
      leftlevel: own.level,
      leftonlyid: own.id,
      rightlevel: foe?.level,
      // A row of a table is no role: it would be taken for the number of a server.
      rightonlyid: Number(foe?.id) < IDS ? 0 : foe?.id,
      lefteccount: fates[0].score,
      righteccount: fates[1].score,
      leftgs,
      rightgs,
      beautys: companions.map((each) => ({ itemid: each?.card.cardid ?? 0, itemcount: each?.card.tmpid ?? 0 })),
      leftGodweapon: weaponOf(own),
      leftGodweaponFeature: own.caster?.look,
      rightGodweapon: weaponOf(foe),
      rightGodweaponFeature: foe?.caster?.look,
      ...(own.array && { leftzhenfatype: own.array.type, leftzhenfalev: own.array.level }),
      ...(foe?.array && { rightzhenfatype: foe.array.type, rightzhenfalev: foe.array.level }),
    };
    return {
      record: { ...record, ...this._pack(rounds) },
      lives: livesOf(left, lives),
      foeLives: livesOf(right, foeLives),
      harm: before - sumOfLives(right),
    };
  }

  /** Robots who meet a player are as strong as that player would be with their power. */
  private _forceAgainst(player: Army, robot: Army): number | undefined {
    if (!robot.isLevelled || player.isLevelled) return undefined;
    const power = Math.max(1, this._powers.strengthOf(player));
    const even = this._sparring.evenForce(player, robot, this._muster.forceOf({ ...robot, power }));
    return (robot.power / power) ** DECIDING * even;
  }

  /** The real server packs long records; here each second one is, so that both kinds are played. */
  private _pack(rounds: Battle['rounds']): Answer<'7.11'> {
    if (this._count++ % 2 === 0) return { newrounds: { rounds } };
    const pack = (): Uint8Array => zlibSync(this._codec.write('pbFightRounds', { rounds }));
    let packed: Uint8Array | undefined;
    return {
      compressedrounds: {
        // Most battles of contests are never watched.
        get compressdata() {
          packed ??= pack();
          return packed;
        },
      },
    };
  }

  private _scoreOf(foes: readonly Warrior[]): number {
    return foes.reduce(
      (sum, { card }) => sum + Number(this._book.row('mydb_monster_tbl', card.cardid)?.['展示战力|d'] ?? 0),
      0,
    );
  }
}

/** The arts of a side, as the record names them. */
function weaponOf({ caster }: Partial<Army> = {}): pbSingleGodWeaponEx | undefined {
  if (!caster?.arts.length) return undefined;
  const [pos1, pos2, pos3] = [1, 2, 3].map((slot) => {
    const art = caster.arts.find((each) => each.slot === slot);
    return art ? { index: art.id } : null;
  });
  return { id: 0, lev: 0, star: 0, pos1, pos2, pos3 };
}

const sumOfLives = (side: readonly Warrior[]): number => side.reduce((sum, { life }) => sum + life, 0);

/** Those who had fallen before stay so. */
const livesOf = (side: readonly Warrior[], before: Lives = new Map()): Lives =>
  new Map([...before, ...side.map(({ attributes, card, life }) => [card.cardpos, life / attributes[LIFE]] as const)]);
