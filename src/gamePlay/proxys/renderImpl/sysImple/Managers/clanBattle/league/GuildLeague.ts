import type { Guild, Person, Player, Row } from '#sample';
import { guildsOf, isGone, isPlayer, mondayOf, once, plain, randomBelow, weekdayOf, weekOf } from '#sample';
import { CHALLENGES, PLACES, STRENGTH } from '../battleRules';
import type { BattleDays } from './BattleDays';
import type { Battle, BattlePlan, Challenge, Side } from './BattlePlan';
import { total } from './BattlePlan';

const MERITS = ['简单难度功勋|d', '普通难度功勋|d', '困难难度功勋|d'] as const;
/** Days that are made up for after nobody was there. */
const MISSED = 7;
/** Points that the winner of a battle gains: who wins all evenings of a season reaches the highest tier. */
const WON = 210;
/** Points that the loser gains all the same. */
const LOST = 15;
/** Weeks of a season. */
const SEASON = 4;
/** Seconds between two challenges of a guild's robots. */
const PACE = 60;
export const RECORDS = 50;

/** What somebody has won in a season. */
interface Merit {
  readonly person: Person;
  /** The first guild that they have fought for, and the day on which they did. */
  readonly guild: Guild;
  readonly since: number;
  readonly merit: number;
}

/** The best guild of a season. */
interface Champion {
  readonly season: number;
  readonly guild: Guild;
  /** For whoever pays it respect. */
  readonly gift: string;
  likes: number;
}

interface League {
  battle: Battle | null;
  /** From 1, and the weeks that it belongs to. */
  season: number;
  weeks: number;
  readonly scores: Map<number, number>;
  readonly merits: Map<string, Merit>;
  readonly winners: Champion[];
}

/** What a guild's members read that evening of the battle and of their chest. */
const Outcome = { WON: '赢了。获胜宝箱', LOST: '输了。落败宝箱', DRAWN: '打平了，两边都按落败算。落败宝箱' } as const;
/** The title of a season's rewards. */
const CLOSING = '宗门战赛季奖励';
const WEEKDAYS = '日一二三四五六';

/** Battles and seasons of all guilds of a server. */
export class GuildLeague {
  private readonly _guilds = guildsOf(this._player);
  private readonly _tiers = this._player.table('mydb_guildWarduanwei_tbl');
  readonly state = this._player.shared<League>('league', () => ({
    battle: null,
    season: 1,
    weeks: 0,
    scores: new Map(),
    merits: new Map(),
    winners: [],
  }));

  constructor(
    private readonly _player: Player,
    private readonly _days: BattleDays,
    private readonly _plan: BattlePlan,
  ) {}

  /** Today's. Guilds also met on the evenings when nobody looked. */
  battle(): Battle {
    let latest = this.state.battle;
    while (!latest || latest.day < this._player.today) {
      if (latest) this.end(latest);
      const day = latest ? Math.max(latest.day + 1, this._player.today - MISSED) : this._player.today;
      this._turnSeason(day);
      latest = this._plan.stage(day, latest?.met);
      this.state.battle = latest;
    }
    return latest;
  }

  scoreOf(guild: Guild): number {
    return this.state.scores.get(guild.id) ?? 0;
  }

  /** Only who was a member when the day began fights, and shares what the battle brings. */
  isOld(guild: Guild, id: Player['id'], day: number): boolean {
    return (guild.member(id)?.joined ?? Number.POSITIVE_INFINITY) < this._player.beginOf(day);
  }

  meritOf(person: Person, guild: Guild, { merits } = this.battle()) {
    const own = merits.get(`${person.id}`) ?? { person, guild, merit: 0, count: 0 };
    merits.set(`${person.id}`, own);
    return own;
  }

  note(at: Battle, side: Side, place: number, challenge: Pick<Challenge, 'attacker' | 'id' | 'star' | 'time'>) {
    const { attacker, star } = challenge;
    const { person: target, robotId } = at.sides.get(side.foe.id)!.places[place - 1];
    const own = this.meritOf(attacker, side.guild, at);
    own.count++;
    if (star) {
      side.stars.set(place, Math.max(star, side.stars.get(place) ?? 0));
      const row =
        this._plan.robots.find((each) => each['主键|d'] === robotId) ??
        this._plan.rowAt(side.foe, Math.min(place, PLACES));
      own.merit += row?.[MERITS[star - 1]] ?? 0;
    }
    const record = { ...challenge, target, guild: side.guild, win: star > 0 };
    at.records = [record, ...at.records].slice(0, RECORDS * at.sides.size);
  }

  /** Robots take what they can, one of each guild at a time. */
  robotsFight(at: Battle, until: number) {
    for (; at.robots + PACE <= until; at.robots += PACE)
      for (const side of at.sides.values()) {
        const next = [...side.guild.members.keys()].find(
          (id) => this._guilds.isRobot(id) && (at.merits.get(id)?.count ?? 0) < CHALLENGES,
        );
        const attacker = next && this._guilds.person(next);
        const places = at.sides.get(side.foe.id)?.places ?? [];
        if (!attacker || !places.length) continue;
        const place = 1 + randomBelow(places.length);
        const { power } = places[place - 1].person;
        const star = STRENGTH.findLastIndex((share) => attacker.power >= power * share) + 1;
        this.note(at, side, place, { attacker, star, id: 0, time: at.robots });
      }
  }

