/*
 * Fills the view of one side of a match from a RaceSide: its cards, combat power, name, result
 * picture and the view chosen by zhenfatype. All of it happens when dataSource is set, so a
 * changed race shows only once it is assigned again.
 */
import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { codeSkin } from '../../codeSkin';
import { SysRef } from '../../SysRef';
import type { AnyCard } from '../card/cardBase/Card';

/** One of two who meet in a tournament. */
export interface RaceSide {
  readonly name: string;
  /** Combat power. */
  readonly cp: number;
  /** In the places of the list. */
  readonly card?: readonly (AnyCard | { readonly hide: true })[];
  /** 0 is left. */
  readonly side: number;
  /** The side that has won; 2 when nobody has yet. */
  readonly win: number;
  readonly zhenfatype: number;
}

/**
 * Equal to neither side, 0 or 1, so it can't be taken for a victory.
 */
const OPEN = 2;

export class ChapionRaceBox extends Box<RaceSide> {
  protected override onAwake(): void {
    super.onAwake();
    this.mouseEnabled = false;
  }

  /**
   * Null leaves the nodes as they last were.
   */
  override set dataSource(race: RaceSide | null) {
    super.dataSource = race;
    if (!race) return;
    const { card = [], cp, name, side, win, zhenfatype } = race;
    this.nodes.card.array = [...card];
    this.nodes.cp.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCpStr(cp)]);
    this.nodes.name.text = StrTools.asWritten(SysRef.othersManager.getPlatformName(name));
    // With win 1, side 1 gets img_sheng.png and side 0 gets img_bai.png; with win 2 neither gets a
    // picture.
    this.nodes.state.skin = win === OPEN ? '' : codeSkin(win === side ? 'img_sheng.png' : 'img_bai.png');
    UITools.showViewSwitcherByName(this.nodes.boxZhenfa, `${zhenfatype}`);
  }
}
