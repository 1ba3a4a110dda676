import { event, sample } from '#sample';
import { KoiPond } from './KoiPond';

const WINDOW = 30;
const TAB = 1;

/** Whoever buys its packs may win the prize of the day. */
export default sample((player) => {
  let toldRound = 0;
  const run = event(player, WINDOW, TAB, { over: () => drawn() });
  const pond = (): KoiPond => KoiPond.of(player, run.begintime);
  const drawn = () =>
    pond().logFor(
      player,
      run.items.map((item) => item['奖励物品（战）|s']),
    );
  const tell = (): void => {
    if (!run.id) return;
    toldRound = pond().roundAt(player.now);
    player.send('31.214', { rounds: toldRound, log: drawn(), ...pond().countsFor(player) });
  };
  return {
    login: tell,
    newDay: tell,
    // The fish leap on time, whoever looks.
    passes: () => {
      if (run.id && pond().roundAt(player.now) !== toldRound) tell();
    },
    paid: (recharge) => {
      const pack = player.row('mydb_rmblibao_tbl', recharge);
      if (!run.id || pack?.['活动主id|s'] !== `${run.id}`) return;
      pond().feed(player);
      tell();
    },
    '28.21': ({ mainid }) => {
      if (mainid === WINDOW) tell();
    },
  };
});
