/*
 * Shows the season's ranking on one tab and the rewards by place on the other. Opening sets the
 * visible tab and starts asking for ranks; message 65.5 then brings the infos, from which `_show`
 * fills the podium, the list below it, the player's own row and the reward tiers together. Until
 * that message comes, nothing here is filled.
 */
import {
  FeatureTool,
  ItemTool,
  lookOf,
  ManagerBase,
  MyLogicData,
  rewardTiers,
  SexType,
  SysRef,
  TplTable,
  UIStage,
} from '#game';
import type { pbZhuwangPlayer } from '#netData';
import { zhengba5UI } from '#views';
import type { RankedPlayer } from './ZhuwangRankCell';
import { ZhuwangRobotTpl } from './ZhuwangRobotTpl';
import { ZhuwangRwdTpl } from './ZhuwangRwdTpl';
import { ZhuwangAsk } from './zhuwangRules';

const PODIUM = 3;

/** Who is best this season, and what places get at its end. */
export class ZhuwangRankPanel extends ManagerBase<zhengba5UI> {
  constructor() {
    super(zhengba5UI);
  }

  protected override initManager(): void {
    this.followOpen({ '65.5': ({ infos }) => this._show(infos) });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabType.on('select', this, this._turn);
  }

  protected override afterOpen(): void {
    this._turn();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    SysRef.zhuwang.ask(ZhuwangAsk.RANKS);
  }

  private _turn(): void {
    const { boxRank, listRwd, tabType } = this._ui;
    boxRank.visible = tabType.selectedIndex === 0;
    listRwd.visible = !boxRank.visible;
  }

  private _show(infos: readonly pbZhuwangPlayer[]): void {
    const { box0, box1, box2, boxMy, listRank, listRwd } = this._ui;
    const shown = infos.map(faced);
    // With two infos the third box gets null, as there is nobody to show.
    for (const [i, box] of [box0, box1, box2].entries()) {
      const { headId = 1, playVal = 0, szName = '' } = shown[i] ?? {};
      box.dataSource = shown[i] ? { name: szName, bodyId: headId, playVal } : null;
    }
    // The podium has the first three, so the list goes on from there: its item 0 is rank 4.
    listRank.array = shown.slice(PODIUM).map((data, i) => ({ rank: PODIUM + i + 1, data }));
    // A place found in the fresh list wins: index 4 gives rank 5. When absent, -1 + 1 is 0, so the
    // told rank counts, or -1 without one.
    const { rank: told = -1, val = 0 } = SysRef.zhuwang.info ?? {};
    // Others go on while it is open.
    const rank = infos.findIndex(({ onlyId }) => `${onlyId}` === `${MyLogicData.roleOnlyId}`) + 1 || told;
    const headFrameId = FeatureTool.getMyCosBorderID();
    boxMy.dataSource = { rank, data: { szName: MyLogicData.name, playVal: val, headId: SexType.myLook, headFrameId } };
    const tiers = TplTable.getTbl(ZhuwangRwdTpl)
      .getFlattenList()
      .map(({ rank: id, rwd }) => ({
        id,
        rwd: ItemTool.splitAsItems(rwd).map(({ dwBaseId: type, dwCount: value }) => ({ type, value })),
      }));
    listRwd.array = rewardTiers(tiers, rank);
  }
}

/** Robots look as their row says. */
export function faced(info: pbZhuwangPlayer): pbZhuwangPlayer & RankedPlayer {
  // Without a row the info is passed on as it is; otherwise a copy gets the row's head, so the
  // message itself stays unchanged.
  const row = ZhuwangRobotTpl.query(info.robot);
  return row ? { ...info, headId: lookOf({ head: row.headIcon }) } : info;
}
