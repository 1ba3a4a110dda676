import { CardSkillTipCell, SkillTpl, StrTools, TalentState, TipsBase } from '#game';
import { yingxiongtianfuUI } from '#views';
import type { ClanGuardianUpdataSkillTpl } from './ClanGuardianUpdataSkillTpl';

const GAP = 12;

interface GuardianSkill {
  readonly title: string;
  readonly skillId: number;
  readonly skillLv: number;
  /** The guardian is awake. */
  readonly isAct: boolean;
  readonly star: number;
  readonly name: string;
  readonly tpls: readonly ClanGuardianUpdataSkillTpl[];
}

/** What a guardian does in battle, and how that grows with its stars. */
export class GuardianSkillTips extends TipsBase<yingxiongtianfuUI, GuardianSkill> {
  constructor() {
    // Heroes' talents have a view of their own.
    super(yingxiongtianfuUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '6.1': this.closeMe });
  }

  showMe(info: GuardianSkill | null): void {
    if (info) this.open(info);
  }

  protected override renderInfo(): void {
    const { isAct, name, skillId, skillLv, star, title, tpls } = this._info;
    const { boxBody, boxTips, htmlDesc, imgNoAct, labSkillName, labTitle, panelDesc, talentSkill } = this._ui;
    if (title) labTitle.text = title;
    const now = SkillTpl.queryByIDNLevel(skillId, skillLv);
    if (now) {
      talentSkill.nodes.imgTalentSkill.resID = `${now.resID}.png`;
      talentSkill.nodes.labTanlentSkillLev.text = `${now.level}`;
      labSkillName.text = now.name;
      htmlDesc.innerHTML = StrTools.formatHTML(now.effDesc, '#EDEEF0', 22);
      htmlDesc.height = Math.ceil(htmlDesc.textHeight);
    }
    imgNoAct.visible = !isAct;
    for (const cell of [...boxTips.children]) cell.destroy();
    boxTips.y = htmlDesc.height + GAP;
    let height = 0;
    for (const { lev, skill } of tpls) {
      const [id, level] = skill.split('_').map(Number);
      const row = SkillTpl.queryByIDNLevel(id, level);
      if (!row) continue;
      const cell = boxTips.addChild(new CardSkillTipCell());
      cell.dataSource = {
        skill: row.effDesc,
        name: row.name,
        lev: level,
        star: lev,
        rank: 0,
        cardNowStar: star,
        cardName: name,
        showBuff: row.showBuff,
        state: level === skillLv ? TalentState.NOW : level > skillLv ? TalentState.LOCKED : TalentState.REACHED,
      };
      cell.y = height;
      height += cell.height + GAP;
    }
    boxTips.height = height;
    const { height: most } = panelDesc.ui;
    panelDesc.height = Math.min(Number(most), boxTips.y + height);
    boxBody.height = Number(boxBody.ui.height) - Number(most) + panelDesc.height;
    panelDesc.refresh();
  }
}
