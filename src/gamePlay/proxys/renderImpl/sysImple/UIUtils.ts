import type { Point, Sprite } from '#engine';
import { Tween, timer } from '#engine';
import { showLoginBG } from '#src/game/orv/login/view/showLoginBG';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { IconApe } from '#src/game/orv/render/sysTools/comp/IconApe';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { MyMath } from '#src/game/orv/render/sysTools/utils/MyMath';
import * as flights from '#src/game/orv/render/sysTools/utils/ui/flights';
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { Drop } from '../../avatarImpl/effect/DropItem';
import { DropItem } from '../../avatarImpl/effect/DropItem';
import type { ItemRecord } from '../../logicImpl/ItemRecord';
import { MyLogicData } from '../../logicImpl/MyLogicData';
import { ItemTpl } from '../../logicImpl/types/tpl/ItemTpl';
import { mainScreen } from './MainBars';
import * as map from './mapCommands';
import { UITools } from './UITools';

class MapInfoTpl extends record('mydb_mapinfo_tbl', { actID: 'actID|d' }) {}

const PICKED_SIZE = 74;

/** Flights to where things are gained, and commands for the player's role on the map. */
export class UIUtils {
  static readonly fly2 = flights.fly2;
  static readonly flyIcon2Target = flights.flyIcon2Target;
  static readonly flyComplete = flights.flyComplete;

  static readonly findRoad = map.findRoad;
  static readonly findRoadAutoHunt = map.findRoadAutoHunt;
  static readonly huntMonByTplID = map.huntMonByTplID;
  static readonly findByNpc = map.findByNpc;
  static readonly findRoadByXY = map.findRoadByXY;
  static readonly attackTarget = map.attackTarget;
  static readonly stuffTarget = map.stuffTarget;
  static readonly playerStopKill = map.playerStopKill;
  static readonly stopAttack = map.stopAttack;
  static readonly playerStopMove = map.playerStopMove;
  static readonly autoHunting = map.autoHunting;
  static readonly toggleAutoHunting = map.toggleAutoHunting;
  static readonly transmitToNpc = map.transmitToNpc;
  static readonly getRandom = MyMath.getRandomInt;
  static readonly showLoginBG = showLoginBG;

  /** -1 for an unknown map. */
  static getActivityID(mapID: number): number {
    return TplTable.getTbl(MapInfoTpl).getTplInfo(mapID)?.actID ?? -1;
  }

  /** Flies to the bag in the main screen's lower bar, or where that is going to be. */
  static flyItem2Bag(icon: Sprite, origPos: Point = icon.localToGlobal(0, 0)): void {
    const { myTips, myStage } = OrvRender;
    const bar = mainScreen().funEntranceManager?.uiLoader?.view;
    const entry = bar && UITools.getFirstChildByName(bar, 'btnBag');
    const end = entry
      ? entry.localToLocal(entry.width / 2, entry.height / 2, myTips)
      : myStage.localToLocal(myStage.width / 2, myStage.height, myTips);
    Object.assign(icon, myTips.globalToLocal(origPos.x, origPos.y));
    myTips.addChild(icon);
    const goal = { x: end.x - icon.width / 2, y: end.y - icon.height / 2 };
    Tween.to(icon, goal, 1000, { complete: () => flights.flyComplete(icon) });
  }

  static flyItem2BagbyId(itemId: number, origPos?: Point): void {
    const icon = new IconApe(`${ItemTpl.queryByID(itemId)?.icon}.png`, false, false);
    Object.assign(icon, { width: PICKED_SIZE, height: PICKED_SIZE, mouseEnabled: false });
    UIUtils.flyItem2Bag(icon, origPos);
  }

  /** Lets items lie around a cell of the map for a while, then fly to the player's role. */
  static showFakeDropItems<I extends ItemRecord>(
    items: readonly I[],
    dropGrid: Place,
    callBack?: (items: readonly I[]) => void,
  ): void {
    const proxy = OrvRender.orvAvatar.avatarProxy;
    const drops = items.map((item, i): Drop => {
      const place = { ...cellOf(i, items.length, dropGrid), dwItemTmpId: item.dwBaseId + Math.random() };
      return { bFreshDrop: true, item: Object.assign(item, place) };
    });
    for (const drop of drops) proxy?.addDropItem(drop);
    const pick = (): void => {
      const role = proxy?.getRole(MyLogicData.data.operRole?.tmpID ?? 0) ?? null;
      for (const drop of drops) {
        const id = drop.item.dwItemTmpId;
        const lying = proxy?.getDropItem(id);
        if (!lying) continue;
        const from = lying.localToGlobal(lying.width / 2, lying.height / 2);
        flights.fly2(new DropItem(drop), role, OrvRender.myMain, {}, from);
        proxy?.removeDropItem({ id });
      }
      timer.once(1000, drops, () => callBack?.(items));
    };
    timer.once(2000, drops, pick);
  }
}

/** Row by row in a block around the cell: 3 wide for up to 4 items, else of the next even width. */
function cellOf(index: number, count: number, { x, y }: Place): { dwCurx: number; dwCury: number } {
  const width = Math.max(3, 2 * Math.ceil(Math.ceil(Math.sqrt(count)) / 2));
  const first = (width - 1) / 2;
  return { dwCurx: x + (index % width) - first, dwCury: y + Math.floor(index / width) - first };
}
