import { event, sample, shortOf } from '#sample';
import { AdventureAsk } from './AdventureAsk';
import { BoardDeeds, Refusal } from './board/BoardDeeds';
import { MarshBoard } from './board/MarshBoard';

/** Windows of festivals. */
const FEST = 11;
const FEST_B = 45;
/** The board in them. */
const BOARD = 65;

/** The way around the marsh, on which both festivals play. */
export default sample((player) => {
  const board = new MarshBoard(player);
  const deeds = new BoardDeeds(player, board);
  const festivals = [FEST, FEST_B].map((type) =>
    event(player, type, BOARD, {
      waits: () => deeds.waits,
      invites: () => deeds.invites,
      over: () => deeds.over(),
    }),
  );
  return {
    opensWith: festivals,
    login: () => {
      board.sync();
      board.tellGoods();
    },
    newDay: () => board.startDay(),
    '28.84': ({ opttype, param1 }) => {
      const acts: Readonly<Record<number, () => void>> = {
        [AdventureAsk.EOT_DICE]: () => deeds.roll(),
        [AdventureAsk.EOT_PROCESSEVENT]: () => deeds.handle(),
        [AdventureAsk.EOT_GETROUNDPRIZE]: () => deeds.claim(shortOf(param1)),
        [AdventureAsk.EOT_DICETEN]: () => deeds.rollTen(),
        [AdventureAsk.EOT_REFRESHSHOP]: () => deeds.refresh(),
        [AdventureAsk.EOT_BUYSHOP]: () => deeds.buy(Number(param1)),
        [AdventureAsk.EOT_DROPSHOP]: () => {
          board.peddler.leave();
          board.answer(AdventureAsk.EOT_DROPSHOP);
        },
      };
      const act = acts[opttype];
      if (!festivals.some(({ id }) => id)) board.answer(opttype, Refusal.EC_NOOPEN);
      else if (act) act();
      else board.answer(opttype, Refusal.EC_ETC);
    },
  };
});
