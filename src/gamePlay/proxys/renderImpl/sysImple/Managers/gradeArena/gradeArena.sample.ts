/*
 * Answers the arena's requests for one player and tells the client when the season or its peak
 * moves on. Seasons are shared through GradeSeasons, while ladder, peak and the notes of what was
 * last told belong to this player. Requests first bring everything up to date by follow and only
 * then go to the ladder or the peak.
 */
import { sample, shortOf } from '#sample';
import { GradeLadder } from './GradeLadder';
import { GradePeak } from './GradePeak';
import { GradeScribe } from './GradeScribe';
import { GradeSeasons } from './GradeSeasons';
import { FUNCTION, TEAMS } from './gradeRules';

/** A ladder of grades for each week, and on its last day the knockout of the best. */
export default sample((player) => {
  const seasons = GradeSeasons.of(player);
  const { contest, rivals } = seasons;
  const scribe = new GradeScribe(player, seasons);
  const ladder = new GradeLadder(player, seasons, scribe);
  const peak = new GradePeak(player, seasons, scribe);
  /** What the client knows: the state of the season and of its peak. */
  let told = '';
  let toldPeak = '';
  let crowned = seasons.champions;

  const tellStatus = () => {
    const { begin, end } = contest.season;
    player.send('32.18', {
      statu: seasons.status,
      nowSeason: seasons.index,
      seasonBeginTime: begin,
      seasonEndTime: end,
    });
  };
  /** Only those who play here hear of each round. */
  const takesPart = (season = seasons.index): boolean => seasons.climberOf(player).logs.has(season);
  // The turn has to come first, since all that is compared, sent and settled after it reads the
  // state that it leaves.
  const follow = () => {
    seasons.turn();
    const now = `${seasons.index} ${seasons.status}`;
    if (now !== told) tellStatus();
    told = now;
    const { peakRound, peakStatu, roundStatu } = seasons.peakNow;
    const round = `${peakStatu} ${peakRound} ${roundStatu}`;
    // While toldPeak is empty the state is only noted: a round that was already running at the
    // first look is not announced as news.
    if (toldPeak && round !== toldPeak && takesPart()) player.send('32.19', { peakStatu, peakRound, roundStatu });
    toldPeak = round;
    peak.settleBet();
    const { champions } = seasons;
    // Compared by identity, and crowned starts with the champions known at the beginning, so only
    // later ones are announced.
    if (champions === crowned) return;
    crowned = champions;
    if (champions && takesPart(champions.season))
      player.send('32.16', {
        starttime: champions.time,
        topthree: champions.three.map(({ person, points }) => ({
          name: person.name,
          onlyid: person.id,
          bodyId: rivals.figureOf(person),
          championpoint: points,
        })),
      });
  };

  return {
    opensWith: FUNCTION,
    login: () => {
      // Forgotten on purpose, so that follow sees a difference and sends the status even if
      // nothing has changed since the last login.
      told = '';
      follow();
    },
    passes: follow,
    fixes: (team) => peak.rests && TEAMS.some((type) => type === team),
    newDay: () => {
      ladder.newDay();
      peak.newDay();
    },
    '32.1': ({ parm, queryType }) => {
      follow();
      ladder.answer(queryType, shortOf(parm));
    },
    '32.9': ({ parm1, parm2, parm3, queryType }) => {
      follow();
      peak.answer(queryType, parm1, parm2, parm3);
    },
  };
});
