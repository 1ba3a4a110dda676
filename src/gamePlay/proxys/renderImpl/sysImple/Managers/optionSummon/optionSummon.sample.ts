import { sample, wishDraws } from '#sample';

/** A bell for one hero of the player's choice. */
export default sample((player) => wishDraws(player, { type: 12, subType: 42, pool: 49, jade: 471 }));
