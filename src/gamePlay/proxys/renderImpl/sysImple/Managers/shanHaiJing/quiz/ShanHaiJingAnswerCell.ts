import { Box } from '#engine';
import { setTexts } from '#src/game/orv/render/sysTools/utils/ui/setByName';

/** An option of a question. */
export interface AnswerOption {
  /** The player has chosen it. */
  readonly chooseIndex: boolean;
  readonly title: string;
  /** A for the first. */
  readonly letter: string;
  readonly right?: boolean;
  readonly wrong?: boolean;
  /** How many of those who were asked for help would take it; '' while nobody was. */
  readonly assist?: string;
}

const CHOSEN = '#14314f';
const OPEN = '#f4f4f4';

/** A tap chooses it, as long as its answer isn't known. */
export class ShanHaiJingAnswerCell extends Box<AnswerOption> {
  override set dataSource(option: AnswerOption) {
    super.dataSource = option;
    if (!option) return;
    const { assist = '', chooseIndex, letter, right = false, title, wrong = false } = option;
    this.nodes.choose.visible = chooseIndex;
    this.nodes.result_t.visible = right;
    this.nodes.result_f.visible = wrong;
    this.nodes.Unselected.visible = !right && !wrong;
    setTexts(this.nodes, { title, option: `${letter}.`, assistCnt: assist });
    const { assistCnt, option: mark, title: words } = this.nodes;
    for (const label of [words, mark, assistCnt]) label.color = chooseIndex ? CHOSEN : OPEN;
    assistCnt.visible = assist !== '';
  }
}
