import type { Sprite } from '#engine';
import { host } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { QualityType } from '#src/gamePlay/proxys/logicImpl/types/QualityType';
import type { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { StatusTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/StatusTpl';
import { Framework } from '#src/kelto/framework/Framework';
import { jinengtips1UI } from '#views';
import { TipsBase } from './TipsBase';
import { onInk } from './tipHead';

export interface ShownSkill {
  readonly baseInfo: SkillTpl | null;
  /** Its owner can use it. */
  readonly act?: boolean;
}

/** Statuses that show at once. */
const MOST = 4;

/** Explains a skill and what it does to fighters. */
export class SkillTips extends TipsBase<jinengtips1UI, ShownSkill> {
  constructor() {
    super(jinengtips1UI);
  }

  override open(skill: ShownSkill, attachObj?: Sprite | null, oper?: boolean, takeOff?: boolean, hide?: boolean): void {
    if (skill?.baseInfo) super.open(skill, attachObj, oper, takeOff, hide);
    else if (Framework.getMe().isDebug) {
      console.trace();
      host.alert('查看控制台');
    }
  }

  protected override renderInfo(): void {
    const { _ui } = this;
    const { act = false, baseInfo } = this._info;
    const { alvieDesc, effDesc, level, name, quality, resID, showBuff, typeName, upDesc } = baseInfo!;
    _ui.imgQuality.skin = QualityType.getTipHead(quality);
    _ui.imgIcon.resID = `${resID}.png`;
    _ui.labName.text = name;
    _ui.labName.color = QualityType.getPaleColor(quality);
    _ui.labType.text = typeName;
    _ui.labLevel.text = level ? StrTools.getLocalText(Texts.LEVEL, [level]) : '';
    _ui.labDesc.innerHTML = onInk(effDesc);
    this.fit(_ui.labDesc);
    const statuses = AttrType.splitAsPair(showBuff).map(({ type, value }) => StatusTpl.queryByIDNLevel(type, value));
    _ui.listBuff.ownRowHeights = true;
    _ui.listBuff.array = statuses.filter((status) => status !== null);
    _ui.boxBuff.visible = _ui.listBuff.array.length > 0;
    if (_ui.boxBuff.visible) this.fit(_ui.listBuff, MOST);
    const more = act ? upDesc : alvieDesc;
    _ui.boxUp.visible = more !== '';
    _ui.labUp.innerHTML = onInk(more, 20);
    if (more) this.fit(_ui.labUp);
  }
}
