import { ThreeRealmsRecordCell, ThreeRealmsRecordPlayerCell } from '#classes';
import { Button, Caption, FullList, PlacedDialog, place, SubTabs, whole } from '#kit';

const side = (name: string, x: number) => (
  <ThreeRealmsRecordPlayerCell name={name} {...place(x, 12, 230, 124)}>
    <picture name="imgPort" {...place(7, 7, 64, 64)} />
    <picture skin="avatar-frame" {...place(0, 0, 78, 78)} />
    <Caption name="labLev" {...place(36, 56, 34, 24)} size="note" textAlign="right" />
    <label name="labName" {...place(86, 0, 144, 32)} bold />
    <label name="xianMengName" {...place(86, 32, 144, 28)} size="note" tone="soft" />
    <picture name="imgRst" {...place(89, 58, 50, 50)} />
    <box name="seasonImg" {...place(146, 68, 80, 30)}>
      <label name="seasonLab" {...whole} size="second" tone="notice" />
    </box>
  </ThreeRealmsRecordPlayerCell>
);

const fight = (
  <ThreeRealmsRecordCell width={600} height={150}>
    <picture skin="row" {...whole} />
    {side('boxLeft', 14)}
    {side('boxRight', 250)}
    <label name="labChlgT" {...place(100, 118, 260, 26)} size="note" tone="soft" />
    <Button name="btnDetail" kind="mist" small {...place(484, 39, 104, 72)} label="详情" />
  </ThreeRealmsRecordCell>
);

/** Fights of the race. */
export default (
  <PlacedDialog width={720} height={960} title="战报">
    <SubTabs var="tabType" x={60} y={96} width={600} items={['我的', '宗门']} />
    <box flow="column" {...place(60, 172, 600, 724)} mouseThrough>
      <FullList var="list" cell={fight} gapY={8} empty="还没有战报" ink="cat" />
    </box>
  </PlacedDialog>
);
