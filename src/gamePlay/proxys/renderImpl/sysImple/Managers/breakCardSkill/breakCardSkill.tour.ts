/*
 * Opens each window of the feature with a hero that exists only through notices: '3.46' brings it
 * in, and the step handed to afterwards takes it out again with '3.21'. It stands on floor 4 of
 * skill 10012, so the reset dialog has something to return.
 */
import { CardTool, SysRef } from '#game';
import { afterwards } from '#test/walk/afterwards';
import { until } from '#test/walk/waiting';
import { BreakCardSkillReborn } from './BreakCardSkillReborn';
import { BreakCardSkillTpl } from './BreakCardSkillTpl';

/** A hero of eleven stars, whom nobody has so soon. */
const hero = () => {
  const cardonlyid = 9_000_011;
  const breakskills = [{ itemid: 10012, itemcount: 4 }];
  const cardinfo = { cardonlyid, cardid: 100111, lev: 160, insqua: 6, task: 0, breakskills };
  SysRef.sendNotice('3.46' as never, { cardinfo } as never);
  afterwards(() => SysRef.sendNotice('3.21' as never, { cardonlyids: [cardonlyid] } as never));
  return CardTool.getCard(cardonlyid)!;
};

export default {
  BreakCardSkillManager: () => SysRef.breakCardSkill.open({ card: hero() }),
  BreakCardSkillReborn: () => BreakCardSkillReborn.getMe().open(hero(), BreakCardSkillTpl.of(10012, 4)!, 10012),
  SkillLevelsTip: async () => {
    SysRef.breakCardSkill.open({ card: hero() });
    // The click needs imgBreak, which exists only once the view has loaded.
    await until(() => SysRef.breakCardSkill.uiLoader?.view?.onStage);
    SysRef.breakCardSkill.uiLoader!.view!.imgBreak.emit('click', {} as never);
  },
};
