import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { QualityType } from '#src/gamePlay/proxys/logicImpl/types/QualityType';
import { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import type { daojutips8UI } from '#views';
import { GemAttrTpl } from '../gem/GemAttrTpl';
import { onInk } from './tipHead';

const SPECIAL = 2539; // （宝石&0&级时生效，当前&2&级）
/** At which special attributes hold. */
const HIGHEST = 10;
/** From here on gems tell those of their highest level. */
const KNOWN = 7;
const SMALL = 18;
const GREEN = '#3BBF98';

/** An attribute as the lists of gear show it. */
export interface AttrLine {
  readonly labAttr: string;
  readonly markAttr: string;
}

export const attrLine = ({ type, value }: AttrPair, markAttr = ''): AttrLine => ({
  labAttr: `${AttrType.toName(type)}  +${AttrType.toStr(type, value)}`,
  markAttr,
});

/** Those of the gem and its special ones together; the latter say when they hold. */
export function gemAttrLines(gem: GemAttrTpl): AttrLine[] {
  const { attr, id, lev } = gem;
  const special = (lev < KNOWN ? gem : GemAttrTpl.queryByID(id - lev + HIGHEST))?.specialAttr ?? [];
  const isSpecial = new Set(special.map(({ type }) => type));
  const mark = StrTools.getLocalText(SPECIAL, [HIGHEST, GREEN, lev]).replace(/\d+px/g, `${SMALL}px`);
  return AttrType.addAttrs(attr, special, true).map((each) => attrLine(each, isSpecial.has(each.type) ? mark : ''));
}

/** The first skill of the gem; null when it has none. */
export function gemSkillOf({ rawskill }: GemAttrTpl): SkillTpl | null {
  const [{ type, value } = { type: 0, value: 0 }] = AttrType.splitAsPair(rawskill);
  return type ? SkillTpl.queryByIDNLevel(type, value) : null;
}

export function showGemSkill(ui: daojutips8UI, { effDesc, level, name, quality, resID }: SkillTpl): void {
  ui.imgSkill.skin = ResUrls.getMe().getFullResUrl('icon', `${resID}.png`) ?? '';
  ui.labSkillName.innerHTML = onInk(
    `{c:${QualityType.getPaleColor(quality)} ${StrTools.getLocalText(Texts.LEVEL, [`${name} ${level}`])}}`,
  );
  ui.labSkillDesc.innerHTML = onInk(effDesc, 20);
}
