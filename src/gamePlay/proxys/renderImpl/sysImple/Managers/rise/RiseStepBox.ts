import { Box } from '#engine';

/** How a step lies before the hero. */
interface RiseStep {
  /** From 1 on. */
  readonly step: number;
  /** The one to come next. */
  readonly cur: number;
}

const numbers = '一二三四五六七八九十';

/** A floating slab on the way up: gold when done, jade when it is next, slate ahead. */
export class RiseStepBox extends Box<RiseStep> {
  override set dataSource(data: RiseStep) {
    super.dataSource = data;
    if (!data) return;
    const { cur, step } = data;
    this.nodes.done.visible = step < cur;
    this.nodes.now.visible = step === cur;
    this.nodes.ahead.visible = step > cur;
    const label = this.nodes.number;
    label.text = numbers[step - 1];
    label.visible = step !== cur;
    label.color = step < cur ? '#855E0C' : '#EDEEF0';
  }
}
