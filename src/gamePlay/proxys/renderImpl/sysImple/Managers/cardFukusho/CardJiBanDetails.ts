import type { SkillTpl as Skill } from '#game';
import { CardSkillTipCell, CardTpl, SkillTpl, TipsBase } from '#game';
import { jibanjineng01UI } from '#views';

interface Bond {
  readonly skill: Skill;
  /** The hero that lends it. */
  readonly card: CardTpl;
  /** The present level; 0 is none. */
  readonly Lv: number;
}

const [AHEAD, NOW, PASSED] = [1, 2, 3] as const;
const GAP = 12;

/** The skill that a hero lends as a deputy, and which star brings which level. */
export class CardJiBanDetails extends TipsBase<jibanjineng01UI, Bond> {
  constructor() {
    super(jibanjineng01UI);
  }

  protected override renderInfo(): void {
    const { Lv: now, card, skill } = this._info;
    const { boxBody, boxDesc, imgJibanSkill, lblHeroName, lblSkillName, panelDesc } = this._ui;
    this._ui.card.dataSource = { dwBaseId: 0, dwCount: 1, cardId: card.id };
    this._ui.card.canOperate = false;
    imgJibanSkill.resID = `${skill.resID}.png`;
    lblHeroName.text = card.name;
    lblSkillName.text = skill.name;
    for (const old of [...boxDesc.children]) old.destroy();
    const levels = Object.values(SkillTpl.queryByID(skill.id) ?? {});
    let height = 0;
    for (const [i, star] of unlockStars(card.sign).entries()) {
      const level = levels[i];
      if (!level) break;
      const cell = boxDesc.addChild(new CardSkillTipCell());
      cell.dataSource = {
        ...{ skill: level.effDesc, name: level.name, lev: level.level, showBuff: level.showBuff },
        ...{ star, rank: 0, cardNowStar: 0, cardName: card.name },
        state: level.level === now ? NOW : level.level > now ? AHEAD : PASSED,
      };
      cell.y = height;
      height += cell.height + GAP;
    }
    boxDesc.height = height;
    // As high as it needs; longer ones scroll.
    const { height: most } = panelDesc.ui;
    panelDesc.height = Math.min(Number(most), height);
    boxBody.height = Number(boxBody.ui.height) - Number(most) + panelDesc.height;
    panelDesc.refresh();
  }
}

/** The stars at which the skill comes and grows. */
function unlockStars(sign: number): number[] {
  return CardTpl.queryBySign(sign).flatMap(({ jibanSkill, star }, i, forms) =>
    jibanSkill && jibanSkill !== forms[i - 1]?.jibanSkill ? [star] : [],
  );
}
