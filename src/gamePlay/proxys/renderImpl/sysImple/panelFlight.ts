import type { Sprite, View } from '#engine';
import { Ease, Point, stage, Tween } from '#engine';
import type { PanelState } from './StagePosConfig';

/** As high as the screen, and not a window on it. */
export const isFullScreen = (panel: View): boolean =>
  'imgAdptBg' in panel || !(Number.isNaN(panel.top) || Number.isNaN(panel.bottom));

/** Full-screen panels come from the side, others grow out of a control or the middle of the stage. */
export function flyIn(panel: View, state: PanelState, done: () => void): Tween {
  const { x, y } = state.inPos ?? panel;
  const { easeOffX = -750, easeOffY = 0 } = state;
  const isFull = isFullScreen(panel);
  const from = isFull ? new Point(x + easeOffX, y + easeOffY) : centerOf(state.fromUI, panel);
  Object.assign(panel, { x: from.x, y: from.y, ...(!isFull && { scaleX: 0, scaleY: 0 }) });
  return Tween.to(panel, { x, y, scaleX: 1, scaleY: 1 }, 400, { ease: Ease.backOut, complete: done });
}

/** Afterwards the panel is as it was. */
export function flyOut(panel: View, state: PanelState, done: () => void): Tween {
  const { x, y } = state.inPos ?? panel;
  const to = centerOf(state.fromUI, panel);
  const complete = (): void => {
    done();
    Object.assign(panel, { x, y, scaleX: 1, scaleY: 1 });
  };
  return Tween.to(panel, { x: to.x, y: to.y, scaleX: 0, scaleY: 0 }, 100, { ease: Ease.backIn, complete });
}

function centerOf(from: Sprite | null | undefined, panel: View): Point {
  const source = from?.onStage ? from : stage;
  return source.localToLocal(source.width / 2, source.height / 2, panel.parent ?? stage);
}
