import type { Int64 } from '#netData';
import type { Person, Player, Row } from '#sample';
import { draw, isPlayer, oneOf, postOf, randomBelow } from '#sample';
import { HELP, isSame, kindOf, nestKey, realmOf } from '../nestRules';

/** How likely the robot that helps strikes within a second. */
const EAGER = 1 / 900;
/** The largest share of a life that one of its blows takes. */
const BLOW = 0.04;
/** Seconds that a killed beast can still be looked at. */
const REMAINS = 1348; // 妖兽被击败后还停留多少秒

/** The share of its life that a helper's blows come to, at least, to bring a prize. */
const HELPED = 0.01;

/** An invitation is no more than a beast's number: nobody guesses one of so many. */
const NUMBERS = 10_000_000;

export interface Harm {
  readonly by: Person;
  /** What their blows came to, also if it fell to others before. */
  dealt: number;
  damage: number;
  fighttype: number;
  last: number;
}

export interface Nest {
  readonly key: number;
  readonly level: Row<'mydb_yaoshoulevel_tbl'>;
  readonly finder: Person;
  /** All see it in their lists, not only who has its number. */
  isShared: boolean;
  endtime: number;
  life: number;
  readonly harms: Harm[];
}

interface Nests {
  seen: number;
  /** When a robot finds its next one: help costs nothing, and each beast pays it. */
  next: number;
  all: Nest[];
}

/** "701133_20|701001_22000" becomes half as many of each. */
const halfOf = (items: string): string =>
  items
    .split('|')
    .map((item) => {
      const [id, count] = item.split('_').map(Number);
      return `${id}_${Math.max(1, Math.floor(count / 2))}`;
    })
    .join('|');

/** All nests of the land: how beasts appear, are hurt, fall and leave. */
export class NestGround {
  private readonly _nests = this._player.everywhere.shared<Nests>('nests', () => ({
    seen: this._player.now,
    next: 0,
    all: [],
  }));
  readonly kinds = this._player.table('mydb_yaoshoubase_tbl');
  private readonly _levels = this._player.table('mydb_yaoshoulevel_tbl');

  constructor(private readonly _player: Player) {}

  lifeOf({ level }: Nest): number {
    return Number(level['BOSS血量|s']);
  }

  /** Those that the player knows of. */
  visible(): Nest[] {
    return this._nests.all.filter(
      (nest) =>
        nest.endtime > this._player.now &&
        (nest.isShared || nest.finder === this._player || nest.harms.some(({ by }) => by === this._player)),
    );
  }

  /** Whether the player has found one of its kind that is still there. */
  isKnown(bossid: number, realm: number): boolean {
    return this._nests.all.some(
      ({ finder, key }) => finder === this._player && kindOf(key) === bossid && realmOf(key) === realm,
    );
  }

  /** Also one to which somebody has invited the player by its number. */
  nestOf(key: Int64): Nest | undefined {
    return this._nests.all.find((nest) => nest.endtime > this._player.now && isSame(nest.key, key));
  }

  rowOf({ level }: Nest): Row<'mydb_yaoshoubase_tbl'> {
    return this.kinds.find((row) => row['id|d'] === level['id|d'] && row['境界|d'] === level['境界|d'])!;
  }

  /** A place stays free for whoever has found it. */
  hasPlaceFor({ finder, harms, level }: Nest, by: Person): boolean {
    const isAwaited = by !== finder && isPlayer(finder) && !harms.some((harm) => harm.by === finder);
    return harms.length + Number(isAwaited) < level['参战人数上限|d'];
  }

  /** Whoever fights has a share, even if the beast falls to others meanwhile. */
  enter(nest: Nest, by: Person, fighttype: number, dealt = 0): Harm {
    const harm = nest.harms.find((each) => each.by === by) ?? { by, dealt: 0, damage: 0, fighttype, last: 0 };
    harm.dealt += dealt;
    if (!nest.harms.includes(harm)) nest.harms.push(harm);
    harm.last = this._player.now;
    return harm;
  }

