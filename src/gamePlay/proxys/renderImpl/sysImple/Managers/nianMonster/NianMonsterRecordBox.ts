/*
 * Fills one row of a record list: portrait, level, name and a coloured sentence built as HTML. The
 * setter passes the record to wordsOf, which finds the beast through the event type and level,
 * then appends what prizesOf makes of the prize string. A missing record ends the setter before
 * any node is touched.
 */
import { Box } from '#engine';
import type { pbNianMonsterRecord } from '#netData';
import { HTMLColor } from '#src/game/orv/render/sysTools/utils/HTMLColor';
import { RTTool } from '#src/game/orv/render/sysTools/utils/RTTool';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { ItemTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/ItemTpl';
import { FeatureTool } from '../role/FeatureTool';
import { NianMonsterTools } from './NianMonsterTools';

export type BeastRecord = pbNianMonsterRecord & { readonly varType: number };

const DROVE_AWAY = 744; // 击败&0&，获得
const FOUGHT = 745; // 挑战&0&，获得
const PRIZE = '#2cb48b';
const SIZE = 22;

/** Somebody who has got something from a beast. */
export class NianMonsterRecordBox extends Box<BeastRecord> {
  override set dataSource(record: BeastRecord) {
    super.dataSource = record;
    if (!record) return;
    const { headframeid, headid, level, name } = record;
    FeatureTool.setPortrait(this.nodes.imgHead, this.nodes.imgBorder, headid, headframeid);
    this.nodes.labLev.text = `${level}`;
    this.nodes.labName.text = StrTools.asWritten(name);
    this.nodes.htmlStr.innerHTML = wordsOf(record);
  }
}

function wordsOf(record: BeastRecord): string {
  const { prize, type, varType } = record;
  const { queryFirstDamageTpl, queryMonSterTpls } = NianMonsterTools;
  const beast = queryMonSterTpls(queryFirstDamageTpl(varType, record))?.name ?? '';
  // A type of 0 takes the text for driving the beast away, any other type the one for a challenge.
  const deed = StrTools.getLocalText(type ? FOUGHT : DROVE_AWAY, [beast]);
  return RTTool.cStr(deed, HTMLColor.NORMAL_COFFEE, SIZE) + prizesOf(prize);
}

/** "id,count;id,count;" in words. */
function prizesOf(prize: string): string {
  const entries = prize.split(';');
  return entries
    .map((entry, i) => {
      const [id, count] = entry.split(',');
      const item = ItemTpl.queryByID(Number(id));
      // The string ends in a semicolon, so the split leaves an empty last entry: "1,5;2,3;" gives
      // three, entry 0 gets the comma and entry 1, the last real one, a space.
      const end = i < entries.length - 2 ? '、' : ' ';
      return item ? RTTool.cStr(`${item.name}*${count}${end}`, PRIZE, SIZE) : '';
    })
    .join('');
}
