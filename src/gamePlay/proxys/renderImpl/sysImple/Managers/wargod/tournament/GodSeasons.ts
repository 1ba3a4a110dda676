/*
 * Moves the shared season on whenever somebody calls `turn`, and catches up on all that is due by
 * then. The clock says how many rounds should be drawn and fought; the fields play up to that,
 * then come the news of the selection, the bets and, at the end, the prizes. `isDrawn`,
 * `isSelected` and `isOver` see to it that each of these steps happens once a season, however many
 * players call.
 */
import type { Player } from '#sample';
import { isPlayer, opensAt, postOf, prizeAt, warGodOf } from '#sample';
import { GodField, leftWon } from '../GodField';
import { godTime, ROUND, Stage, SubPeriod } from '../tournamentRules';
import type { GodBets } from './GodBets';
import type { GodClock } from './GodClock';
import { FUNCTION } from './GodClock';
import type { GodFights } from './GodFights';
import type { GodGroups } from './GodGroups';

/** Ids that each season has for its fights. */
const SEASON_IDS = 100_000;
/** Ids that each field has of them. */
const FIELD_IDS = 10_000;
/** The title of the first group's supreme. */
const FIRST_TITLE = 67932184;
const SUPREME = '最后一战也是你赢的，武神的称号归你了。';

/** Brings the tournament on, from the selection to the prizes. */
export class GodSeasons {
  private readonly _prizes = this._player.table('mydb_wushentanjiangli_tbl_utf8');

  constructor(
    private readonly _player: Player,
    private readonly _clock: GodClock,
    private readonly _groups: GodGroups,
    private readonly _fights: GodFights,
    private readonly _bets: GodBets,
  ) {}

  /** Whoever comes first brings it on for all. */
  turn(): void {
    const season = this._fights.state;
    if (season.number !== this._clock.season.number) {
      // The old season may have ended with nobody there. It is settled before `_begin` replaces
      // the fields and bets that prizes and winnings are worked out from.
      if (season.fields.length && !season.isOver) {
        const all = this._clock.stages.reduce((sum, rounds) => sum + rounds, 0);
        // The clock already shows the new season, so the old one gets the sum of all stages: 8, 1,
        // 3, 2 and 1 would make 15.
        for (const field of season.fields) field.turn(all, all);
        this._tellSelected();
        this._bets.pay(false);
        this._reward();
      }
      this._begin();
    }
    const { drawn, fought, period, sub } = this._clock.time;
    // Builds the fields once more right before the first draw, to take in those who came since. It
    // has to precede `field.turn`, which would otherwise draw from the old list.
    if (drawn && !season.isDrawn) this._begin();
    for (const field of season.fields) field.turn(drawn, fought);
    this._tellSelected();
    // Needs the results of the turn above, as only fights with sections are paid.
    this._bets.pay(sub === SubPeriod.FIGHT);
    if (period === Stage.OVER && !season.isOver) this._reward();
  }

  private _begin(): void {
    const season = this._fights.state;
    const clock = this._clock;
    const fights = this._fights;
    const { begin: start, number } = clock.season;
    // The shared state was made after this selection had begun, so some rounds may have passed
    // without anybody. No news of the selection is sent in that case.
    const isPast = clock.madeAt > start + clock.begins[0];
    // Nobody who comes after its last fight takes part.
    const over = start + clock.begins.at(-1)! + clock.stages.at(-1)! * ROUND;
    season.number = number;
    // If rounds are already due, these fields are final, and `turn` doesn't build them again.
    season.isDrawn = clock.time.drawn > 0;
    season.bets = [];
    // What was over before anybody was here has no prizes.
    season.isOver = godTime(clock.madeAt - start, clock.begins, clock.stages, 0).period === Stage.OVER;
    season.isSelected = isPast;
    season.shown.clear();
    season.fields = this._groups.robots.map((others, type) => {
      const players = this._player.everywhere.players.filter(
        (each) =>
          opensAt(each, FUNCTION) <= each.now &&
          each.level >= clock.needed &&
          each.created < over &&
          this._groups.fieldOf(each) === type,
      );
      const people = [...players, ...others].sort((a, b) => b.power - a.power);
      // Nobody may be left without an opponent.
      if (people.length % 2)
        people.splice(
          people.findLastIndex((each) => !isPlayer(each)),
          1,
        );
      // Keeps ids apart between seasons and groups: season 2, group 1 starts at 210000 and has
      // room up to 219999.
      const first = number * SEASON_IDS + type * FIELD_IDS;
      // `field` and `past` get their values only after this call, so the constructor must not
      // decide any fight itself. Rounds from before the shared state existed count as past and are
      // left to chance.
      const field: GodField = new GodField(people, clock.stages, first, (fight) =>
        fights.decide(fight, isPast && field.fought < past),
      );
      const past = isPast ? godTime(clock.madeAt - start, clock.begins, clock.stages, 0).fought : 0;
      return field;
    });
  }

  /** Once the groups are drawn. */
  private _tellSelected(): void {
    const season = this._fights.state;
    const [rounds] = this._clock.stages;
    // With eight rounds of selection this waits until each field has a ninth, which shows who got
    // through.
    if (season.isSelected || season.fields.some((field) => field.rounds.length <= rounds)) return;
    season.isSelected = true;
    for (const field of season.fields)
      for (const who of this._player.everywhere.players) {
        // Whoever didn't fight in this field has no fights here and gets no mail.
        const own = field.rounds.slice(0, rounds).flatMap((_, round) => field.matchOf(who, round) ?? []);
        if (!own.length) continue;
        // On the left a win means `leftWon` is true, on the right that it is false.
        const wins = own.filter((fight) => leftWon(fight) === (fight.left === who)).length;
        const next = field.matchOf(who, rounds)
          ? '小组赛已经排好对手，开打前还能换阵容。'
          : '这一届到此为止，台下还能竞猜。';
        postOf(this._player).send(who, { title: '武神会选拔', text: `选拔赛打完，你胜了${wins}场。${next}` });
      }
  }

  private _reward(): void {
    const season = this._fights.state;
    season.isOver = true;
    // In order of the groups, so the index is the type; the titles below and the check for the
    // supreme's extra line depend on that.
    const supremes = season.fields.map((field) => field.supreme);
    // Robots don't climb to the altar, and each server has its own: of two from there, the one of the better group does.
    const climbers = supremes.filter((who): who is Player => !!who && isPlayer(who));
    for (const who of this._player.everywhere.players)
      warGodOf(who).supreme = climbers.find(({ players }) => players.includes(who)) ?? null;
    for (const [type, who] of supremes.entries()) if (who && isPlayer(who)) who.did(`title${FIRST_TITLE + type}`);
    for (const [type, field] of season.fields.entries())
      for (const who of this._player.everywhere.players) {
        // Null for those without a place in this field. No row matches then, and no mail goes out.
        const reached = field.placeOf(who);
        const rows = this._prizes.filter((row) => row['战场类型|d'] === type && row['分组类型|d'] === reached?.list);
        const prize = reached && prizeAt(rows, reached.place);
        if (prize)
          postOf(this._player).send(who, {
            title: '武神会奖励',
            text: `本届武神会落幕，你的名次是${prize['奖励描述|s']}。${who === supremes[type] ? SUPREME : ''}`,
            items: prize['奖励内容|s'],
          });
      }
  }
}
