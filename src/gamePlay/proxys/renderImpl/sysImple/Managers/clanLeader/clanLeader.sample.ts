import { guildsOf, sample } from '#sample';
import { FeastGuest } from './feast/FeastGuest';
import { Feasts } from './feast/Feasts';

/** Every evening a chieftain calls, and all guilds see who receives it best. */
export default sample((player) => {
  const feasts = new Feasts(player);
  const guest = new FeastGuest(player, feasts);
  const guilds = guildsOf(player);
  guilds.topics.set('chieftain', () => feasts.topic());
  return {
    opensWith: 208, // 轮值首领
    login: () => guest.tell(player),
    newDay: () => guest.tell(player),
    passes: () => guest.goOn(),
    '6.146': ({ operate: kind }) => guest.operate(kind),
    '16.1': ({ _type }) => guest.tellRanks(_type),
  };
});
