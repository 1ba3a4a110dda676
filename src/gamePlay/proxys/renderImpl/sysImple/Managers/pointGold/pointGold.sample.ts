import { event, prizeOf, rankBy, sample } from '#sample';

const [LIMIT, NEWSER] = [2, 4];
const [POINT_GOLD, RANKING] = [16, 13];

/** Both hubs have the event, and one ranking between them. */
export default sample((player) => {
  const over = () => {
    const prize = prizeOf(player, RANKING);
    if (prize) player.send('28.43', { infos: player.gain(prize) });
  };
  const events = [LIMIT, NEWSER].map((type) => event(player, type, POINT_GOLD, type === LIMIT ? { over } : {}));
  const count = () => Math.max(...events.map((each) => each.count));
  const tell = () => player.send('2.151', { infos: [{ ranktype: RANKING, val: count() }] });
  rankBy(player, RANKING, count);
  return {
    login: tell,
    did: (what) => {
      if (what === 'goldBuy') tell();
    },
  };
});
