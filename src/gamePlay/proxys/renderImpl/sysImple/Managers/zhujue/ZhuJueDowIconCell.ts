/*
 * Draws one of the player's arts in the line-up chooser and passes its taps on. Setting an art
 * makes the base class call renderArt; onTap later reads the same art back from dataSource, so
 * what is shown and what is tapped agree.
 */
import type { PointerInput } from '#engine';
import { StrTools, SysRef, Texts } from '#game';
import type { OwnArt } from './ZhuJueBuZhen';
import { ZhuJueDowIcon } from './ZhuJueDowIcon';

const IN_TEAM = 1636; // 第&0&队使用中
const BARRED = 3;

/** An art of the player's, to put into the line-up or to take out. */
export class ZhuJueDowIconCell extends ZhuJueDowIcon<OwnArt> {
  protected override renderArt(art: OwnArt): void {
    super.renderArt(art);
    const { isAdd, isJinDaofa, taken } = art;
    this.show('used', isJinDaofa);
    this.show('placed', isAdd);
    this.show('del', !isJinDaofa && isAdd);
    this.show('add', !isJinDaofa && !isAdd);
    const add = this.nodes.add;
    // An art held by another team shows that holder's reason, or a text with the team's number if
    // the reason is empty. One already placed here keeps the plain label.
    const elsewhere = taken && !isAdd ? taken.reson || StrTools.getLocalText(IN_TEAM, [taken.teamId]) : '';
    add.label = elsewhere || StrTools.getLocalText(Texts.PUT_IN);
    add.disabled = !isAdd && taken?.state === BARRED;
  }

  override onTap({ target }: PointerInput): void {
    const art = this.dataSource;
    if (!art) return;
    const { index, isAdd, sign, taken } = art;
    if (target === this.nodes.add) SysRef.zhujueBuzhen.onAddDaofaClick(index, taken !== null && !isAdd);
    else if (target === this.nodes.del) SysRef.zhujueBuzhen.addDaofa(index, false);
    else SysRef.zhujueDaofaSkillDetail.openBySign(sign);
  }
}