  hurt(nest: Nest, by: Person, damage: number, fighttype: number): void {
    const harm = this.enter(nest, by, fighttype);
    // It falls once.
    if (!nest.life) return;
    const taken = Math.min(nest.life, Math.round(damage));
    harm.damage += taken;
    if (isPlayer(by) && taken) by.did('nestHarm', taken);
    nest.life -= taken;
    if (!nest.life) this._fall(nest);
  }

  /** Somebody finds a beast, of a strength that luck decides. */
  appear(finder: Person, row: Row<'mydb_yaoshoubase_tbl'>): Nest {
    const chances = row['难度随机|s'].split('|').map((chance) => {
      const [item, weight] = chance.split('_').map(Number);
      return { item, weight, count: 1 };
    });
    const { item: hard } = draw(chances, Math.random());
    const kind = row['id|d'];
    const realm = row['境界|d'];
    const level = this._levels.find(
      (each) => each['id|d'] === kind && each['境界|d'] === realm && each['难度|d'] === hard,
    )!;
    const nest: Nest = {
      key: nestKey(randomBelow(NUMBERS), kind, realm),
      level,
      finder,
      isShared: !isPlayer(finder),
      harms: [],
      endtime: this._player.now + level['副本限时|d'],
      life: Number(level['BOSS血量|s']),
    };
    this._nests.all.push(nest);
    return nest;
  }

  /** Whoever comes first in a second moves all nests on. */
  goOn(): void {
    const player = this._player;
    const passed = Math.max(0, player.now - this._nests.seen);
    this._nests.seen = player.now;
    for (const nest of this._nests.all) if (nest.endtime <= player.now && nest.life > 0) this._leave(nest);
    this._nests.all = this._nests.all.filter(({ endtime }) => endtime > player.now);
    const anybody = (): Person => oneOf(player.robots);
    const comes = Math.random() < 1 - (1 - EAGER) ** passed;
    // Not before the last one would have left, however soon that fell.
    if (player.now >= this._nests.next)
      this._nests.next = this.appear(anybody(), this.kinds[randomBelow(3) * 5]).endtime;
    if (!comes) return;
    // Half of the places stay for players: who has found it may come last.
    for (const nest of this._nests.all.filter(({ isShared, life }) => isShared && life > 0))
      if (2 * nest.harms.length < nest.level['参战人数上限|d'])
        this.hurt(nest, anybody(), this.lifeOf(nest) * BLOW * Math.random(), HELP);
  }

  /** All who fought share what it kept: helpers half of it. Who found it has a gift of their own, even if others were faster. */
  private _fall(nest: Nest): void {
    nest.endtime = this._player.now + this._player.setting(REMAINS);
    const prize = nest.level['奖励预览|s'];
    const own = this.rowOf(nest);
    for (const by of new Set([nest.finder, ...nest.harms.map((harm) => harm.by)])) {
      if (!isPlayer(by)) continue;
      const harm = nest.harms.find((each) => each.by === by && this._hasEarned(nest, each));
      if (!harm && by !== nest.finder) continue;
      const share = harm && (harm.fighttype === HELP ? halfOf(prize) : prize);
      postOf(this._player).send(by, {
        title: `${own['名字|s']}已击败`,
        text: harm ? '巢里剩下的东西，按出力的人头分好了。' : '你找到的妖兽被道友打退了，这是寻巢人的那一份。',
        items: [share, by === nest.finder && own['奖励预览|s']].filter(Boolean).join('|'),
      });
    }
  }

  /** Its time is up, and it still stands: who has fought it gets half, also those who are still at it. */
  private _leave(nest: Nest): void {
    // A last blow that comes later doesn't bring it down again.
    nest.life = 0;
    for (const harm of nest.harms) {
      const { by } = harm;
      if (isPlayer(by) && this._hasEarned(nest, harm))
        postOf(this._player).send(by, {
          title: `${this.rowOf(nest)['名字|s']}离开了`,
          text: '它没等到最后一下，带着伤走了。掉下来的东西归出过力的人。',
          items: halfOf(nest.level['奖励预览|s']),
        });
    }
  }

  /** Help costs nothing, so it must have been some. */
  private _hasEarned(nest: Nest, { dealt, fighttype }: Harm): boolean {
    return fighttype !== HELP || dealt >= HELPED * this.lifeOf(nest);
  }
}
