/*
 * Lists the towers as doors and opens the one that is tapped. The doors are built anew from the
 * current state at each render, which happens on opening, on coming back to the top, on a change
 * of master level and when refreshLianyuBtn is called. Each door carries its own enter, so the tap
 * handler needs to know nothing about the kind of tower behind it.
 */
import type { Door, LeftToday } from '#game';
import {
  CardCamp,
  FuncOpenTpl,
  ManagerBase,
  neighboursOf,
  RDType,
  reach,
  SaveDataEnum,
  SendMsgTools,
  SysRef,
} from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { shilianzhita5UI } from '#views';
import { RaceTowerOpenTpl } from './RaceTowerOpenTpl';
import { RACE_FUNCTION } from './raceTower';

interface TowerManager {
  openMe(): boolean;
  readonly leftToday?: LeftToday;
}

/**
 * Both towers are optional, so everything read from them below must cope with undefined.
 */
const neighbours = neighboursOf<{
  readonly practiceTower?: TowerManager;
  readonly lianyuPagoda?: TowerManager & { readonly open: boolean };
}>();

/** A tower in the list, with what a tap opens. */
export interface TowerDoor extends Door {
  enter(): void;
}

/**
 * Indexed by the race number of a camp, so the order matters.
 */
const pictures = [
  'ui/code/doorCamp0.webp',
  'ui/code/doorCamp1.webp',
  'ui/code/doorCamp2.webp',
  'ui/code/doorCamp3.webp',
  'ui/code/doorCamp4.webp',
  'ui/code/doorCamp5.webp',
];
const TRIAL = 14;
const PURGATORY = 125;
const PURGATORY_DOT = 412;

/** All towers to climb. */
export class RaceMainPanel extends ManagerBase<shilianzhita5UI> {
  constructor() {
    super(shilianzhita5UI);
  }

  protected override initManager(): void {
    this.followOpen({ masterLevelChange: this._render, '28.29': this.closeMe });
  }

  protected override initPanel(): void {
    const { listTower } = this._ui;
    listTower.on('select', this, this._enter);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  /** Whoever comes back from a tower may have used up its tries. */
  override beTop(): void {
    if (this.isOpen) this._render();
  }

  /** The purgatory tower opens with a floor of the trial tower. */
  refreshLianyuBtn(): void {
    if (this.isOpen) this._render();
  }

  private _render(): void {
    this._ui.listTower.array = this._doors;
  }

  /**
   * The trial tower comes first, the purgatory tower only while it is open, then one door for each
   * row of the camp table.
   */
  private get _doors(): readonly TowerDoor[] {
    const { lianyuPagoda, practiceTower } = neighbours;
    const isKnown = !!LoginInfo.getData(SaveDataEnum.PURGATORY_TIP);
    return [
      {
        funID: TRIAL,
        picture: 'ui/code/doorTower.webp',
        name: '试炼塔',
        words: '越高，灯越旧，风越直',
        gifts: '701002_5|206006_1|701013_3600',
        today: practiceTower?.leftToday,
        dot: RDType.RACETOWER_PRAC,
        enter: () => reach(practiceTower)?.openMe(),
      },
      ...(lianyuPagoda?.open
        ? [
            {
              funID: PURGATORY,
              picture: 'ui/code/doorPurgatory.webp',
              name: '炼狱塔',
              words: isKnown ? '塔里有火，没有人管' : '新开的门，还有点烫手',
              gifts: '206071_1|206070_5|701001_15000',
              today: lianyuPagoda?.leftToday,
              dot: PURGATORY_DOT,
              enter: () => reach(lianyuPagoda)?.openMe(),
            },
          ]
        : []),
      ...RaceTowerOpenTpl.getAll().map((row) => this._campDoor(row)),
    ];
  }

  private _campDoor({ desc, race }: RaceTowerOpenTpl): TowerDoor {
    const { raceTower } = SysRef;
    // The text before the first full stop names the open days and is what a closed door says when
    // tapped; the text after it becomes the door's words. Anything after a second full stop is
    // dropped, and without a first one the words stay empty.
    const [days, words = ''] = desc.split('。');
    const isOpen = raceTower.isOpenToday(race);
    return {
      funID: RACE_FUNCTION,
      picture: pictures[race],
      name: `${CardCamp.getNameTitle(race, false)}塔`,
      words,
      gifts: '206058_1|701001_4400|701013_5300',
      dot: raceTower.dotOf(race),
      today: raceTower.leftToday,
      closed: isOpen ? undefined : days,
      enter: () => raceTower.openRace(race),
    };
  }

  private _enter(index: number): void {
    const { listTower } = this._ui;
    const door = listTower.array[index];
    if (!door) return;
    // Clearing the selection lets the same door be chosen twice in a row. Index -1 has no door, so
    // the check above also ends a select event raised by this reset.
    listTower.selectedIndex = -1;
    if (door.closed) {
      SendMsgTools.message(door.closed);
      return;
    }
    if (
      SysRef.funcopenManager.panelCanOpen(door.funID, true, { funcName: FuncOpenTpl.queryByID(door.funID)?.funcName })
    )
      door.enter();
  }
}
