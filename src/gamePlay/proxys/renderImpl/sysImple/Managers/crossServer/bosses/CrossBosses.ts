import type { Person, Player, Row } from '#sample';
import { heraldsOf, isGone, isPlayer, lookOf, News, nameFor, numbers, oneOf, postOf } from '#sample';
import { lifeOf } from '../bossWords';

/** Seconds in which the other servers alone would bring a boss down. */
const OTHERS = 6 * 3600;
/** Seconds between two strikes of robots. */
const PACE = 300;
/** What a robot does for each point of its power. */
const FORCE = 2.5;
const LISTED = 50;
/** An attribute. */
const LIFE = 1;

interface Hurt {
  readonly person: Person;
  damage: number;
}

interface Boss {
  readonly row: Row<'mydb_kuafuboss_tbl'>;
  /** Server seconds. */
  since: number;
  struck: number;
  /** 0 while it stands. */
  back: number;
  hurt: Map<string, Hurt>;
}

/** The bosses, which the players of all servers share: one that has fallen comes back after a while. */
export class CrossBosses {
  private readonly _all = this._player.everywhere.shared('cross bosses', (): Boss[] => {
    const { now } = this._player;
    const rows = this._player.table('mydb_kuafuboss_tbl');
    return rows.map((row) => ({ row, since: now, struck: now, back: 0, hurt: new Map() }));
  });

  constructor(private readonly _player: Player) {}

  get infos() {
    return this._all.map((boss) => this.infoOf(boss));
  }

  /** This one, or the first. */
  find(id?: number): Boss {
    return this._all.find(({ row }) => row['BOSSid|d'] === id) ?? this._all[0];
  }

  infoOf(boss: Boss) {
    return { bossid: boss.row['BOSSid|d'], lefthp: this._leftOf(boss), relivetime: boss.back };
  }

  rankingOf(boss: Boss) {
    const players = ranked(boss)
      .slice(0, LISTED)
      .map(({ damage, person }, i) => ({
        onlyid: person.id,
        name: nameFor(this._player, person),
        damage,
        lev: person.level,
        rank: i + 1,
        headId: lookOf(this._player, person),
        headframeid: person.frame,
      }));
    return { players };
  }

  /** The player strikes; true when the boss falls of it. */
  strike(boss: Boss, harm: number): boolean {
    const left = this._leftOf(boss);
    hurt(boss, this._player, Math.min(harm, left));
    if (harm < left) return false;
    this._fall(boss, this._player.now);
    return true;
  }

  /** Whoever has a share gets it as the boss falls, not when somebody looks. */
  pass(): void {
    const { id, now } = this._player;
    if (this._all.some((boss) => (boss.back ? boss.back <= now : boss.hurt.has(`${id}`)))) this.goOn();
  }

  /** What has happened since somebody looked: a boss may have fallen and come back many times. */
  goOn(): void {
    const { now } = this._player;
    for (const boss of this._all) {
      while ((boss.back || boss.struck + PACE) <= now) {
        if (boss.back) this._rise(boss);
        else this._meetRobot(boss);
      }
      if (!boss.back && this._leftOf(boss) <= 0) this._fall(boss, now);
    }
  }

  private _leftOf(boss: Boss, when = this._player.now): number {
    if (boss.back) return 0;
    const { full } = lifeOf({ bossHP: boss.row['BOSS血量|s'] });
    return Math.max(0, Math.ceil(full * (1 - (when - boss.since) / OTHERS) - harmOf(boss)));
  }

  private _meetRobot(boss: Boss): void {
    boss.struck += PACE;
    const robot = oneOf(this._player.everywhere.robots);
    hurt(boss, robot, Math.min(Math.round(robot.power * FORCE), this._bodyOf(boss)));
    if (this._leftOf(boss, boss.struck) <= 0) this._fall(boss, boss.struck);
  }

  /** What a single battle can take of it: whoever is strong enough beats the one on the field. */
  private _bodyOf({ row }: Boss): number {
    const foes = numbers(this._player.row('mydb_insgenmon_tbl', row['关卡id|d'])?.['刷怪|s']);
    const attributes = foes.flatMap(([id]) => numbers(this._player.row('mydb_monster_tbl', id)?.['基础属性|s']));
    return attributes.reduce((sum, [type, value]) => sum + (type === LIFE ? value : 0), 0);
  }

  /** Whoever took part gets a share. */
  private _fall(boss: Boss, when: number): void {
    boss.back = when + boss.row['刷新时间|d'];
    for (const [i, { person }] of ranked(boss).entries()) {
      if (!isPlayer(person)) continue;
      const text = `${boss.row['BOSS名称|s']}退回了水下，你的讨伐排在第${i + 1}名。这是你那一份。`;
      postOf(this._player).send(person, { title: '跨泽首领', text, items: boss.row['组包奖励|s'] });
    }
  }

  private _rise(boss: Boss): void {
    if (this._player.now < boss.back + PACE)
      for (const herald of heraldsOf(this._player)) herald.announce(News.CROSS_BOSS_RISES);
    Object.assign(boss, { since: boss.back, struck: boss.back, back: 0, hurt: new Map() });
  }
}

export const harmOf = (boss: Boss): number => [...boss.hurt.values()].reduce((sum, { damage }) => sum + damage, 0);

const ranked = (boss: Boss): Hurt[] =>
  [...boss.hurt.values()].filter(({ person }) => !isGone(person)).sort((a, b) => b.damage - a.damage);

const hurt = (boss: Boss, person: Person, harm: number): void => {
  const own = boss.hurt.get(`${person.id}`) ?? { person, damage: 0 };
  own.damage += harm;
  boss.hurt.set(`${person.id}`, own);
};
