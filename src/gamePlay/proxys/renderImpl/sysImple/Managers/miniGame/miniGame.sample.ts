import { sample } from '#sample';
import { SideGame } from './SideGame';

/** Roads and courts are won one after the other; each brings its gift once. */
export default sample((player) => {
  const gifts = {
    [SideGame.ROADS]: player
      .table('mydb_dianbing_tbl')
      .map((row) => ({ gift: row['奖励|s'], story: row['开启条件|d'] })),
    [SideGame.COURTS]: player.table('mydb_tuishi_tbl').map((row) => ({ gift: row['奖励|s'], story: 0 })),
  };
  const won = { [SideGame.ROADS]: 0, [SideGame.COURTS]: 0 };
  const tell = (): void => player.send('120.2', { roads: won[SideGame.ROADS], courts: won[SideGame.COURTS] });

  return {
    login: tell,
    '120.1': ({ game, level }) => {
      if (game !== SideGame.ROADS && game !== SideGame.COURTS) return;
      const next = gifts[game][won[game]];
      if (!next || level !== won[game] + 1 || next.story > player.done('stagePass')) return;
      won[game]++;
      player.send('28.43', { infos: player.gain(next.gift) });
      tell();
    },
  };
});
