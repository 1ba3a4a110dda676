import { SysRef } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { ClanSkillTpl } from './ClanSkillTpl';
import { SkillResetTip } from './SkillResetTip';
import { SkillUpTip } from './SkillUpTip';

const rowOf = (id: number) => ClanSkillTpl.queryByID(id)!;

export default {
  ClanSkillManager: inGuild(() => SysRef.clanSkillManager.openMe()),
  SkillUpTip: () => SkillUpTip.getMe().open({ tpl: rowOf(20_001), next: rowOf(20_002), lev: 1, gray: false }),
  SkillResetTip: () => SkillResetTip.getMe().open({ tpl: rowOf(20) }),
};
