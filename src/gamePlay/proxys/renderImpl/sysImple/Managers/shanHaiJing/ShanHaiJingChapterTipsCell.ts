import { Box, Label } from '#engine';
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
    const texts = {
      [this.words]: this.wordsOf(entry),
      labEachValue: `+${completeValue}%`,
      lab: null,
      labEventProgress: `(${completed}/${all})`,
    };
    const color = completed > 0 && completed >= all ? DONE : OPEN;
    for (const [name, text] of Object.entries(texts)) {
      const label = this.getChildByName(name, Label)!;
      if (text !== null) label.text = text;
      label.color = color;
    }
  }

  protected wordsOf({ name }: Exploration): string {
    return name;
  }
}
