import { cashIn, event, sample } from '#sample';

/** Shelves of what hunts bring: window and sub type. */
const SHELVES = [
  [4, 3],
  [2, 3],
  [11, 3],
  [45, 3],
] as const;
/** Hunted minutes that bring a token. */
const MINUTES = 5;

/** The longer a hunt, the more tokens. */
export default sample((player) => {
  const shelves = SHELVES.map(([type, subType]) => {
    const shelf = event(player, type, subType, {
      price: (item) => `${item['关键字3|d']}_${item['关键字1|d']}`,
      // Its tokens buy nothing elsewhere.
      over: () => cashIn(player, shelf.items[0]['关键字3|d']),
    });
    return shelf;
  });
  /** Since the last token. */
  let minutes = 0;
  return {
    did: (what, count) => {
      if (what !== 'huntMinutes') return;
      minutes += count;
      const tokens = Math.floor(minutes / MINUTES);
      minutes %= MINUTES;
      if (tokens) for (const { id, items } of shelves) if (id) player.gain(`${items[0]['关键字3|d']}_${tokens}`);
    },
  };
});
