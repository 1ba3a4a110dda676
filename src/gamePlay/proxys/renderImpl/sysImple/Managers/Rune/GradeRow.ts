import { Box } from '#engine';

/** What a grade of runes brings, and whether it is reached. */
interface Grade {
  readonly words: string;
  readonly state: string;
  readonly isActive: boolean;
}

const ACTIVE = '#147558';
const IDLE = '#5A5A5A';

export class GradeRow extends Box<Grade> {
  override set dataSource(grade: Grade) {
    super.dataSource = grade;
    if (!grade) return;
    const { isActive, state, words } = grade;
    this.nodes.words.text = words;
    Object.assign(this.nodes.state, { text: state, color: isActive ? ACTIVE : IDLE });
    this.nodes.on.visible = isActive;
  }
}
