import { foreignText } from '#src/game/orv/render/sysTools/utils/escapeText';
import { RTTool } from '#src/game/orv/render/sysTools/utils/RTTool';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { QualityType } from '#src/gamePlay/proxys/logicImpl/types/QualityType';
import { ItemTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/ItemTpl';

/** Who won what in a lottery. */
export interface WinRecord {
  readonly name: string;
  readonly itemid: number;
  readonly num: number;
}

const WON = 527; // 获得
/** Colours on parchment. */
const INK = '#242424';

/** A line about it. `color` is the name's, `color2` that of the words. */
export function getRecStr(
  { itemid, name, num }: WinRecord,
  showNum = true,
  size = 0,
  color = '#edeef0',
  color2 = '#B8B9BA',
): string {
  const item = ItemTpl.queryByID(itemid);
  const quality = QualityType.getColor(item?.quality ?? 0, color === INK);
  return [
    RTTool.cStr(foreignText(name), color, size),
    RTTool.cStr(StrTools.getLocalText(WON), color2, size),
    RTTool.cStr(`${item?.name ?? ''}${showNum ? `*${num}` : ''}`, quality, size),
  ].join('');
}
