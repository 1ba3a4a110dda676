import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import type { Card } from '../../card/cardBase/Card';
import { CardTool } from '../../card/cardBase/CardTool';
import { CardCamp } from '../../card/type/CardCamp';

/** Which conditions count. */
type Tests = readonly [level: boolean, star: boolean, camp: boolean, day: boolean];

/** The places of a hero that open one by one, and when. */
export class OpenGridTpl extends record('mydb_opengrids_tbl', {
  id: '索引ID|d',
  /** Index within its family. */
  gid: '格子索引|d',
  name: '格子名称|s',
  type: '类型|d',
  lev: '需要等级|d',
  star: '需要星级|d',
  openDay: '需要开服天数|d',
  /** Only heroes of it may use the place; -1 is any. */
  camp: '可激活种族|d',
  /** Where to get what belongs there. */
  getwayItemID: '获取途径|d',
  param1: '参数1|s',
  /** What belongs there, of those that share a family. */
  pos: 'pos|d',
}) {
  static readonly TYPE = {
    fate: 0,
    rune: 1,
    jueXue: 2,
    fukusho: 3,
    fairyFate: 4,
    chip: 5,
    pet: 6,
    badge: 7,
    graph: 8,
    sz: 9,
    grimoire: 10,
  } as const;

  static queryByTypeNGridIndex(type: number, gid: number): OpenGridTpl | null {
    return TplTable.getTbl(OpenGridTpl).getFirstTplInfo({ type, gid });
  }

  static queryAllGrid(type: number): readonly OpenGridTpl[] {
    return TplTable.getTbl(OpenGridTpl).getTplInfo(0, { type }).list;
  }

  /** What opens the place to the hero, in a word: "6星"; '' when it is open. */
  static opensAt(card: Card, place: OpenGridTpl): string {
    if (!OpenGridTpl.isTipByLimited(card, place).lock) return '';
    return place.star > card.Star ? `${place.star}星` : `${place.lev}级`;
  }

  /** Whether the place is closed to the hero, and why; `isTips` tells the player. */
  static isTipByLimited(
    card: Card | null,
    tpl: OpenGridTpl,
    isTips = false,
    parm: Tests = [true, true, true, true],
    str = '',
  ): { readonly lock: boolean; readonly str: string } {
    const reason = closedBy(card, tpl, parm);
    if (reason === null) return { lock: false, str: '' };
    if (isTips) SendMsgTools.message(str + reason);
    return { lock: true, str: str + reason };
  }
}

function closedBy(card: Card | null, tpl: OpenGridTpl, [level, star, camp, day]: Tests): string | null {
  const { openSrvDay } = MyLogicData.data;
  if (camp && tpl.camp !== -1 && card && card.Camp !== tpl.camp)
    return StrTools.toStr(1463 /* 需要[0]英雄 */, [CardCamp.getNameTitle(tpl.camp, false)]);
  if (level && tpl.lev && (card?.Level ?? 0) < tpl.lev)
    return StrTools.getLocalText(2183 /* 英雄达到&0&级解锁 */, [tpl.lev]);
  if (star && tpl.star && (card?.Star ?? 0) < tpl.star)
    return StrTools.getLocalText(1669 /* 英雄达到&0&解锁 */, [CardTool.starWords(tpl.star)]);
  if (day && openSrvDay < tpl.openDay)
    return StrTools.getLocalText(Texts.OPENS_ON_DAY, [`(${openSrvDay}/${tpl.openDay + 1})`]);
  return null;
}
