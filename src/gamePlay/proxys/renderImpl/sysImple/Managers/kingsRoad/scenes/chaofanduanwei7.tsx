import { KRChlgRcdCell } from '#classes';
import { Button, FullList, FullPanel, place, SubTabs } from '#kit';

const side = (name: string, x: number) => (
  <box name={name} {...place(x, 12, 290, 84)}>
    <picture name="imgPort" {...place(0, 6, 64, 64)} />
    <picture name="imgBorder" skin="avatar-frame" {...place(-7, -1, 78, 78)} />
    <label name="labName" {...place(78, 2, 200, 32)} bold />
    <label name="labKRLev" {...place(78, 36, 200, 28)} size="second" tone="soft" />
  </box>
);

const fight = (
  <KRChlgRcdCell width={678} height={132}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    {side('boxLeft', 20)}
    {side('boxRight', 330)}
    <label name="labResult" {...place(284, 30, 40, 44)} size="head" brush textAlign="center" />
    <label name="labChlgT" {...place(20, 98, 300, 26)} size="note" tone="soft" />
    <Button name="btnDetail" kind="mist" small {...place(556, 30, 110, 72)} label="回放" />
  </KRChlgRcdCell>
);

/** Fights on the ladder, one's own and those of the best. */
export default (
  <FullPanel title="战报" coins={[]} back="btnClose">
    <label var="labMyLev" height={36} bold />
    <SubTabs var="tabRcdType" items={['我的战斗', '高手过招']} />
    <FullList var="listRcd" cell={fight} empty="还没有战斗记录" />
  </FullPanel>
);
