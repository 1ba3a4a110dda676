import { StrTools, SysRef } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { GuardianSkillTips } from './GuardianSkillTips';

export default {
  ClanGuardianMannager: inGuild(() => SysRef.clanGuardian.openMe()),
  GuardianSkillTips: () => {
    const tpls = SysRef.clanGuardian.starsOf(1);
    const skill = { title: StrTools.getLocalText(998 /* 守护技能 */), skillId: 63_026_001, skillLv: 2, tpls };
    GuardianSkillTips.getMe().showMe({ ...skill, isAct: true, star: 1, name: '驮山' });
  },
};
