import { stage } from '../../display/Stage';
import { bubbleKey } from '../../input/bubble';
import { cursorOver } from '../../input/cursorOver';
import { KeyInput } from '../../input/KeyInput';
import { pointer } from '../../input/Pointer';
import { touch } from '../../input/touch';
import { wheelGlide } from '../../input/WheelGlide';

/** Brings what the player does in the page onto the stage. */
export function listenToPage(canvas: HTMLCanvasElement): void {
  const report =
    (method: 'down' | 'move' | 'up') =>
    (event: PointerEvent): void => {
      const { left, top } = canvas.getBoundingClientRect();
      const x = event.clientX - left;
      const y = event.clientY - top;
      const scale = stage.clientScale;
      if (event.pointerType === 'mouse') pointer[method](x * scale, y * scale, event.pointerId);
      else touch(method, x, y, event.pointerId);
    };
  canvas.addEventListener('pointerdown', (event) => {
    // The mouse's other buttons tap nothing.
    if (event.button !== 0) return;
    // So that the moves of this finger come here also when it leaves the canvas.
    canvas.setPointerCapture(event.pointerId);
    report('down')(event);
  });
  canvas.addEventListener('pointermove', (event) => {
    report('move')(event);
    if (event.pointerType === 'mouse') canvas.style.cursor = cursorOver(pointer.target);
  });
  canvas.addEventListener('pointerup', report('up'));
  canvas.addEventListener('pointercancel', ({ pointerId }) => pointer.lose(pointerId));
  canvas.addEventListener('pointerleave', ({ pointerId }) => {
    if (!pointer.pressed) pointer.leave(pointerId);
  });
  canvas.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      const { deltaX, deltaY } = event;
      // What lies below it goes as far as a page would.
      if (Math.abs(deltaX) > Math.abs(deltaY)) wheelGlide.turn(deltaX * stage.clientScale, 'x');
      else wheelGlide.turn(deltaY * stage.clientScale, 'y');
    },
    { passive: false },
  );
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  window.addEventListener('keydown', (event) =>
    bubbleKey(stage.focus ?? stage, new KeyInput(event.keyCode, event.ctrlKey, event.repeat)),
  );
  window.addEventListener('focus', () => stage.emit('focus'));
  window.addEventListener('blur', () => {
    pointer.loseAll();
    stage.emit('blur');
  });
}
