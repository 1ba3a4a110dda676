import { timer } from '#engine';
import { CardPanel, CardTool, MyLogicData, SysRef } from '#game';
import { GemBagPanel } from './GemBagPanel';
import { GemBreakPanel } from './GemBreakPanel';
import { GemRecastPanel } from './GemRecastPanel';
import { RecastPanel } from './RecastPanel';

const gems = () => SysRef.gemManager.getGemBag(false);

export default {
  CardGem: () => {
    const [hero] = CardTool.getCards();
    CardPanel.getMe().openCard(hero);
    timer.once(1000, hero, () => CardPanel.getMe().reqTakeAll());
    timer.once(1600, hero, () => SysRef.cardGem.openMe());
    timer.once(2000, hero, () => {
      const gear = SysRef.cardEquipManager.getEquip(hero.OnlyID, 0);
      if (gear) SysRef.gemManager.sendREQ_INLAY(120102, gear.i64ItemID!, hero.OnlyID);
    });
  },
  GemOperPanel: () => {
    SysRef.gemOperPanel.openMe();
    timer.once(1500, SysRef.gemOperPanel, () => SysRef.gemOperPanel.upAutoSelect());
  },
  GemBagDerive: () =>
    SysRef.gemBagDerive.showMe(Object.values(MyLogicData.data.bag.items).find(({ equipInfo }) => equipInfo?.inlayGem)!),
  GemTips: () => SysRef.gemTips.open(MyLogicData.data.bag.getItemByBaseId(120001)!),
  GemBreakPanel: () => GemBreakPanel.getMe().open({ dwBaseId: 120020, dwCount: 1 }),
  GemBagPanel: () => GemBagPanel.getMe().showMe(gems(), () => {}, GemBreakPanel.getMe()),
  GemComPanel: () => SysRef.gemOperPanel.gemCalculate(),
  GemMeltPanel: () =>
    SysRef.gemOperPanel.gemMelt(
      gems()
        .slice(0, 2)
        .map(({ data, tpl }) => ({ id: data.i64Id, tpl })),
    ),
  GemRecastPanel: () =>
    GemRecastPanel.getMe().showMe(
      [
        { dwBaseId: 120102, dwCount: 2 },
        { dwBaseId: 121901, dwCount: 4 },
      ],
      () => {},
    ),
  RecastPanel: () => RecastPanel.getMe().showMe(0),
};
