import { event, sample } from '#sample';
import { KoiPond } from './KoiPond';

const [WINDOW, TAB] = [30, 1];

/** Whoever buys its packs may win the prize of the day. */
export default sample((player) => {
  const run = event(player, WINDOW, TAB);
  const tell = (): void => {
    if (!run.id) return;
    const pond = KoiPond.of(player, run.begintime);
    const log = pond.logFor(
      player,
      run.items.map((item) => item['奖励物品（战）|s']),
    );
    player.send('31.214', { rounds: pond.roundAt(player.now), log, ...pond.countsFor(player) });
  };
  return {
    login: tell,
    newDay: tell,
    paid: (recharge) => {
      const pack = player.row('mydb_rmblibao_tbl', recharge);
      if (!run.id || pack?.['活动主id|s'] !== `${run.id}`) return;
      KoiPond.of(player, run.begintime).feed(player);
      tell();
    },
    '28.21': ({ mainid }) => {
      if (mainid === WINDOW) tell();
    },
  };
});
