/*
 * Turns the shared state of the league into the messages that a player's client shows: the
 * summary, the battlefield, one target and the records. What it sends rests on the league's
 * battle(), which first settles evenings that have passed and stages today's. A side's stars are
 * kept by the foe's place, from 1, and count what that side has won. The check that refuses entry
 * here is also the one that LeagueFighter makes before a fight.
 */
import type { Guild, Person, Player } from '#sample';
import { guildsOf, isPlayer, lookOf, simpleInfo, toBytes } from '#sample';
import { emErrtype, RecordType } from '../battleRules';
import type { BattleDays } from './BattleDays';
import type { Challenge, Side } from './BattlePlan';
import { total } from './BattlePlan';
import type { GuildLeague } from './GuildLeague';
import { RECORDS } from './GuildLeague';

/** What a player hears of their guild's battles. */
export class LeagueNews {
  private readonly _guilds = guildsOf(this._player);

  constructor(
    private readonly _player: Player,
    private readonly _days: BattleDays,
    private readonly _league: GuildLeague,
  ) {}

  /**
   * The receiver may be somebody other than the player who owns this object, so guild, looks and
   * count are taken from the receiver. A guild without a battle today still gets its score and
   * seasons, with an empty foe and no stars.
   */
  tell(to: Player) {
    const guild = this._guilds.of(to);
    if (!guild) return;
    // This call may end a season and clear the scores, so it has to come before score and season
    // are read below.
    const { merits, sides } = this._league.battle();
    const own = sides.get(guild.id);
    const foe = own && sides.get(own.foe.id);
    // Equal merits get successive ranks: 300, 300 and 100 become 1, 2 and 3.
    const ranks = [...merits.values()]
      // Who has only looked around isn't placed.
      .filter((each) => each.guild === guild && each.count > 0)
      .sort((a, b) => b.merit - a.merit)
      .map(({ merit, person }, i) => ({
        rank: i + 1,
        onlyId: person.id,
        headId: lookOf(to, person),
        headframeid: person.frame ?? 0,
        szName: person.name,
        scoreVal: person.power,
        dwVal: merit,
      }));
    // The count is read straight from the map, since meritOf would add an entry for whoever has
    // none.
    to.send('31.47', {
      scoreVal: this._league.scoreOf(guild),
      nSeason: this._league.state.season,
      ranks,
      seasons: this._seasons,
      foeName: own?.foe.name ?? '',
      battleVal: merits.get(`${to.id}`)?.count ?? 0,
      starVal: own ? total(own) : 0,
      foeStarVal: foe ? total(foe) : 0,
    });
  }

  enter(guild: Guild) {
    const player = this._player;
    const cantType = this.reasonOf(guild);
    const own = this._league.battle().sides.get(guild.id);
    const foe = own && this._league.battle().sides.get(own.foe.id);
    // Who is still there as it ends sees how.
    const isSeen = !cantType || (cantType === emErrtype.ET_CANT && this._days.isOver);
    // Without a pairing there is nobody to draw, so the reason goes out alone.
    if (!isSeen || !own || !foe) {
      player.send('31.46', { onlyId: player.id, clanId: guild.id, cantType });
      return;
    }
    // Their stars are what was won against them.
    const infosOf = (side: Side, won: Side['stars']) =>
      side.places.map(({ person, robotId }, i) => ({
        robotId,
        headId: lookOf(player, person),
        onlyId: person.id,
        scoreVal: person.power,
        starVal: won.get(i + 1) ?? 0,
        szName: toBytes(person.name),
      }));
    // If our guild has won 3 stars at place 2, the foe's second member carries 3 and the foe's
    // total contains them.
    player.send('31.46', {
      onlyId: player.id,
      clanId: guild.id,
      cantType,
      buffLev: this.strengthOf(guild),
      myInfos: infosOf(own, foe.stars),
      tarInfos: infosOf(foe, own.stars),
      // Like those of their members, these are the stars that each guild has lost.
      myClanstarVal: total(foe),
      tarClanstarVal: total(own),
    });
  }

  /**
   * Places count from 1, and one that nobody holds gets no answer. Asking for the count through
   * meritOf leaves an entry with count 0 for a player who hasn't fought yet, which is why rankings
   * and shares test the count.
   */
  scout(guild: Guild, place: number) {
    const own = this._league.battle().sides.get(guild.id);
    const target = own && this._league.battle().sides.get(own.foe.id)?.places[place - 1];
    if (!own || !target) return;
    const { person, robotId } = target;
    this._player.send('31.49', {
      onlyId: person.id,
      clanId: own.foe.id,
      starVal: own.stars.get(place) ?? 0,
      robotId,
      tarPosVal: place,
      battleVal: this._league.meritOf(this._player, guild).count,
      tarClanLev: own.foe.level,
      info: robotId ? null : { simpleinfo: simpleInfo(person) },
    });
  }

  /**
   * Records are stored newest first, so cutting after the filter keeps the latest that match. For
   * the guild these are the challenges that it made, not those that it suffered; for the player
   * they are both.
   */
  tellRecords(guild: Guild, queryType: number) {
    const player = this._player;
    const isShown = ({ attacker, guild: home, target }: Challenge): boolean =>
      queryType === RecordType.QT_CLAN
        ? home === guild
        : [attacker, target].some(({ id }) => `${id}` === `${player.id}`);
    const named = (person: Person) => ({
      name: toBytes(person.name),
      headid: lookOf(player, person),
      level: person.level,
      ...(isPlayer(person) ? { onlyid: person.id } : { botid: Number(person.id) }),
    });
    const infos = this._league
      .battle()
      .records.filter(isShown)
      .slice(0, RECORDS)
      .map(({ attacker, id, star, target, time, win }) => ({
        info: { attacker: named(attacker), target: named(target), attackerwin: win, thetime: time, recordid: id },
        star,
      }));
    player.send('31.89', { queryType, onlyid: player.id, infos });
  }

  /**
   * The first obstacle wins: time, then level, then a guild without a battle, then a member who
   * joined today. Callers take any truthy result as a refusal, so ET_NONE has to be 0.
   */
  reasonOf(guild: Guild): number {
    if (!this._days.isHeld) return this._days.session() ? emErrtype.ET_CANT : emErrtype.ET_OPEN;
    if (this._player.level < this._days.rules['等级需求|d']) return emErrtype.ET_PLAY;
    if (!this._league.battle().sides.has(guild.id)) return emErrtype.ET_DST;
    return this._league.isOld(guild, this._player.id, this._player.today) ? emErrtype.ET_NONE : emErrtype.ET_TIME;
  }

  /**
   * Levels 1 to 4 give 1, level 5 gives 2, and from 17 on it stays at 5. A fight turns this into
   * 3400 + 600 × strength, so strength 5 makes 6400.
   */
  strengthOf({ level }: Guild): number {
    return Math.min(5, Math.ceil(level / 4));
  }

  /**
   * The running season leads without a champion, then the past ones follow from the latest back.
   * Reversing makes a new array, so the stored winners keep their order.
   */
  private get _seasons() {
    return [
      { nSeason: this._league.state.season, szClanName: '', nVal: 0 },
      ...this._league.state.winners
        .map(({ guild, likes, season }) => ({ nSeason: season, szClanName: guild.name, nVal: likes }))
        .toReversed(),
    ];
  }
}
