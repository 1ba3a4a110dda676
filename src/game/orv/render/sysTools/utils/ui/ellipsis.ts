import { timer } from '#engine';

interface EllipsisOptions<F extends string> {
  /** The property that shows the text. */
  field?: F;
  /** Ms from dot to dot. */
  interval?: number;
  maxDotCount?: number;
  strDot?: string;
}

/** Writes a text with ever more dots behind it, again and again. */
export function startEllipsis<F extends string = 'label'>(
  target: NoInfer<Record<F, string>>,
  baseString: string,
  { field = 'label' as F, interval = 500, maxDotCount = 3, strDot = '.' }: EllipsisOptions<F> = {},
): void {
  target[field] = baseString as Record<F, string>[F];
  timer.loop(interval, target as Record<string, string>, tick, [{ field, baseString, maxDotCount, strDot, dots: 0 }]);
}

export function stopEllipsis(target: object): void {
  timer.clear(target as Record<string, string>, tick);
}

interface Run {
  readonly field: string;
  readonly baseString: string;
  readonly maxDotCount: number;
  readonly strDot: string;
  dots: number;
}

function tick(this: Record<string, string>, run: Run): void {
  run.dots = (run.dots + 1) % (run.maxDotCount + 1);
  this[run.field] = run.baseString + run.strDot.repeat(run.dots);
}
