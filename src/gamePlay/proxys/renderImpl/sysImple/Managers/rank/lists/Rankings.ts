import type { Answer } from '#game';
import type { Person, Player } from '#sample';
import { giveLooks, guildsEverywhere, lookOf, personOf, ranked, Score, shownHeroes, summaryOf, toBytes } from '#sample';
import type { Progress } from './Progress';
import { FIRST_CAMP, PODIUM, Ranking } from './Progress';

type Row = NonNullable<Answer<'16.2'>['info']>[number] & { readonly guid: Player['id']; readonly dwValue: number };
const CAMPS = 6;
/** Those that count single steps. */
const COUNTED: readonly number[] = [Ranking.STAGE, Ranking.LEVEL];
/** Titles for the best when one of the server's first days ends. */
const OPENING = [
  { day: 1, types: [Ranking.POWER], title: 'title21', last: 3 },
  { day: 3, types: [Ranking.STAGE], title: 'title22', last: 3 },
  { day: 5, types: Array.from({ length: CAMPS }, (_, camp) => FIRST_CAMP + camp), title: 'title23', last: 3 },
  { day: 7, types: [Ranking.POWER], title: 'title24', last: 1 },
] as const;

/** Lists of the best, and what their places bring. */
export class Rankings {
  /** Who has come how far, by ranking and player: many stand on the same stage. */
  private readonly _scores = this._player.shared('scores of rankings', () => new Map<string, Score>());
  /** The server's first day whose titles aren't given yet. */
  private _untitled = this._player.serverDay;

  constructor(
    private readonly _player: Player,
    private readonly _progress: Progress,
  ) {}

  /** Of equals whoever came so far first stands ahead. */
  note(): void {
    for (const type of COUNTED) this._scoreOf(this._player, type);
  }

  private _scoreOf(player: Player, type: number): Score {
    const key = `${type} ${player.id}`;
    const score = this._scores.get(key) ?? new Score(player);
    this._scores.set(key, score);
    score.points = this._progress.worthOf(player, type);
    return score;
  }

  /** With `isAll` also those for whom the list has no place. */
  rowsOf(type: number, isAll = false, { players, robots } = this._companyOf(type, isAll)): readonly Row[] {
    if (!this._isOwn(type)) return ranked(this._player, type) ?? [];
    const rules = this._player.table('mydb_paihangbang_tbl').find((row) => row['排行榜类型|d'] === type);
    const inOrder = COUNTED.includes(type)
      ? players.toSorted((a, b) => Score.compare(this._scoreOf(a, type), this._scoreOf(b, type)))
      : players;
    return [...inOrder, ...robots]
      .map((person) => ({ person, dwValue: this._progress.worthOf(person, type) }))
      .filter(({ dwValue }) => dwValue >= (rules?.['上榜条件|d'] ?? 0))
      .sort((a, b) => b.dwValue - a.dwValue)
      .slice(0, isAll ? undefined : (rules?.['入榜人数|d'] ?? 0))
      .map(({ dwValue, person }, i) => ({
        guid: person.id,
        rank: i + 1,
        szName: person.name,
        dwLevel: person.level,
        dwValue,
        headId: lookOf(this._player, person),
        headFrameId: person.frame ?? 1,
      }));
  }

  tellRanking(_type: number): void {
    if (!this._isOwn(_type) && !ranked(this._player, _type)) return;
    const rows = this.rowsOf(_type);
    const camp = _type - FIRST_CAMP;
    const cardInfo =
      camp >= 0 && camp < CAMPS
        ? rows.map(({ guid }) => ({ cards: this._campHeroes(personOf(this._player, guid)!, camp) }))
        : [];
    this._player.send('16.2', { retmsgValid: true, _type, info: [...rows], tops: this._topsOf(rows), cardInfo });
  }

  /** A hero of somebody on the list of a camp. */
  tellHero(nType: number, userOnlyId: Player['id'], hero?: number): void {
    const person = personOf(this._player, userOnlyId);
    const heroes = person ? this._progress.heroesOf(person, nType - FIRST_CAMP) : [];
    const asked = heroes.filter(({ cardonlyid }) => cardonlyid === hero);
    if (person && asked.length) this._player.send('16.13', { nType, userOnlyId, info: shownHeroes(person, asked)[0] });
    // Its owner doesn't have it any more: the list shows who stands there now.
    else this.tellRanking(nType);
  }

  /** The best of all servers. */
  tellScores(): void {
    const rows = this.rowsOf(Ranking.POWER, false, this._player.everywhere);
    const infos = rows.map(({ dwLevel, dwValue, guid, headFrameId, headId, szName = '' }) => ({
      onlyId: guid,
      szName: toBytes(szName),
      val1: dwValue,
      level: dwLevel,
      headId,
      headframeid: headFrameId,
    }));
    this._player.send('31.85', { infos, top3: this._topsOf(rows) });
  }

  /** The best guilds of all servers. */
  tellGuilds(): void {
    const best = guildsEverywhere(this._player)
      .flatMap((guilds) => guilds.ranking.map((guild) => ({ guild, guilds, power: guilds.powerOf(guild) })))
      .sort((a, b) => b.power - a.power);
    const infos = best.slice(0, 50).map(({ guild, guilds }) => {
      const master = guild.master && guilds.person(guild.master.id);
      return { baseInfo: summaryOf(guilds, guild), bodyid: master ? (master.body ?? lookOf(this._player, master)) : 0 };
    });
    this._player.send('31.83', { infos });
  }

  /** For the best of the days that have ended: several, if the server has slept. */
  giveTitles(): void {
    const { serverDay } = this._player;
    const ended = OPENING.filter(({ day }) => day >= this._untitled && day < serverDay);
    this._untitled = serverDay;
    for (const { last, title, types } of ended)
      for (const type of types) {
        const rank = this.rowsOf(type).find(({ guid }) => guid === this._player.id)?.rank ?? 0;
        giveLooks(this._player, rank, { [title]: last });
      }
  }

  /** Features answer for all others. */
  private _isOwn(type: number): boolean {
    return Object.values<number>(Ranking).includes(type) || (type >= FIRST_CAMP && type < FIRST_CAMP + CAMPS);
  }

  /** Prizes of places are for players of one server. */
  private _companyOf(type: number, isAll: boolean) {
    return type === Ranking.GUARDS_ACROSS && !isAll ? this._player.everywhere : this._player;
  }

  private _topsOf(rows: readonly { readonly guid: Player['id'] }[]) {
    return rows.slice(0, PODIUM).flatMap(({ guid }) => {
      const person = personOf(this._player.everywhere, guid);
      if (!person) return [];
      const bodyId = person.body ?? lookOf(this._player, person);
      return [{ onlyId: guid, bodyId, lev: person.level, titleId: person.title }];
    });
  }

  private _campHeroes(person: Person, camp: number) {
    const best = this._progress.bestOf(person, camp);
    return shownHeroes(
      person,
      best.map(({ hero }) => hero),
    );
  }
}
