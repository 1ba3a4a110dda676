import { event, placeOf, rankBy, sample, sendPrize } from '#sample';

const LIMIT = 2;
const NEWSER = 4;
const POINT_GOLD = 16;
const RANKING = 13;

/** Both hubs have the event, and one ranking between them. */
export default sample((player) => {
  const rank = () => placeOf(player, RANKING);
  // What the other one has counted as well earns its prize there, when that ends.
  const limited = event(player, LIMIT, POINT_GOLD, {
    rank,
    over: () => newSer.count >= limited.count || sendPrize(player, RANKING, limited.name),
  });
  const newSer = event(player, NEWSER, POINT_GOLD, {
    rank,
    over: () => limited.count >= newSer.count || sendPrize(player, RANKING, newSer.name),
  });
  const count = () => Math.max(limited.count, newSer.count);
  const tell = () => player.send('2.151', { infos: [{ ranktype: RANKING, val: count() }] });
  rankBy(player, RANKING, count);
  return {
    login: tell,
    did: (what) => {
      if (what === 'goldBuy') tell();
    },
  };
});
