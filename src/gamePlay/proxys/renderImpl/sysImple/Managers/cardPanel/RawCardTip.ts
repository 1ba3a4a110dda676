import { host } from '#engine';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { splitAsInts } from '#src/game/orv/render/sysTools/utils/splitText';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { QualityType } from '#src/gamePlay/proxys/logicImpl/types/QualityType';
import { yingxiongshendian3UI } from '#views';
import type { Card } from '../card/cardBase/Card';
import { CardJob } from '../card/type/CardJob';
import { TipsBase } from '../tips/TipsBase';

/** The others come with more stars. */
const FIRST_SKILLS = 3;

/** A hero of a recommended line-up. */
export class RawCardTip extends TipsBase<yingxiongshendian3UI, Card> {
  constructor() {
    super(yingxiongshendian3UI);
  }

  protected override renderInfo(): void {
    const { _info: card, _ui } = this;
    _ui.labCP.text = groupDigits(card.Cp);
    _ui.labName.text = card.Name;
    _ui.labName.color = QualityType.getPaleColor(card.Tpl.quality);
    _ui.labType.text = CardJob.getName(card.job);
    _ui.labQua.text = `(${StrTools.getLocalText(Texts.RANK, [card.Insqua])})`;
    _ui.boxCard.canOperate = false;
    _ui.boxCard.dataSource = { dwBaseId: 0, dwCount: 1, card };
    _ui.listAttr.array = AttrType.getRoundAttrs(card.Attrs).map(({ type, value }) => ({
      labName: AttrType.toName(type, false),
      labValue: `${value}`,
    }));
    this.fit(_ui.listAttr);
    const skills = skillsOf(card);
    _ui.listSkill.array = skills.slice(0, FIRST_SKILLS);
    _ui.listSkill2.array = skills.slice(FIRST_SKILLS);
    _ui.boxUpStarSkill.visible = skills.length > FIRST_SKILLS;
  }
}

function skillsOf({ CardID, Tpl }: Card) {
  const levels = new Map<number, number>();
  for (const [id, level] of splitAsInts(Tpl.showSkills)) {
    if (levels.has(id)) host.alert(`技能重复,机器人id->${CardID}`);
    else levels.set(id, level);
  }
  return [...levels].map(([dwBaseId, dwLevel]) => ({
    ...QueryTools.readSkillTemplate({ dwBaseId, dwLevel }),
    act: true,
  }));
}
