/*
 * Fills a tip with a skill's head and a cell for each level given, marks each cell as reached,
 * current or locked against currLv, then fits the body to the height of the cells.
 */
import type { ShownCardSkill, SkillTpl } from '#game';
import { CardSkillTipCell, StrTools, TalentState, TipsBase } from '#game';
import { jinengtupoTipUI } from '#views';

interface Levels {
  readonly skill: ShownCardSkill;
  /** What the floors reached have made of it. */
  readonly currLv: number;
  readonly levels: readonly SkillTpl[];
}

const LEVEL = 1066;
const GAP = 12;

/** What each level of a skill does. */
export class BreakCardSkillTip extends TipsBase<jinengtupoTipUI, Levels> {
  constructor() {
    super(jinengtupoTipUI);
  }

  protected override renderInfo(): void {
    const { currLv, levels, skill } = this._info;
    const { boxBody, imgIcon, labLev, labName, labType, panel, vBox } = this._ui;
    imgIcon.resID = `${skill.baseInfo?.resID}.png`;
    labName.text = skill.baseInfo?.name ?? '';
    labLev.text = StrTools.getLocalText(LEVEL, [currLv]);
    labType.text = skill.baseInfo?.typeName ?? '';
    // Walks a copy, because destroying a child takes it out of children during the loop.
    for (const old of [...vBox.children]) old.destroy();
    let height = 0;
    for (const { effDesc, level, name, showBuff } of levels) {
      const cell = vBox.addChild(new CardSkillTipCell());
      cell.dataSource = {
        ...{ skill: effDesc, name, lev: level, showBuff, star: 0, rank: 0, cardNowStar: 0, cardName: '' },
        state: level === currLv ? TalentState.NOW : level > currLv ? TalentState.LOCKED : TalentState.REACHED,
      };
      cell.y = height;
      height += cell.height + GAP;
    }
    vBox.height = height;
    // As high as it needs; longer ones scroll.
    const { height: most } = panel.ui;
    // The ui value serves as the upper limit: at 400, cells of 300 make the panel 300 and the body
    // 100 lower than its own ui height, while cells of 500 leave both at their ui heights.
    panel.height = Math.min(Number(most), height);
    boxBody.height = Number(boxBody.ui.height) - Number(most) + panel.height;
    panel.refresh();
  }
}
