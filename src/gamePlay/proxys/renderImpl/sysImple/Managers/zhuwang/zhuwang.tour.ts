import { CardTpl, ContestResult, ItemGetPanel, SysRef, standBattle } from '#game';
import { opened } from '#test/walk/opened';
import { pause, until } from '#test/walk/waiting';
import { TunedCard } from './TunedCard';
import { ZhuwangCardInfo } from './ZhuwangCardInfo';
import { ZhuwangDefaultNameTip } from './ZhuwangDefaultNameTip';
import { ZhuwangDetailPanel } from './ZhuwangDetailPanel';
import { ZhuwangRankRwd } from './ZhuwangRankRwd';
import { ZhuwangSkillPanel } from './ZhuwangSkillPanel';
import { ZhuwangTpl } from './ZhuwangTpl';
import { ZhuwangVedioPanel } from './ZhuwangVedioPanel';
import { ZhuwangAsk } from './zhuwangRules';

/** A series against whoever is found. */
async function fought(): Promise<void> {
  // Who fights comes back to where the battle began.
  await opened(SysRef.zhuwang);
  SysRef.zhuwang.ask(ZhuwangAsk.MATCH);
  await until(() => SysRef.zhuwang.foe);
  SysRef.zhuwang.ask(ZhuwangAsk.FIGHT);
  await pause(500);
  SysRef.zhuwangField.checkFinishChlg(true);
  await until(() => ContestResult.getMe().isOpen);
  ContestResult.getMe().closeMe();
  await pause(1500);
  ItemGetPanel.getMe().closeMe();
  await opened(SysRef.zhuwang);
}

export default {
  ZhuwangField: () => standBattle(65_502_039, SysRef.zhuwangField),
  ZhuwangCardInfo: () =>
    ZhuwangCardInfo.getMe().showCard(TunedCard.of(CardTpl.queryByID(100105)!.sign, ZhuwangTpl.all[9])!),
  ZhuwangDefaultNameTip: () => ZhuwangDefaultNameTip.getMe().open({ type: 'overlord', page: 0 }),
  ZhuwangRankRwd: () => ZhuwangRankRwd.getMe().open(ZhuwangTpl.all[3]),
  ZhuwangSkillPanel: () => ZhuwangSkillPanel.getMe().prepare(),
  ZhuwangVedioPanel: async () => {
    await fought();
    await opened(ZhuwangVedioPanel.getMe());
  },
  ZhuwangDetailPanel: async () => {
    await fought();
    await opened(ZhuwangVedioPanel.getMe());
    await pause(300);
    ZhuwangDetailPanel.getMe().show(ZhuwangVedioPanel.getMe().records[0].details);
  },
};
