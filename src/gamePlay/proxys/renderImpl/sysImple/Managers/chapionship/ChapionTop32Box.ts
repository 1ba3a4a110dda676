/*
 * Renders one pairing of the bracket by turning a fight into the names, faces and winner that
 * VersusBox draws. Subclass hooks supply the winner and what a look at the pairing opens.
 */
import { FeatureTool, isDecided, SysRef, VersusBox } from '#game';
import type { pbClFightInfo } from '#netData';

/** Two who meet in the championship's bracket. */
export class ChapionTop32Box extends VersusBox<pbClFightInfo> {
  override set dataSource(versus: pbClFightInfo | null) {
    super.dataSource = versus;
    const { chapionShipManager, chapionTop32Panel, othersManager } = SysRef;
    // A missing side has an empty name, which is passed on as it is without asking othersManager.
    const nameOf = (name = ''): string => name && othersManager.getPlatformName(name);
    const winside = versus ? this.winsideOf(versus) : -1;
    const faceOf = (headId = 0): string => (headId ? FeatureTool.getIcon(headId) : '');
    const faces = [faceOf(versus?.left?.headId), faceOf(versus?.right?.headId)] as const;
    this.render([nameOf(versus?.left?.name), nameOf(versus?.right?.name)], winside, faces);
    // The champion's head appears only beside a decided fight.
    const champion = isDecided(winside) ? chapionShipManager.getChapionInfo() : null;
    this.renderHead(!chapionTop32Panel.isTop32, champion && FeatureTool.getIcon(champion.headId));
  }

  protected winsideOf({ winside }: pbClFightInfo): number {
    return winside;
  }

  /**
   * Opens the fight in ChapionRacePanel in place of the player's own.
   */
  protected look(versus: pbClFightInfo): void {
    SysRef.chapionRacePanel.showInfo(versus);
  }
}
