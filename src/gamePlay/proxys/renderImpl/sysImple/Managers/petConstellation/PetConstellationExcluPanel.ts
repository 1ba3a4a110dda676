/*
 * Lists the skill texts of a constellation star by star, and marks the one that applies at the
 * player's present star. The data of the player's own constellation comes from the manager, the
 * skills from all table rows of the sign.
 */
import { SkillTpl, SysRef, TipsBase } from '#game';
import { xingxiutips1UI } from '#views';
import type { ConsSkill } from './cells/PetConsSkillTipBox';
import { PetConstellationTpl } from './tpl/PetConstellationTpl';

/** What a constellation does at each of its stars. */
export class PetConstellationExcluPanel extends TipsBase<xingxiutips1UI, number> {
  constructor() {
    super(xingxiutips1UI);
  }

  openBySign(signId: number): void {
    this.open(signId);
  }

  protected override renderInfo(): void {
    const { _info: sign, _ui } = this;
    const cons = SysRef.petConstellationManager;
    // Null if the table has no row at the present star; the entries below then count as not
    // activated, at star 0.
    const own = cons.getTplStrucData(sign, cons.getLvById(sign));
    const skills = PetConstellationTpl.getlistBySign(sign)
      .flatMap(({ skill }) => skill)
      .flatMap(({ type, value }) => SkillTpl.queryByIDNLevel(type, value) ?? []);
    _ui.icon.dataSource = own;
    _ui.noAct.visible = !own?.isActivated;
    _ui.listSkills.ownRowHeights = true;
    // `star` counts from 0 over the skills that were found, so the entry with `star` 2 is marked
    // when the constellation is at star 3.
    _ui.listSkills.array = skills.map(
      ({ effDesc }, star): ConsSkill => ({
        star,
        effDesc,
        now: own?.lv === star + 1,
        sign,
        isActivated: own?.isActivated ?? false,
        maxStar: cons.getMaxLvById(sign),
        currLv: own?.currLv ?? 0,
      }),
    );
  }
}
