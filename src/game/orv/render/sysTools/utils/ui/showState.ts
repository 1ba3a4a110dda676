import type { Sprite } from '#engine';
import { Button, Picture } from '#engine';
import { UIStateComp } from '#src/script/UIStateComp';
import { isEmpty } from '../isEmpty';

type State = Pick<
  UIStateComp,
  'X' | 'Y' | 'Width' | 'Height' | 'Left' | 'Right' | 'Top' | 'Bottom' | 'CenterX' | 'CenterY' | 'Skin'
> &
  Partial<UIStateComp>;

/** Puts a node into one of the states that its scene gives it; an unknown name brings back how the scene has it. */
export function showState(node: Sprite, name: string): void {
  const states = node.getComponents(UIStateComp);
  if (!states.length) return;
  const state: State = states.find((each) => each.name === name) ?? builtState(node);
  // Whoever stretches a node asks again for the rest.
  if (node.parent && (place(node, state, 'Y') || place(node, state, 'X'))) return;
  if (isSet(state.Width)) node.width = state.Width;
  if (isSet(state.Height)) node.height = state.Height;
  showLook(node, state);
}

const isSet = (value: number): boolean => !Number.isNaN(value);
const read = (value: unknown): number => (typeof value === 'number' ? value : Number.NaN);

function builtState({ ui }: Sprite): State {
  return {
    X: read(ui.x),
    Y: read(ui.y),
    Width: read(ui.width),
    Height: read(ui.height),
    Left: read(ui.left),
    Right: read(ui.right),
    Top: read(ui.top),
    Bottom: read(ui.bottom),
    CenterX: read(ui.centerX),
    CenterY: read(ui.centerY),
    Skin: ui.skin ?? '',
  };
}

const edges = {
  X: { center: 'centerX', near: 'left', far: 'right', size: 'width', at: 'x' },
  Y: { center: 'centerY', near: 'top', far: 'bottom', size: 'height', at: 'y' },
} as const;

/** The centre counts before the edges, and these before a plain place. Answers whether that stretched the node. */
function place(node: Sprite, state: State, axis: 'X' | 'Y'): boolean {
  const { center, near, far, size, at } = edges[axis];
  const [toCenter, toNear, toFar] =
    axis === 'X' ? [state.CenterX, state.Left, state.Right] : [state.CenterY, state.Top, state.Bottom];
  const isTied = [toCenter, toNear, toFar].some(isSet);
  if (!isTied && !isSet(state[axis])) return false;
  const before = node[size];
  // Old and new ones together would stretch it.
  node[center] = node[near] = node[far] = Number.NaN;
  node[center] = toCenter;
  node[near] = toNear;
  node[far] = toFar;
  if (!isTied) node[at] = state[axis] || read(node.ui[at]) || 0;
  return isSet(toNear) && isSet(toFar) && node[size] !== before;
}

function showLook(node: Sprite, { Skin, LabelColors, LabelStrokeColor, LabelStroke }: State): void {
  if (!isEmpty(Skin) && (node instanceof Picture || node instanceof Button)) node.skin = Skin;
  if (!(node instanceof Button)) return;
  if (LabelColors && !isEmpty(LabelColors)) node.labelColors = LabelColors;
  if (LabelStrokeColor && !isEmpty(LabelStrokeColor)) node.labelStrokeColor = LabelStrokeColor;
  if (LabelStroke && !isEmpty(LabelStroke)) node.labelStroke = Number(LabelStroke);
}
