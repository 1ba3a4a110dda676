import type { Holds, Label, Sprite } from '#engine';

/** How a player stands with a step of a ladder. */
export type StepState = 'done' | 'now' | 'next' | 'ahead';

const words: Readonly<Record<StepState, readonly [text: string, color: string]>> = {
  done: ['', ''],
  now: ['当前', '#147558'],
  next: ['下一档', '#AD4800'],
  ahead: ['', ''],
};

type Way = Holds<{
  readonly lampAhead: Sprite;
  readonly lampNext: Sprite;
  readonly lampDone: Sprite;
  readonly labStep?: Label;
}>;

/** Lights the lamp of a row with a `stepWay`, and names the present step and the next. */
export function showStep({ nodes }: Way, step: StepState): void {
  nodes.lampDone.visible = step === 'done' || step === 'now';
  nodes.lampNext.visible = step === 'next';
  nodes.lampAhead.visible = step === 'ahead';
  const { labStep: label } = nodes;
  if (!label) return;
  const [text, color] = words[step];
  label.text = text;
  if (color) label.color = color;
}

/** Of a step that counts from 0, when so many are reached. */
export const stepAt = (index: number, reached: number): StepState => {
  if (index < reached) return index === reached - 1 ? 'now' : 'done';
  return index === reached ? 'next' : 'ahead';
};
