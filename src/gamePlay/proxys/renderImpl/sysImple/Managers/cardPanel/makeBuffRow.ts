/*
 * Builds a BuffUI by hand, with icon, name and description as children, and hands it the status to
 * show.
 */
import { create, Label, RichText } from '#engine';
import { EditorImg } from '#src/game/orv/render/sysTools/comp/EditorImg';
import type { StatusTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/StatusTpl';
import { BuffUI } from '../combatAction/BuffUI';

/**
 * The icon's 48 and a gap of 14. A row 300 wide leaves 238 for the text.
 */
const TEXT = 62;

/** A status as tips show it, for places that are no list. */
export function makeBuffRow(status: StatusTpl, width: number): BuffUI {
  const row = create(BuffUI, { width });
  const name = create(Label, {
    name: 'name',
    x: TEXT,
    width: width - TEXT,
    fontSize: 20,
    bold: true,
    color: '#FFFCE1',
  });
  const desc = create(RichText, { name: 'desc', x: TEXT, y: 30, width: width - TEXT, fontSize: 20 });
  const icon = create(EditorImg, { name: 'icon', y: 4, width: 48, height: 48 });
  for (const child of [icon, name, desc]) row.addChild(child);
  // Comes after the children are added, so that they are in place when the row gets its data.
  row.dataSource = status;
  return row;
}
