import type { Answers, Player } from '#sample';
import { fullBagsOf, noRoomFor, sample } from '#sample';
import { DivineForge, Oper, Result } from './forge/DivineForge';
import { DivinePieces } from './forge/DivinePieces';
import { DivineWear } from './forge/DivineWear';

/** The first of four things that a piece comes out of, and the plainest piece. */
const UNOWNED = 1390009;
const PLAINEST = 189010;
/** Of a hundred, up to which number a piece is of each kind. */
const CHANCES = [45, 75, 90, 97, 100];
const OPENS = 90;

const FIRST_ONES =
  '189020_1|189021_1|189022_1|189023_1|189010_2|189013_1|206004_400|206003_400|637600_5|210009_20|206009_40';

/** What has no owner yet turns into a piece for its place, mostly a plain one. */
function fillBoxes(player: Player): void {
  const boxes = player.shared<Record<number, () => string>>('boxes', () => ({}));
  const fullBags = fullBagsOf(player, 'open');
  for (let slot = 0; slot < 4; slot++) {
    const unowned = UNOWNED + slot;
    boxes[unowned] = () => {
      const luck = Math.random() * 100;
      return `${PLAINEST + 10 * CHANCES.findIndex((chance) => luck < chance) + slot}_1`;
    };
    // Each piece takes a place of its own.
    fullBags[unowned] = (count) =>
      noRoomFor(player, `${PLAINEST + slot}_${count}`, player.count(unowned) === count ? 1 : 0);
  }
}

/** Heroes wear a second set of four: it is intensified, recast, given a skill and broken through. */
export default sample((player): Answers => {
  const pieces = new DivinePieces(player);
  const forge = new DivineForge(player, pieces);
  const wear = new DivineWear(player, pieces);
  fillBoxes(player);
  return {
    opensWith: 99, // 神装
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST_ONES);
    },
    heroChanged: (hero) => wear.leaveShutPlaces(hero),
    adds: ({ cardonlyid }) => wear.strengthOf(cardonlyid),
    '3.184': ({ costitemonlyids, itemonlyid, optype, useprotect }) => {
      const item = pieces.find(itemonlyid);
      const before = item?.dwBaseID;
      const thecode =
        optype === Oper.MELT
          ? forge.melt(costitemonlyids)
          : item
            ? forge.operate(optype, item, useprotect, costitemonlyids)
            : Result.NOT_FOUND;
      const now = pieces.find(itemonlyid);
      player.send('3.185', {
        thecode,
        optype,
        itemonlyid,
        swattrid: now?.swattrid,
        swattridpreview: now?.swattridpreview,
        itemskillpreview: now?.nparm,
        itemrefinepreview: now?.swrefinepreview,
        itemskillinfo: now?.swskillinfo,
        itemintenlev: now?.swlev,
        itemhistoplev: now?.swhislev,
        itemnewbaseid: now?.dwBaseID !== before ? now?.dwBaseID : 0,
      });
    },
  };
});
