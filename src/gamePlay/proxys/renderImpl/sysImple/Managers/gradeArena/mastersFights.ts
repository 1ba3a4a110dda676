import type { Player } from '#sample';
import type { GradeScribe } from './GradeScribe';
import type { GradeSeasons, Report } from './GradeSeasons';

/** Masters whose fights everybody can look at. */
const MASTERS = 6;
/** Seconds from one of their fights to the next. */
const PAUSE = 3600;

/** The best are at it, too: another match comes each hour. All players see the same ones, the latest first. */
export function mastersFights(player: Player, seasons: GradeSeasons, scribe: GradeScribe): readonly Report[] {
  const reports = player.everywhere.shared('grade masters', () => [] as Report[]);
  // While the best meet at the peak, the ladder rests.
  const { begin, end } = seasons.contest.season;
  const now = Math.min(player.now, end);
  const fight = (time: number): void => {
    const [a, b] = seasons.contest.list.slice(0, MASTERS).sort(() => Math.random() - 0.5);
    const { fights, win } = seasons.series(a.person, b.person);
    const ids = fights.map(({ id }) => id);
    reports.unshift(scribe.reportOf(a, b, win, ids, time));
  };
  if (!reports.length) {
    // The first who looks finds what has happened before.
    for (let ago = MASTERS - 1; ago >= 0; ago--) if (now - ago * PAUSE >= begin) fight(now - ago * PAUSE);
  } else if (now - (reports[0].dwTime ?? 0) > PAUSE) fight(now);
  reports.splice(2 * MASTERS);
  return reports;
}