  /** Answers whether that had still to be done. */
  end(over: Battle): boolean {
    if (over.isPaid || !over.sides.size) return false;
    this.robotsFight(over, this._player.beginOf(over.day) + this._days.session(over.day)!.until);
    this._settle(over);
    return true;
  }

  private _tierOf(guild: Guild): Row<'mydb_guildWarduanwei_tbl'> {
    return (
      this._tiers.findLast((row) => Number(row['分数区间|s'].split('_')[0]) <= this.scoreOf(guild)) ?? this._tiers[0]
    );
  }

  private _settle(over: Battle) {
    over.isPaid = true;
    const evening = over.day === this._player.today ? '今晚' : `周${WEEKDAYS[weekdayOf(over.day)]}晚上`;
    for (const side of over.sides.values()) {
      const lead = total(side) - total(over.sides.get(side.foe.id)!);
      const outcome = lead > 0 ? Outcome.WON : lead < 0 ? Outcome.LOST : Outcome.DRAWN;
      const isWon = outcome === Outcome.WON;
      const chest = this._tierOf(side.guild)[isWon ? '获胜宝箱|s' : '失败宝箱|s'];
      for (const id of this._sharersOf(side.guild, over))
        this._guilds.reward(id, chest, '宗门战宝箱', `${evening}对阵${plain(side.foe.name)}，${outcome}人人有份。`);
      this.state.scores.set(side.guild.id, this.scoreOf(side.guild) + (isWon ? WON : LOST));
      this._guilds.refresh(side.guild);
      const [best] = [...over.merits.values()]
        .filter(({ guild, merit }) => guild === side.guild && merit > 0)
        .sort((a, b) => b.merit - a.merit);
      if (isWon && best && isPlayer(best.person)) best.person.did('title17');
    }
    for (const [id, { count, guild, merit, person }] of over.merits) {
      const { merit: before, ...first } = this.state.merits.get(id) ?? { guild, merit: 0, since: over.day };
      if (count > 0) this.state.merits.set(id, { ...first, person, merit: before + merit });
    }
  }

  /** Whoever has fought keeps their share, also when they are no longer in the guild. */
  private _sharersOf(guild: Guild, { day, merits }: Battle): string[] {
    const members = [...guild.members.keys()].filter((id) => this.isOld(guild, id, day));
    const fighters = [...merits].flatMap(([id, own]) => (own.guild === guild && own.count > 0 ? [id] : []));
    return once([...members, ...fighters]);
  }

  /** After some weeks all begin anew. */
  private _turnSeason(day: number) {
    const weeks = Math.floor(weekOf(day) / SEASON);
    if (this.state.weeks === weeks) return;
    const best = this._guilds.ranking.toSorted((a, b) => this.scoreOf(b) - this.scoreOf(a))[0];
    if (this.state.weeks && best && this.scoreOf(best)) this._endSeason(best);
    this.state.weeks = weeks;
    this.state.scores.clear();
    this.state.merits.clear();
  }

  /** Who comes in the last week of a season has no share in it: by its number. In the first week of a server all have just come. */
  private get _lastCall(): number {
    const { serverDay, today } = this._player;
    const lastMonday = mondayOf(7 * ((this.state.weeks + 1) * SEASON - 1));
    return Math.max(lastMonday, today - serverDay + 8);
  }

  /** They were in the guild all the season, or came in time and have fought. */
  private _hasShare(guild: Guild, id: string): boolean {
    const begin = this._player.beginOf(mondayOf(7 * this.state.weeks * SEASON));
    const isFirst = (guild.member(id)?.joined ?? 0) <= Math.max(begin, guild.founded);
    return this.isOld(guild, id, this._lastCall) && (isFirst || this.state.merits.has(id));
  }

  /** All who were there have their share of what the tiers bring, and the best guild goes down in history. */
  private _endSeason(best: Guild): void {
    this.state.winners.push({
      season: this.state.season++,
      guild: best,
      gift: this._tierOf(best)['膜拜奖励|s'],
      likes: 0,
    });
    const giftsOf = (guild: Guild): string => {
      const tier = this._tierOf(guild);
      return guild === best ? `${tier['赛季奖励|s']}|${tier['最强公会奖励|s']}` : tier['赛季奖励|s'];
    };
    const sharers = new Set<string>();
    for (const guild of this._guilds.ranking) {
      const honour = guild === best ? '本季魁首就是我们。' : '';
      const text = `赛季收官，宗门段位：${this._tierOf(guild)['段位名称|s']}。${honour}`;
      for (const id of guild.members.keys()) {
        if (!this._hasShare(guild, id)) continue;
        sharers.add(id);
        this._guilds.reward(id, giftsOf(guild), CLOSING, text);
      }
    }
    // Whoever has fought for a guild and is in none that shares with them has their share there.
    for (const [id, { guild, since }] of this.state.merits) {
      if (sharers.has(id) || since >= this._lastCall) continue;
      const text = `赛季收官。你替${plain(guild.name)}出过战，那边的段位是${this._tierOf(guild)['段位名称|s']}，你的一份也在。`;
      this._guilds.reward(id, giftsOf(guild), CLOSING, text);
    }
    const [first] = [...this.state.merits.values()]
      .filter(({ merit, person }) => merit > 0 && !isGone(person))
      .sort((a, b) => b.merit - a.merit);
    if (first)
      this._guilds.reward(
        first.person.id,
        this._tierOf(first.guild)['最强个人奖励|s'],
        CLOSING,
        '赛季收官，各宗功勋数你最高。',
      );
  }
}
