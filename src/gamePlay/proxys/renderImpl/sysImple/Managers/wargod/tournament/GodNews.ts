/*
 * Turns the shared season into messages for one player. `follow` first lets the season move on,
 * then sends fights, bets and stage, but only if something has changed since the last time;
 * `tellAll` forgets what was sent, so that it all goes out again. Own fights and the fights of a
 * period are sent on request. Fights in all these messages take their form from `_infoOf`, and
 * their two sides from `_sideOf`.
 */
import type { Answer } from '#game';
import type { Person, Player } from '#sample';
import { lookOf, standOf, storedFight, toBytes } from '#sample';
import type { GodFight } from '../GodField';
import { LINE_UP, Stage, SubPeriod } from '../tournamentRules';
import type { GodBets } from './GodBets';
import type { GodClock } from './GodClock';
import type { GodFights } from './GodFights';
import type { GodGroups } from './GodGroups';
import type { GodSeasons } from './GodSeasons';

/** Of a line-up. */
const PLACES = [0, 1, 2, 3, 4, 5];
/**
 * Taken from the answer to 31.112, but the fights in 31.107 and 31.111 have the same form.
 */
type Info = NonNullable<NonNullable<Answer<'31.112'>['fightinfos']>[number]>;

/** What a player hears of the tournament. */
export class GodNews {
  /** The period that the client last heard of. */
  private _told = '';

  constructor(
    private readonly _player: Player,
    private readonly _clock: GodClock,
    private readonly _groups: GodGroups,
    private readonly _fights: GodFights,
    private readonly _bets: GodBets,
    private readonly _seasons: GodSeasons,
  ) {}

  follow(): void {
    // Comes before the check of the level, so that players who are too low bring the season on as
    // well. It also makes the fields that `_tellFights` relies on.
    this._seasons.turn();
    if (this._player.level < this._clock.needed) return;
    const { period, round, sub } = this._clock.time;
    // The step from betting to fighting changes nothing but `sub`, and that is enough to send
    // everything anew.
    const state = `${this._fights.state.number} ${period} ${round} ${sub}`;
    if (state === this._told) return;
    this._told = state;
    this._tellFights();
    this._bets.tell();
    this._tellStage();
  }

  tellAll(): void {
    // No state is ever empty, so the comparison in `follow` can't match.
    this._told = '';
    this.follow();
  }

  /** All that the player has fought in this season, the latest first. */
  tellOwnFights(): void {
    const season = this._fights.state;
    const player = this._player;
    const type = this._own;
    const field = season.fields[type];
    // Of the fight that is on only who meets is known.
    const open = this._clock.time.sub === SubPeriod.FIGHT ? field?.matchOf(player) : undefined;
    // The open fight is copied with no sections: the shared one keeps its result, and its line-ups
    // drop out of `formationdetail` as well.
    const fought = (field?.fights ?? [])
      .filter(({ left, right }) => left === player || right === player)
      .map((fight) => (fight === open ? { ...fight, sections: [] } : fight));
    // Fights go latest first, line-ups in the order they were fought. Records without a stored
    // line-up are left out.
    player.send('31.111', {
      playerOnlyId: player.id,
      fightinfos: fought.toReversed().map((fight) => this._infoOf(fight, type)),
      formationdetail: fought.flatMap(({ sections }) =>
        sections.flatMap(({ record }) => season.shown.get(record) ?? []),
      ),
    });
  }

  tellPeriod(belongtype: number, period: number): void {
    // A group that doesn't exist gives an empty list, not an error.
    const fights = this._fights.state.fields[belongtype]?.fights.filter((fight) => fight.period === period) ?? [];
    this._player.send('31.112', {
      belongtype,
      period,
      fightinfos: fights.map((fight) => this._infoOf(fight, belongtype)),
    });
  }

  /** Where the player fights: who has risen meanwhile stays there until the season ends. */
  private get _own(): number {
    // Looks at the first round of the selection, whose pairs stay as they are. Only those who
    // aren't in it are placed by their present level.
    const joined = this._fights.state.fields.findIndex((field) => field.matchOf(this._player, 0));
    return joined < 0 ? this._groups.fieldOf(this._player) : joined;
  }

  private _tellStage(): void {
    const { begin: seasonstarttime, number: seasonver } = this._clock.season;
    const { period, round: roundindex, since, sub: subperiod } = this._clock.time;
    // One clock runs for all groups, so their rows differ in nothing but the type. Between rounds
    // the start is 0; otherwise `since`, which counts from the start of the season, becomes a
    // point in time.
    this._player.send('31.105', {
      seasonstarttime,
      seasonver,
      period,
      singlefieldinfo: this._groups.rows.map((row) => ({
        belongtype: row['分组类型|d'],
        roundindex,
        subperiod,
        roundstarttime: roundindex ? seasonstarttime + since : 0,
      })),
    });
  }

  /** In the selection only the player's own fight. */
  private _tellFights(): void {
    const { period, round: roundindex } = this._clock.time;
    const belongtype = this._own;
    const field = this._fights.state.fields[belongtype];
    // Also true before the selection, when there may be no fight yet; the list is then empty.
    // Later stages send the whole latest round of the group.
    const isSelection = period <= Stage.SELECTION;
    const fights = isSelection
      ? [field.matchOf(this._player)].flatMap((fight) => fight ?? [])
      : (field.rounds.at(-1) ?? []);
    const versusInfos = fights.map((fight) => this._infoOf(fight, belongtype));
    this._player.send('31.107', { belongtype, period, roundindex, isinit: true, versusInfos });
  }

  /**
   * Sections are numbered from 1, and the winner is 0 for left and 1 for right. A record that is
   * no longer stored goes out as 0.
   */
  private _infoOf(fight: GodFight, belongtype: number): Info {
    return {
      fightid: fight.id,
      belongtype,
      period: fight.period,
      roundindex: fight.round,
      belonggroup: fight.list,
      belongElimiGroup: fight.group,
      belongElimiFightPos: fight.pos,
      belongFinalFigthPos: fight.finalPos,
      sectioninfos: fight.sections.map(({ leftWins, record }, i) => ({
        sectionid: i + 1,
        winside: leftWins ? 0 : 1,
        fightrecord: storedFight(this._player, record) ? record : 0,
      })),
      playerinfos: [this._sideOf(fight.left, 0), this._sideOf(fight.right, 1)],
    };
  }

  private _sideOf(person: Person, fightside: number) {
    const { array, fighters, power } = standOf(person, LINE_UP);
    // Gives six entries in order of place, whatever the order of the fighters. With fighters on 0
    // and 3 only, the other four places are sent as zeros.
    const cardinfos = PLACES.map((place) => {
      const fighter = fighters.find(({ postype }) => postype === place);
      return { itemid: fighter?.cardid ?? 0, itemcount: fighter?.lev ?? 0 };
    });
    return {
      fightside,
      playeronlyid: person.id,
      csonlyid: person.id,
      playername: toBytes(person.name),
      cardinfos,
      headid: lookOf(this._player, person),
      headframeid: person.frame,
      level: person.level,
      zhenfatype: array,
      fightscore: power,
    };
  }
}
