import { RecordCell, ViewSwitcher } from '#classes';
import { Actions, Button, Dialog, FullList, Verdict } from '#kit';

const result = (name: string, x: number) => (
  <box name={name} x={x} y={22} width={44} height={44}>
    <ViewSwitcher />
    <Verdict won name="win" width={44} height={44} />
    <Verdict won={false} name="lose" width={44} height={44} />
  </box>
);
const side = (n: 1 | 2, x: number) => [
  <picture name={`head${n}`} x={x + 8} y={14} width={56} height={56} />,
  <picture name={`border${n}`} skin="avatar-frame" x={x} y={6} width={72} height={72} />,
  <label name={`name${n}`} x={x - 20} y={80} width={190} height={28} size="second" bold />,
  <label name={`pt${n}`} x={x - 20} y={106} width={130} height={24} size="note" tone="soft" />,
  <label name={`lev${n}`} x={x + 112} y={106} width={64} height={24} size="note" tone="soft" />,
];
const record = (
  <RecordCell width={470} height={192}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    {side(1, 34)}
    {side(2, 270)}
    {result('res1', 118)}
    {result('res2', 354)}
    <label name="time" x={14} y={154} width={260} height={26} size="note" tone="soft" />
    <Button name="detail" kind="mist" small x={352} y={134} width={106} height={52} label="详情" />
  </RecordCell>
);

export default (
  <Dialog title="战报" height={980}>
    <FullList var="listRecs" cell={record} gapY={10} empty="还没有上过擂台" ink="cat" />
    <picture free var="imgArrow" skin="arrow-down" centerX={0} bottom={150} visible={false} />
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
