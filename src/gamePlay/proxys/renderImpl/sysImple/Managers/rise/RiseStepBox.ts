import { Box } from '#engine';
import { StrTools } from '#game';

/** How a step lies before the hero. */
interface RiseStep {
  /** From 1 on. */
  readonly step: number;
  /** The one to come next. */
  readonly cur: number;
}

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
    label.text = StrTools.toChineseNumber(step);
    label.visible = step !== cur;
    label.color = step < cur ? '#855E0C' : '#EDEEF0';
  }
}
