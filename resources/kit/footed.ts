import type { SceneElement } from './element';
import { makeElement } from './element';
import { grows, heightOf, inFlow, widthOf } from './measure';

/** Higher rows are no row of buttons. */
const HIGHEST = 180;
/** Lower ones above them say what they cost. */
const PRICES = 50;
const WORDS = ['label', 'richText', 'hBox'];

const hasButton = (node: SceneElement): boolean => node.kind === 'button' || node.children.some(hasButton);

const isButtons = ({ children }: SceneElement): boolean =>
  children.length > 0 && children.every(({ kind }) => kind === 'button');

/**
 * A column as high as the screen where nothing grows: its last row of buttons, with the words below it, keeps its place at the foot. With
 * `spread` the rows between it and the first one share the room.
 */
export function footed(column: SceneElement): SceneElement {
  const rows = inFlow(column);
  let first = rows.length - 1;
  while (first > 0 && WORDS.includes(rows[first].kind)) first--;
  const high = (row: SceneElement): number => heightOf(row, widthOf(column));
  if (first < 1 || rows.some(grows) || !hasButton(rows[first]) || high(rows[first]) > HIGHEST) return column;
  while (first > 1 && isButtons(rows[first - 1])) first--;
  if (first > 1 && rows[first - 1].props.flow === 'row' && high(rows[first - 1]) <= PRICES) first--;
  const share = (row: SceneElement): number => {
    const at = rows.indexOf(row);
    if (at >= first) return 1;
    return column.props.spread && at > 0 ? at / first : 0;
  };
  return { ...column, children: column.children.map((row) => lowered(row, share(row))) };
}

function lowered(row: SceneElement, share: number): SceneElement {
  if (!share) return row;
  const props = row.kind === 'box' ? { mouseThrough: true, ...row.props } : row.props;
  const script = makeElement('component', share < 1 ? { share } : {}, row.at, 'script.AtFoot');
  return { ...row, props, children: [...row.children, script] };
}
