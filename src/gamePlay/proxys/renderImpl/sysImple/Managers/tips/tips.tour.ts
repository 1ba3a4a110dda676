/*
 * Maps the name of each tip window to a function that opens it with fixed sample data, so a window
 * can be shown on its own. Nothing opens on import: a window is fetched only when its entry is
 * called. Entries that need a whole item build it through owned, while others pass a bare template
 * id or a small reward list.
 */
import {
  CardTips,
  EquipTip,
  FragmentTips,
  GetWayTip,
  ItemTips,
  KoiPreview,
  QueryTools,
  SkillTips,
  SkillTpl,
  SysRef,
} from '#game';
import { EquipBackTip } from './EquipBackTip';
import { RandomBoxRwdTip } from './RandomBoxRwdTip';
import { RmbItemPreview } from './RmbItemPreview';
import { SelectBoxTip } from './SelectBoxTip';
import { SelectTips } from './SelectTips';
import { SelectTips1 } from './SelectTips1';

/** As if it lay in the bag. */
const owned = (dwBaseId: number, dwCount = 1, more = {}) =>
  QueryTools.readItemTemplate({ dwBaseId, dwCount, i64Id: dwBaseId, i64ItemID: dwBaseId, ...more });
/**
 * Handed to RandomBoxRwdTip as it stands, with no item template read first, so both reward strings
 * are written out here.
 */
const chest = {
  rwdGreat: '511003_1|511012_1|512003_1|512008_1|513005_1|513033_1|514001_1|514008_1',
  rwdRare: '511001_1|511005_1|511007_1|511009_1|512001_1',
};

export default {
  KoiPreview: () => KoiPreview.getMe().open([{ dwBaseId: 209102, dwCount: 4 }]),
  ItemTips: () => ItemTips.getMe().openTips(owned(207005, 3), null, true),
  GetWayTip: () => GetWayTip.getMe().openID(209102),
  // Reached through SysRef, where the other entries use getMe().
  RmbItemTips: () => SysRef.rmbItemTips.openId(209102),
  RmbItemPreview: () =>
    RmbItemPreview.getMe().open([
      { dwBaseId: 209102, dwCount: 4 },
      { dwBaseId: 206006, dwCount: 12 },
    ]),
  FragmentTips: () => FragmentTips.getMe().openTips(owned(521001, 120), null, true),
  CardTips: () => CardTips.getMe().openID(511001, '升星还缺一位英雄。'),
  SkillTips: () => SkillTips.getMe().open({ baseInfo: SkillTpl.queryByIDNLevel(10012, 3), act: true }),
  RandomBoxRwdTip: () => RandomBoxRwdTip.getMe().open(chest),
  SelectTips: () => SelectTips.getMe().open(owned(208103, 3)),
  SelectTips1: () => SelectTips1.getMe().open(owned(208104)),
  SelectBoxTip: () => SelectBoxTip.getMe().open(owned(208103, 3)),
  // owned spreads its third argument last, so gemstoneID joins the base fields.
  EquipTip: () => EquipTip.getMe().openTips(owned(110130, 1, { gemstoneID: 120008 })),
  EquipBackTip: () => EquipBackTip.getMe().showPanel(owned(110130), () => {}),
};
