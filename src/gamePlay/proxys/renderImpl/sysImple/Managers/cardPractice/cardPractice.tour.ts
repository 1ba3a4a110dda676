import { ActivityType, SysRef } from '#game';
import { pause, until } from '#test/walk/waiting';
import { CardPracChaPanel } from './CardPracChaPanel';
import { CardPracFmtPanel } from './CardPracFmtPanel';
import { CardPracTipPanel } from './CardPracTipPanel';
import { CardPracTpl } from './CardPracTpl';

const node = (index: number) => ({
  tpl: CardPracTpl.queryByIndex(index)!,
  canCha: true,
  day: 3,
  begintime: 0,
  clear: false,
  hasGet: false,
});

export default {
  CardPractice: () => SysRef.newCardFrame.jumpToBottomView(ActivityType.NEW_CARD, 1),
  CardPracChaPanel: () => CardPracChaPanel.getMe().showMe(node(3)),
  CardPracFmtPanel: () => CardPracFmtPanel.getMe().open(3),
  /** Stops when all stand in their places. */
  CardPracField: async () => {
    const { cardPracField: field } = SysRef;
    const setinfos = [101106, 100506, 100106].map((itemid, itemcount) => ({ itemid, itemcount }));
    SysRef.sendRpcNotice('28.108', { nIndex: 1, setinfos, zhenfatype: 0 });
    await until(() => field.getCombatStage(1)?.visible);
    await pause(1200);
    field.pauseFight();
  },
  CardPracTipPanel: () => CardPracTipPanel.getMe().showMe('章节未开放', '距离开放：1天'),
};
