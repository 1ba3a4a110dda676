/*
 * Answers the exchange for the sample player: HeroExchange keeps the state, and this code gives it
 * the price by camp and star and the rule that the newcomer shares the camp.
 */
import { HeroExchange, sample } from '#sample';

/** Changes heroes into others of their camp. */
export default sample((player) => {
  const exchange = new HeroExchange(player, {
    opens: () => true,
    price: (form) =>
      player
        .table('mydb_yingxiongzhuanhuan_tbl')
        .find((row) => row['阵营|d'] === form['阵营|d'] && row['星级|d'] === form['星级|d'])?.['消耗道具|s'],
    suits: (form, other) => other['阵营|d'] === form['阵营|d'],
    tell: (state) => player.send('3.104', state),
  });
  return {
    opensWith: 43, // 祈愿
    // Names the duty of the hero being exchanged, and is false for others.
    holds: (cardonlyid) => exchange.source === cardonlyid && 'exchange',
    login: () => exchange.tell(),
    heroChanged: (hero) => exchange.heroChanged(hero),
    '3.102': (asked) => player.send('3.103', exchange.answer(asked)),
  };
});
