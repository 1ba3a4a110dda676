/*
 * Fills the common host perk dialog for keeping the game among favourites.
 */
import { hostPerk } from './_hostPerk';

export default hostPerk('收藏有礼', '点右上角的菜单，把雾泽收进收藏夹');
