import { sample } from '#sample';
import { Convoys } from './convoys/Convoys';
import { EscortDay } from './convoys/EscortDay';
import { RoadNews } from './convoys/RoadNews';
import { Robberies } from './convoys/Robberies';
import { EscortOpt, FUNCTION } from './escortRules';

/** Convoys that travel by the clock, and those who lie in wait for them. */
export default sample((player) => {
  const day = new EscortDay(player);
  const news = new RoadNews(player, day);
  const robberies = new Robberies(player, day, news);
  const convoys = new Convoys(player, day, robberies);
  return {
    opensWith: FUNCTION,
    login: () => {
      robberies.meetRaiders();
      day.tellAnew();
      if (day.road.unread.has(player.id)) player.send('31.125');
    },
    newDay: () => day.startDay(),
    ends: () => convoys.leave(),
    passes: () => {
      robberies.meetRaiders();
      day.tellBuffs();
    },
    '31.119': ({ opttype, param2, targetonlyid }) => {
      const deeds: Readonly<Record<number, () => number>> = {
        [EscortOpt.EOT_REFRESH]: () => convoys.refresh(param2 === 1),
        [EscortOpt.EOT_ESCORT]: () => convoys.depart(targetonlyid),
        [EscortOpt.EOT_QUICKDONE]: () => convoys.hurry(),
        [EscortOpt.EOT_GETPRIZE]: () => convoys.unload(),
      };
      const answers: Readonly<Record<number, () => void>> = {
        [EscortOpt.EOT_ROB]: () => robberies.rob(targetonlyid),
        [EscortOpt.EOT_DETAIL]: () => news.tellConvoy(targetonlyid),
        [EscortOpt.EOT_SIMPLEINFOS]: () => news.tellRoad(),
        [EscortOpt.EOT_RECS]: () => news.tellRecords(),
      };
      answers[opttype]?.();
      const errcode = deeds[opttype]?.();
      if (errcode === undefined) return;
      player.send('31.119', { opttype, errcode, param1: opttype === EscortOpt.EOT_REFRESH ? day.grade : 0 });
    },
  };
});
