import { Point } from '../core/Point';
import { stage } from '../display/Stage';
import { missedBy } from './missedBy';
import { pointer } from './Pointer';

/** What fingers hit easily, in page pixels. */
const FINGERTIP = 44;

const missed = new Map<number, Point>();

/** Brings a finger onto the stage, from a place in page pixels. It goes on as if it had hit what it means. */
export function touch(what: 'down' | 'move' | 'up', clientX: number, clientY: number, finger: number): void {
  const scale = stage.clientScale;
  const place = new Point(clientX * scale, clientY * scale);
  if (what === 'down') missed.set(finger, missedBy(stage, place, FINGERTIP * scale));
  const { x, y } = missed.get(finger) ?? new Point();
  pointer[what](place.x + x, place.y + y, finger);
  if (what !== 'up') return;
  missed.delete(finger);
  pointer.leave(finger);
}
