/*
 * Draws one record of a floor: who fought, the figure that makes the battle notable, and the
 * buttons to watch or share it. Setting dataSource fills in the whole row, and the kind of record
 * decides on texts and mark.
 */
import { Box } from '#engine';
import { FeatureTool, MyLogicData, SexType, StrTools, SysRef } from '#game';
import { PracticeTowerRecordPanel } from './PracticeTowerRecordPanel';
import type { TowerRecord } from './TowerRecord';

/** By the kind of record: what stands there without one, what it tells, and its mark. */
const kinds = [
  { none: 1952, state: 1958, picture: 'ui/code/zuikuai.png', width: 68 },
  { none: 1951, state: 1955, picture: 'ui/code/zuidi.png', width: 128 },
  { none: 1953, state: 1959, picture: '', width: 0 },
] as const;
const LOWEST = 1;
const OWN = 2;

/** A battle for a floor that can be watched. */
export class PracticeTowerVideoItem extends Box<TowerRecord> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnLook.on('click', this, () => {
      const record = this.dataSource;
      if (record && !record.noOne) SysRef.sendRpcNotice('16.22', { index: record.fightid });
    });
    this.nodes.btnShare.on('click', this, () => PracticeTowerRecordPanel.getMe().showShareBox());
  }

  override set dataSource(record: TowerRecord) {
    super.dataSource = record;
    if (!record) return;
    const { noOne, rectype } = record;
    // An unknown rectype borrows the look of the own record, but isOwn stays false, so the name
    // and head of the record are kept.
    const kind = kinds[rectype] ?? kinds[OWN];
    const isOwn = rectype === OWN;
    const { getLocalText } = StrTools;
    this.nodes.labNoOne.text = noOne ? getLocalText(kind.none) : '';
    this.nodes.labName.text = noOne ? '' : isOwn ? MyLogicData.name : record.name;
    // Only the record of the lowest power tells its fightscore, such as 9800; the others tell
    // their rounds, such as 3.
    const figure = noOne ? 0 : Number(rectype === LOWEST ? record.fightscore : record.round);
    this.nodes.labState.text = noOne ? '' : getLocalText(kind.state, [figure]);
    this.nodes.imgState.skin = kind.picture;
    this.nodes.imgState.width = kind.width;
    this.nodes.labOwn.visible = isOwn;
    const head = this.nodes.imgHead;
    // The own row shows the player's head even without a battle, so boxNobody appears only in
    // empty rows of the other kinds.
    head.visible = isOwn || !noOne;
    head.skin = isOwn || noOne ? SexType.getMyIcon() : FeatureTool.getIcon(record.nheadId);
    this.nodes.imgHeadBG.visible = !noOne;
    this.nodes.boxNobody.visible = !head.visible;
    // Battles are kept for less long than their records.
    const isKept = !noOne && Number(record.fightid) > 0;
    // A fightid of 0 marks a battle that is no longer stored: name and figure remain, but it can
    // be neither watched nor shared.
    this.nodes.btnLook.visible = isKept;
    this.nodes.btnShare.visible = isOwn && isKept;
  }
}
