import { Box } from '#engine';
import type { Exploration } from './vo/ShanHaiJingAreaVO';

const OPEN = '#969696';
const DONE = '#3BBF98';

/** What there is of one kind in an area, and how much of it the player has met. */
export class ShanHaiJingChapterTipsCell extends Box<Exploration> {
  /** The label of its words. */
  protected get words(): 'labEvent' | 'labDesc' {
    return 'labEvent';
  }

  override set dataSource(entry: Exploration) {
    super.dataSource = entry;
    if (!entry) return;
    const { all, completed, completeValue } = entry;
    const { [this.words]: words, lab, labEachValue, labEventProgress } = this.nodes;
    if (words) words.text = this.wordsOf(entry);
    labEachValue.text = `+${completeValue}%`;
    labEventProgress.text = `(${completed}/${all})`;
    const color = completed > 0 && completed >= all ? DONE : OPEN;
    for (const label of [words, lab, labEachValue, labEventProgress]) if (label) label.color = color;
  }

  protected wordsOf({ name }: Exploration): string {
    return name;
  }
}
