import type { Int64 } from '#netData';
import type { Guild, Person, Player, Row } from '#sample';
import { GuildNews, guildsOf, isGone, oneOf } from '#sample';
import { HUNT, REST } from '../secretRules';

/** What a robot does to a boss for each point of its power. */
const FORCE = 16;

export interface Hurt {
  readonly person: Person;
  damage: number;
}

/** A realm as it was woken last. */
export interface Realm {
  level: number;
  begin: number;
  life: number;
  /** What it has all through its battles. */
  readonly buffs: readonly number[];
  readonly hurt: Map<string, Hurt>;
  /** Tries by member. */
  readonly played: Map<string, number>;
  readonly bought: Map<string, number>;
  isPaid: boolean;
}

interface Woods {
  /** The realm that was woken last; -1 before the first. */
  open: number;
  robots: number;
  readonly realms: Map<number, Realm>;
}

/** The realms of all guilds: their bosses, who has hurt them, and what that brings. */
export class GuildWoods {
  readonly guilds = guildsOf(this._player);
  private readonly _bosses = this._player.table('mydb_mijingboss_tbl');
  private readonly _rewards = this._player.table('mydb_mijingpaihang_tbl');

  constructor(private readonly _player: Player) {}

  rowOf(type: number, level: number): Row<'mydb_mijingboss_tbl'> | undefined {
    return this._bosses.find((row) => row['boss类别|d'] === type && row['等级|d'] === level);
  }

  lifeOf(type: number, level: number): number {
    return Number(this.rowOf(type, level)?.['怪物ID|s'].split('|')[0].split('_')[2] ?? 0);
  }

  woodsOf(guild: Guild): Woods {
    return guild.state('woods', () => ({ open: -1, robots: 0, realms: new Map() }));
  }

  /** The realm that the guild has woken last. */
  latest(guild: Guild): Realm | undefined {
    const { open, realms } = this.woodsOf(guild);
    return realms.get(open);
  }

  ranked({ hurt }: Realm): Hurt[] {
    return [...hurt.values()].filter(({ person }) => !isGone(person)).sort((a, b) => b.damage - a.damage);
  }

  /** Who comes after the boss has fallen still meets its shadow. */
  isHunt({ begin }: Realm): boolean {
    return this._player.now - begin < this._player.setting(HUNT);
  }

  isResting({ begin }: Realm): boolean {
    return this._player.now - begin <= this._player.setting(REST);
  }

  /** From this second on another boss may be woken. */
  sleepsUntil({ begin }: Realm): number {
    return begin + this._player.setting(REST);
  }

  strike(guild: Guild, realm: Realm, person: Person, harm: number): void {
    const wasAlive = realm.life > 0;
    realm.life = Math.max(0, realm.life - harm);
    const own = realm.hurt.get(`${person.id}`) ?? { person, damage: 0 };
    realm.hurt.set(`${person.id}`, { person, damage: own.damage + harm });
    if (wasAlive && !realm.life) this.guilds.record(guild, person, GuildNews.REALM, '在秘境收下了最后一击');
  }

  /** Whoever joins after a boss was woken waits for the next one. */
  isLate(guild: Guild, { begin }: Realm, id: Int64): boolean {
    return guild.member(id)!.joined > begin;
  }

  /** Each robot of the guild comes once. */
  robotsHunt(guild: Guild, realm: Realm, most?: number): void {
    const isDue = (id: string): boolean => !realm.hurt.has(id) && !this.isLate(guild, realm, id);
    const ids = [...guild.members.keys()].filter((id) => this.guilds.isRobot(id) && isDue(id));
    for (const robot of ids.slice(0, most).flatMap((id) => this.guilds.person(id) ?? []))
      this.strike(guild, realm, robot, Math.round(robot.power * FORCE));
  }

  /** When the day is over. Robots have also come while nobody looked. */
  settle(guild: Guild, type: number, realm: Realm): void {
    realm.isPaid = true;
    this.robotsHunt(guild, realm);
    const row = this.rowOf(type, realm.level)!;
    const tiers = this._rewards.filter((each) => each['章节|d'] === type);
    for (const [i, { person }] of this.ranked(realm).entries()) {
      const tier = tiers.find((each) => i < each['名次|d']);
      const luck = row['概率奖励|s'].split('|');
      const loot = realm.life > 0 ? [] : [row['击杀奖励|s'], row['必得奖励|s'], oneOf(luck)];
      const items = [tier?.['奖励内容|s'], ...loot].filter(Boolean).join('|');
      this.guilds.reward(person.id, items, '宗门秘境奖励', `秘境一战收场，你排第${i + 1}名。`);
    }
  }

  /** Of all guilds: whoever has left one of robots is paid, too. */
  endHunts(): void {
    for (const guild of this.guilds.all.values()) {
      const { open, realms } = this.woodsOf(guild);
      const realm = realms.get(open);
      if (realm && !realm.isPaid && !this.isHunt(realm)) this.settle(guild, open, realm);
    }
  }

  /** What members hear of it when they look at their guild. */
  topicOf(guild: Guild): string {
    const realm = this.latest(guild);
    const left = realm && this.isHunt(realm) ? this._player.setting(HUNT) - (this._player.now - realm.begin) : 0;
    return left > 0 ? `秘境还开着，再过${Math.ceil(left / 3600)}小时就合上了` : '';
  }

  /** With its last member the guild ends, and the hunt with it. */
  part(guild: Guild): void {
    const { open, realms } = this.woodsOf(guild);
    const realm = realms.get(open);
    if (guild.members.size === 1 && realm && !realm.isPaid) this.settle(guild, open, realm);
  }
}
