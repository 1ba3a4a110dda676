import { event, HeroExchange, postOf, sample } from '#sample';

const WINDOWS = [2, 4];
const TAB = 62;
const CAMPS = [4, 5];

/** Changes heroes of the demons and the gods into others of both. */
export default sample((player) => {
  const runs = WINDOWS.map((window) => event(player, window, TAB, { over: () => over(window) }));
  const exchange = new HeroExchange(player, {
    opens: () => runs.some(({ id }) => id),
    price: (form) =>
      player
        .table('mydb_yinyangzhuanhuan_tbl')
        .find((row) => row['阵营|d'] === form['阵营|d'] && row['星级|d'] === form['星级|d'])?.['消耗道具|s'],
    suits: (_, other) => CAMPS.includes(other['阵营|d']),
    tell: (state) => player.send('28.83', state),
  });
  /** Where the other window still has it, the result waits there; else its source is free again. */
  const over = (window: number): void => {
    if (runs.some(({ id }, i) => id && WINDOWS[i] !== window)) return;
    postOf(player).sendBack(player, runs[WINDOWS.indexOf(window)].name, exchange.end());
  };
  return {
    opensWith: runs,
    holds: (cardonlyid) => exchange.source === cardonlyid && 'exchange',
    login: () => exchange.tell(),
    heroChanged: (hero) => exchange.heroChanged(hero),
    '28.81': (asked) => player.send('28.82', exchange.answer(asked)),
  };
});
