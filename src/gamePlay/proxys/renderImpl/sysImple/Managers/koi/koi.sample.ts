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
  const feeds = (recharge: number): boolean =>
    run.id > 0 && player.row('mydb_rmblibao_tbl', recharge)?.['活动主id|s'] === `${run.id}`;
  return {
    login: tell,
    // After the last draw it would buy no chance.
    sells: (recharge) => !feeds(recharge) || pond().roundAt(player.now) < run.items.length,
    newDay: tell,
    // The fish leap on time, whoever looks.
    passes: () => {
      if (run.id && pond().roundAt(player.now) !== toldRound) tell();
    },
    paid: (recharge) => {
      if (!feeds(recharge)) return;
      pond().feed(player);
      tell();
    },
    '28.21': ({ mainid }) => {
      if (mainid === WINDOW) tell();
    },
  };
});
