import { LonePlay, sample } from '#sample';
import { EVENT_T } from './guys/crowd';
import { SideGame } from './SideGame';

/** Seconds that the gates and foes of a road take at least: all of them are met, one after the other. */
const lengthOf = (events: string): number =>
  (events.split('|').filter((event) => !event.startsWith('rot')).length * EVENT_T) / 1000;

/** Roads and courts are won one after the other; each brings its gift once. */
export default sample((player) => {
  const levels = {
    [SideGame.ROADS]: player
      .table('mydb_dianbing_tbl')
      .map((row) => ({ gift: row['奖励|s'], story: row['开启条件|d'], takes: lengthOf(row['关卡|s']) })),
    [SideGame.COURTS]: player.table('mydb_tuishi_tbl').map((row) => ({ gift: row['奖励|s'], story: 0, takes: 0 })),
  };
  const won = { [SideGame.ROADS]: 0, [SideGame.COURTS]: 0 };
  const play = new LonePlay(player);
  const tell = (): void => player.send('120.2', { roads: won[SideGame.ROADS], courts: won[SideGame.COURTS] });

  return {
    login: () => {
      play.login();
      tell();
    },
    '120.1': ({ game, level }) => {
      if (game !== SideGame.ROADS && game !== SideGame.COURTS) return;
      const next = levels[game][won[game]];
      const isNext = next && level === won[game] + 1 && next.story <= player.done('stagePass');
      if (isNext && play.wins(next.takes)) {
        won[game]++;
        player.award(next.gift);
      }
      // Whoever has gone on without it comes back.
      tell();
    },
  };
});
