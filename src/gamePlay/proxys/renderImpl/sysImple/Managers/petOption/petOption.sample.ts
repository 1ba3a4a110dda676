/*
 * Answers the draw activity's messages for a sample player. A choice sets the wish, which feeds
 * both the chances and the guarantee of the lottery; a draw takes prizes from there, reports the
 * state and then sends the items.
 */
import type { Chance } from '#sample';
import { chancesIn, event, Lottery, sample } from '#sample';
import { PetAsk } from './PetAsk';
import { wishedWeight } from './wishedWeight';

const WINDOW = 56;
const DRAW_TAB = 138;
const GOALS = 192;
const WHISTLE = 670160;
const DRAWS = 'pass26';

/** A whistle that calls the pet that the player wishes for. */
export default sample((player) => {
  const pets = player.table('mydb_zhanlingzixuan_tbl').map((row) => {
    const [item, count] = row['战灵碎片id|s'].split('_').map(Number);
    // A row of 190201_30 gives item 190201, count 30 and weight 9000 / 30 = 300.
    return { item, count, weight: wishedWeight(count), after: row['保底次数|d'] };
  });
  let wish: (typeof pets)[number] | undefined;

  // Reads run, which is declared further down, so it must not be called before event has returned.
  const chances = (): Chance[] => [...chancesIn(run.items[0]?.['文字1|s'] ?? ''), ...(wish ? [wish] : [])];
  const lottery = new Lottery(player, {
    chances,
    item: WHISTLE,
    free: 1,
    // Without a wish no number of draws ever reaches the guarantee.
    sure: () => (wish ? { after: wish.after, prizes: [wish] } : { after: Number.POSITIVE_INFINITY, prizes: [] }),
  });
  const run = event(player, WINDOW, DRAW_TAB, {
    waits: () => lottery.hasFree,
    invites: () => lottery.hasItems,
    over: () => {
      wish = undefined;
    },
  });
  event(player, WINDOW, GOALS, { rounds: true, count: () => lottery.count, over: () => lottery.over() });

  const tell = (): void =>
    player.send('28.243', { freeUsed: lottery.free, guarantee: lottery.since, petid: wish?.item ?? 0 });
  const draw = (draws: number): void => {
    // Without a wish, or for a number other than 1 or 10, the lottery is left alone and an empty
    // list goes out.
    const { prizes } = wish && [1, 10].includes(draws) ? lottery.draw(draws) : { prizes: [] };
    if (prizes.length) player.did(DRAWS, draws);
    tell();
    player.send('28.244', { items: prizes.map(({ count, item }) => ({ itemid: item, itemcount: count })) });
  };

  return {
    opensWith: run,
    login: tell,
    newDay: () => {
      lottery.newDay();
      tell();
    },
    '28.243': ({ operate, param }) => {
      if (!run.isSeen) return;
      if (operate === PetAsk.DRAW) draw(param);
      // Draws count on for a new wish.
      else if (operate === PetAsk.CHOOSE) wish = pets.find(({ item }) => item === param) ?? wish;
      // draw has already told the state itself.
      if (operate !== PetAsk.DRAW) tell();
    },
  };
});
