/*
 * Lays out the panel of battle reports: a line for one's own tier, two tabs and a list of fights.
 * A list row is built from two mirrored player boxes made by one helper, with the time and the
 * detail button beside them. The parts of a row carry names, while the parts of the panel are
 * bound as variables.
 */
import { KRChlgRcdCell, KRChlgRcdPlayerCell } from '#classes';
import { Button, Caption, FullList, FullPanel, place, SubTabs } from '#kit';

/**
 * Both boxes share this layout, so a change here shows on either side of a fight.
 */
const side = (name: string, x: number) => (
  <KRChlgRcdPlayerCell name={name} {...place(x, 12, 264, 124)}>
    <picture name="imgPort" {...place(7, 7, 64, 64)} />
    <picture name="imgBorder" skin="avatar-frame" {...place(0, 0, 78, 78)} />
    <Caption name="labLev" {...place(40, 56, 34, 24)} size="note" textAlign="right" />
    <label name="labName" {...place(86, 0, 178, 32)} bold />
    <label name="labKRLev" {...place(86, 34, 110, 28)} size="second" tone="soft" />
    <label name="labRank" {...place(86, 62, 110, 28)} size="second" tone="soft" />
    <label name="labGroupName" {...place(0, 88, 84, 26)} size="note" tone="soft" textAlign="center" />
    <picture name="imgRst" {...place(203, 32, 50, 50)} />
  </KRChlgRcdPlayerCell>
);

/**
 * The boxes span 18 to 282 and 292 to 556, and the button begins at 556, so a wider box would run
 * under it.
 */
const fight = (
  <KRChlgRcdCell width={678} height={148}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    {side('boxLeft', 18)}
    {side('boxRight', 292)}
    <label name="labChlgT" {...place(104, 112, 240, 26)} size="note" tone="soft" />
    <Button name="btnDetail" kind="mist" small {...place(556, 38, 110, 72)} label="详情" />
  </KRChlgRcdCell>
);

/** Fights on the ladder, one's own and those of the best. */
export default (
  <FullPanel title="战报" coins={[]} back="btnClose">
    <label var="labMyLev" height={36} bold />
    <SubTabs var="tabRcdType" items={['我的战斗', '高手过招']} />
    <FullList var="listRcd" cell={fight} empty="还没有战斗记录" ink="cat" />
  </FullPanel>
);
