/*
 * Plays the server's part for war drums: '3.190' raises or resets a hero's drum and is answered
 * with a code from DrumRet. Type and level are kept in the hero's record, and the bonuses and
 * refunds are read from the table row that these two point to.
 */
import type { stSingleCardInfo } from '#netData';
import { JADE, sample } from '#sample';
import { DrumOper, DrumRet, RESET_PRICE } from './drumRules';

/** Heroes carry war drums, each job its own. */
export default sample((player) => {
  // With above = 1 it finds the next row: from level 4 that of level 5, or none at the top.
  const drumOf = ({ zhangulev = 0, zhangutype = 0 }: Pick<stSingleCardInfo, 'zhangulev' | 'zhangutype'>, above = 0) =>
    player.rowWith('mydb_zhangu_tbl', { '类型|d': zhangutype, '等级|d': zhangulev + above });
  const save = (cardonlyid: number, zhangutype: number, zhangulev: number): void => {
    player.updateHero({ cardonlyid, zhangutype, zhangulev });
    player.strengthChanged(cardonlyid);
  };

  const raise = (hero: stSingleCardInfo): number => {
    const { cardid, cardonlyid, zhangulev = 0 } = hero;
    // At level 0 the type comes from the hero's job; save then stores it along with level 1.
    const zhangutype = zhangulev ? hero.zhangutype : (player.row('mydb_cardobj_tbl', cardid)?.['职业|d'] ?? 0);
    const drum = drumOf({ zhangulev, zhangutype });
    if (!drum || !drumOf({ zhangulev, zhangutype }, 1)) return DrumRet.HIGHEST;
    // Payment comes after the check for a next level, so a drum at the highest level costs
    // nothing.
    if (!player.pay(drum['升级消耗道具|s'])) return DrumRet.TOO_FEW;
    save(cardonlyid, zhangutype, zhangulev + 1);
    player.did('warDrum');
    return DrumRet.DONE;
  };
  const reset = (hero: stSingleCardInfo): number => {
    // Read before save sets the level to 0, since the refund belongs to the old level.
    const drum = hero.zhangulev ? drumOf(hero) : undefined;
    if (!drum) return DrumRet.SILENT;
    if (!player.pay(`${JADE}_${player.setting(RESET_PRICE)}`)) return DrumRet.POOR;
    save(hero.cardonlyid, 0, 0);
    player.award(drum['重置返还道具|s']);
    return DrumRet.DONE;
  };

  return {
    opensWith: 117, // 战鼓
    adds: (hero) => {
      const drum = hero.zhangulev ? drumOf(hero) : undefined;
      const [id = 0, level = 1] = drum?.['技能|s'].split('_').map(Number) ?? [];
      return { attrs: drum?.['属性|s'] ?? '', skills: id ? [[id, level]] : [] };
    },
    returns: (hero) => {
      const items = hero.zhangulev ? drumOf(hero)?.['重置返还道具|s'] : '';
      return items ? { items, hero: { zhangulev: 0, zhangutype: 0 } } : undefined;
    },
    '3.190': ({ cardonlyid, operate }) => {
      const hero = player.heroes.get(cardonlyid);
      // An unknown operation gets no answer, whereas an unknown hero gets NO_HERO.
      const deed = { [DrumOper.RAISE]: raise, [DrumOper.RESET]: reset }[operate];
      if (deed) player.send('3.190', { operate, cardonlyid, errcode: hero ? deed(hero) : DrumRet.NO_HERO });
    },
  };
});
