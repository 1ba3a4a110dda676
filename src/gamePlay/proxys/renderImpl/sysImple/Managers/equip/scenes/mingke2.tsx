import { EchoRow } from '#classes';
import { Actions, Button, Dialog, FullList, SubTabs, whole } from '#kit';

const row = (
  <EchoRow width={500} height={104}>
    <picture skin="row" {...whole} />
    <picture name="active" skin="row-selected" {...whole} visible={false} />
    <label name="labName" x={24} y={12} width={300} height={32} size="name" bold />
    <label name="labPoints" right={24} y={14} width={150} height={28} size="second" tone="soft" textAlign="right" />
    <richText name="labDesc" x={24} y={50} width={452} height={46} wrap />
  </EchoRow>
);

export default (
  <Dialog title="共鸣">
    <SubTabs var="tabEcho" width={500} items={['已有', '全部']} />
    <box width={500} height={560}>
      <FullList
        empty="身上的装备还没有词条"
        emptyVar="labNone"
        var="listEcho"
        cell={row}
        {...whole}
        gapY={10}
        selectEnabled
      />
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
