/*
 * Fills the common host perk dialog for following the channel.
 */
import { hostPerk } from './_hostPerk';

export default hostPerk('关注有礼', '关注守钟人驿站，雾里有什么动静，先告诉你');
