/*
 * Maps page names to functions that open those pages. Nothing is opened or looked up until an
 * entry is called. Pages that need an argument get a fixed one here, such as `BELL`, or one read
 * from the live managers at that moment.
 */
import { GameAction, SysRef, TplTable, ZhuJueDaofaTpl } from '#game';
import { GongFaAttributeTip } from './GongFaAttributeTip';
import { GongFaExchange } from './GongFaExchange';
import { GongFaUpLv } from './GongFaUpLv';
import { ZhuJueLockTip } from './ZhuJueLockTip';

const BELL = 101;

export default {
  ZhuJueMainPage: () => SysRef.zhujue.openMe(),
  ZhuJueDowInfoCell: () => SysRef.zhujue.openDaoFa(),
  ZhuJueSkin: () => SysRef.zhujueSkin.openMe(),
  ZhuJueDaofaDetails: () => {
    // Both daofa pages use the same id, this one by looking up its info first.
    const art = SysRef.zhujue._daofaInfo[BELL];
    SysRef.zhujueDaofaDetail.openWithInfo(art);
  },
  ZhuJueDaofaSkillDetails: () => SysRef.zhujueDaofaSkillDetail.openBySign(BELL),
  ZhuJueBuZhen: () => GameAction.doAction(GameAction.eActionID.zhujueDaoFaBuZhen),
  ZhuJueGongFa: () => SysRef.zhuJueGongFa.openMe(),
  GongFaUpLv: () => GongFaUpLv.getMe().showMe(301),
  GongFaExchange: () => GongFaExchange.getMe().showMe(),
  GongFaAttributeTip: () => GongFaAttributeTip.getMe().showMe(SysRef.zhuJueGongFa.getAttrsData()),
  ZhuJueLockTip: () => ZhuJueLockTip.getMe().open(TplTable.getTbl(ZhuJueDaofaTpl).getFirstTplInfo({ star: 1 })!),
};
