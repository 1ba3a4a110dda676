import type { Label } from '#engine';
import { Box } from '#engine';
import type { Int64 } from '#netData';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { TimerServer } from '#src/game/orv/render/sysTools/utils/timer/TimerServer';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import type { TextName } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import { setTexts } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import { neighboursOf } from '../../neighboursOf';
import type { AnyCard } from '../card/cardBase/Card';
import type { ShownHero } from '../card/cardBase/CardInfo';
import type { FightRecord } from '../combat/FightRecord';
import { CombatStatisticsPanel } from '../combat/statistics/CombatStatisticsPanel';
import { heroOf } from './boutOf';
import { placed } from './placed';

export interface RecordedHero {
  readonly cardid: number;
  readonly cardlev: number;
  readonly cardpos: number;
  readonly isplayerteam: boolean;
  /** What is known of somebody else's hero: a tap shows it. */
  readonly display?: ShownHero;
}

/** A fight as records tell of it. */
export interface Recorded {
  readonly win: boolean;
  readonly rounds: number | readonly unknown[];
  readonly carobjs: readonly RecordedHero[];
  /** Their battle arrays; 0 is none. */
  readonly z1?: number;
  readonly z2?: number;
}

export interface RecordEntry {
  /** Its number in the series, from 1. */
  readonly id: number;
  /** Server seconds; 0 shows none. */
  readonly time: number;
  /** The most that there could have been. */
  readonly rounds?: number;
  readonly info?: Recorded;
  /** What stands below the line-ups, such as their power. */
  readonly words?: readonly [left: string, right: string];
}

const neighbours = neighboursOf<{
  readonly cardInfo?: { showCard(hero: { onlyId?: Int64; tpl: AnyCard['Tpl']; display?: ShownHero }): void };
}>();
const NUMBER = 1454; // 第&0&场
const NO_ARRAY = 0;

/** What only some records show: the other number. */
interface Extras {
  readonly labNum2?: Label;
}

/** A fight that can be watched again. Tournaments derive theirs and say how. */
export class RecordBox<T extends RecordEntry = RecordEntry> extends Box<T> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnPlay.on('click', this, () => this.onPlay());
    this.nodes.btnData.on('click', this, () => this.onData());
    for (const list of [this.nodes.listFmt1, this.nodes.listFmt2]) {
      list.on('select', this, (i: number) => {
        const card = list.array[i] as AnyCard | undefined;
        // The same hero can be tapped again.
        list.selectedIndex = -1;
        const display = card?.Data?.disInfo;
        if (card && display) neighbours.cardInfo?.showCard({ onlyId: display.cardonlyid, tpl: card.Tpl, display });
      });
    }
  }

  onPlay(): void {}

  onData(): void {
    const { info } = this.dataSource ?? {};
    if (info) CombatStatisticsPanel.getMe().showStatistics(info as FightRecord);
  }

  override set dataSource(entry: T) {
    super.dataSource = entry;
    if (!entry) return;
    const { id, info, rounds, time, words = ['', ''] } = entry;
    const { getLocalText } = StrTools;
    this._write('labNum1', getLocalText(NUMBER, [id]));
    const parts: RecordBox['nodes'] & Extras = this.nodes;
    setTexts(parts, { labNum2: getLocalText(NUMBER, [id]) });
    this._write('labTime', time ? TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]:[ss]', time * 1000) : '');
    this._write('labCP1', words[0]);
    this._write('labCP2', words[1]);
    const played = typeof info?.rounds === 'object' ? info.rounds.length : info?.rounds;
    this._write('labRound', info && rounds ? getLocalText(Texts.ROUNDS, [`${played}/${rounds}`]) : '');
    UITools.showViewSwitcherByName(this.nodes.imgRes1, info?.win ? 'win' : 'lose');
    UITools.showViewSwitcherByName(this.nodes.imgRes2, info?.win ? 'lose' : 'win');
    for (const node of [this.nodes.imgRes1, this.nodes.imgRes2]) node.visible = !!info;
    this._deal('listFmt1', info, true);
    this._deal('listFmt2', info, false);
    for (const side of ['z1', 'z2'] as const)
      UITools.showViewSwitcherByName(this.nodes[side], info?.[side] ?? NO_ARRAY);
  }

  private _deal(name: 'listFmt1' | 'listFmt2', info: Recorded | undefined, isLeft: boolean): void {
    const side = (info?.carobjs ?? []).filter(({ isplayerteam }) => isplayerteam === isLeft);
    this.nodes[name].array = placed(
      side.map((fighter) => [fighter.cardpos, this.cardOf(fighter)]),
      isLeft,
    );
  }

  protected cardOf({ cardid, cardlev, display }: RecordedHero): AnyCard {
    const card = heroOf(cardid, cardlev);
    card.Data.disInfo = display;
    return card;
  }

  private _write(name: TextName<RecordBox['nodes']>, text: string): void {
    const label = this.nodes[name];
    if (label) label.text = text;
  }
}
