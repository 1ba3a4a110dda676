import { CardTool, SysRef } from '#game';
import { until } from '#test/walk/waiting';
import { RelicActedTip } from './RelicActedTip';
import { RelicEmblemManager } from './RelicEmblemManager';
import { RelicTips } from './RelicTips';
import { RelicUpTip } from './RelicUpTip';
import { SubRelicOperPanel } from './SubRelicOperPanel';
import { RelicTpl } from './tpl/RelicTpl';

const shown = () => ({ tpl: RelicTpl.of(1), data: SysRef.relicManager.getData(1) });
const page = (name: 'relicLevManager' | 'relicSkillManager' | 'relicRefineManager') => () => {
  SysRef.relicManager.openRelic(1);
  SysRef[name].openMe();
};

export default {
  RelicManager: () => SysRef.relicManager.openRelic(3),
  RelicLevManager: page('relicLevManager'),
  RelicSkillManager: page('relicSkillManager'),
  RelicRefineManager: page('relicRefineManager'),
  RelicTips: () => RelicTips.getMe().open(shown()),
  RelicActedTip: () => RelicActedTip.getMe().open({ index: 2 }),
  RelicUpTip: () => RelicUpTip.getMe().open({ index: 1, prev: 15, next: 16 }),
  RelicEmblemManager: async () => {
    SysRef.relicManager.openRelic(1);
    await until(() => SysRef.relicManager.isOpen);
    RelicEmblemManager.getMe().open({ info: SysRef.relicManager.getData(1)!, tpl: RelicTpl.of(1) });
  },
  RelicOperPanel: () =>
    SysRef.relicOperPanel.open({
      man: SysRef.cardFormatManager,
      fmtType: 100001,
      index: 1,
      saveRelic: { 100001: 1, 100002: 2 },
      types: [100001, 100002],
    }),
  SubRelicOperPanel: () => SubRelicOperPanel.getMe().open(SysRef.relicManager.getData(1)!),
  RelicFashionManager: () => SysRef.relicFashionManager.open4Use(RelicTpl.of(1)),
  RelicFashionActPanel: () =>
    SysRef.relicFashionActPanel.showActived({
      name: '守钟人',
      iconId: 9001,
      attr: CardTool.getCards()[0].Attrs?.slice(0, 6) ?? [],
    }),
};
