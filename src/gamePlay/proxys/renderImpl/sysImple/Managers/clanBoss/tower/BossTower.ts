import type { Guild, Person, Player } from '#sample';
import { GuildNews, guildsOf, lookOf } from '#sample';
import { tierOf } from '../bossRules';

/** What a robot does to a boss, for each point of its power. */
const FORCE = 6;

interface Hurt {
  readonly person: Person;
  damage: number;
  best: number;
  time: number;
  killer: boolean;
}

interface Tower {
  /** The boss that stands now, from 1. */
  chapter: number;
  /** What each has left. */
  readonly lives: Map<number, number>;
  readonly hurt: Map<number, Map<string, Hurt>>;
  buff: number;
  until: number;
  /** The day on which the last of all bosses fell. */
  fell: number;
}

/** The bosses of all guilds, and who has hurt them. */
export class BossTower {
  private readonly _guilds = guildsOf(this._player);
  readonly rows = this._player.table('mydb_guildboss_tbl');
  /** Chapters for which each has been paid: another guild doesn't pay for them again. */
  private readonly _paid = this._player.shared('boss tower prizes', () => new Map<string, Set<number>>());
  private readonly _rewards = this._player.table('mydb_guildbosspaihang_tbl');

  constructor(private readonly _player: Player) {}

  towerOf(guild: Guild): Tower {
    return guild.state('tower', () => ({ chapter: 1, lives: new Map(), hurt: new Map(), buff: 0, until: 0, fell: 0 }));
  }

  lifeOf(tower: Tower, chapter = tower.chapter): number {
    return tower.lives.get(chapter) ?? Number(this.rows[chapter - 1]?.['boss最大生命值|s'] ?? 0);
  }

  strengthOf({ buff, until }: Tower): number {
    return until > this._player.now ? buff : 0;
  }

  tellRanking(to: Player, tower: Tower, chapter: number): void {
    to.send('6.84', {
      infos: this._ranked(tower, chapter).map(({ best, damage, killer, person, time }) => {
        const look = lookOf(this._player, person);
        return {
          szname: person.name,
          damage,
          dotime: time,
          sex: 0,
          lev: person.level,
          killer,
          highestVal: best,
          headId: look,
          bodyId: person.body ?? look,
          ownerId: person.id,
          titleId: person.title ?? 0,
        };
      }),
      bossId: this.rows[chapter - 1]['BOSSid|d'],
      bosshp: this.lifeOf(tower, chapter),
      Ing: chapter === tower.chapter,
    });
  }

  /** What everybody sees of it. */
  tellAll(guild: Guild, chapter: number): void {
    for (const each of this._guilds.present(guild)) this.tellRanking(each, this.towerOf(guild), chapter);
  }

  /** Answers whether the boss has fallen, and pays for that. */
  strike(guild: Guild, person: Person, chapter: number, harm: number, at = this._player.now): boolean {
    const tower = this.towerOf(guild);
    const life = this.lifeOf(tower, chapter);
    const damage = Math.min(harm, life);
    if (damage <= 0) return false;
    const all = tower.hurt.get(chapter) ?? new Map<string, Hurt>();
    tower.hurt.set(chapter, all);
    const own = all.get(`${person.id}`) ?? { person, damage: 0, best: 0, time: 0, killer: false };
    const isDead = damage === life;
    Object.assign(own, { damage: own.damage + damage, best: Math.max(own.best, damage), time: at });
    own.killer ||= isDead;
    all.set(`${person.id}`, own);
    tower.lives.set(chapter, life - damage);
    if (!isDead) return false;
    const isPaid = this._isDue(person, chapter);
    this._reward(tower, chapter);
    if (chapter < this.rows.length) tower.chapter = chapter + 1;
    else tower.fell = this._player.today;
    this._guilds.record(
      guild,
      person,
      GuildNews.BOSS,
      `打倒了${this.rows[chapter - 1]['BOSS名称|s'].split('_')[0]}`,
      at,
    );
    return isPaid;
  }

  lootOf(chapter: number, isDead: boolean): string {
    return [this.rows[chapter - 1]['挑战奖励|s'], isDead && this.rows[chapter - 1]['击杀奖励|s']]
      .filter(Boolean)
      .join('|');
  }

  visit(guild: Guild, robot: Person, at: number): void {
    const { chapter } = this.towerOf(guild);
    this.strike(guild, robot, chapter, Math.round(robot.power * FORCE), at);
    this.tellAll(guild, chapter);
  }

  /** What robots say about it in the talk of a guild. */
  topic(guild: Guild): string {
    const tower = this.towerOf(guild);
    const boss = this.rows[tower.chapter - 1];
    const left = Math.ceil((100 * this.lifeOf(tower)) / Number(boss['boss最大生命值|s']));
    return left ? `镇钟塔的${boss['BOSS名称|s'].split('_')[0]}还剩${left}%的气血，谁还有次数` : '';
  }

  private _ranked(tower: Tower, chapter: number): Hurt[] {
    return [...(tower.hurt.get(chapter)?.values() ?? [])].sort((a, b) => b.damage - a.damage);
  }

  /** The last boss comes back, and pays each time. */
  private _isDue({ id }: Person, chapter: number): boolean {
    return chapter === this.rows.length || !this._paid.get(`${id}`)?.has(chapter);
  }

  /** Everybody who has hurt a boss, by their places. */
  private _reward(tower: Tower, chapter: number): void {
    const tiers = this._rewards.filter((row) => row['章节|d'] === chapter);
    const places = tiers.map((row) => row['名次|d']);
    for (const [i, { person: each }] of this._ranked(tower, chapter).entries()) {
      if (!this._isDue(each, chapter)) continue;
      this._paid.set(`${each.id}`, new Set(this._paid.get(`${each.id}`)).add(chapter));
      const items = tiers[tierOf(i + 1, places)]?.['奖励内容|s'] ?? '';
      this._guilds.reward(each.id, items, '镇钟塔奖励', `镇钟塔的首领倒下了，你排第${i + 1}名，这是你那一份。`);
    }
  }
}
