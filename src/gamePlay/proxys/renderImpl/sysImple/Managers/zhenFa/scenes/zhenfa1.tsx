import { EditorImg, ViewSwitcher, ZhenFaChangeBox } from '#classes';
import { Button, Dialog, whole } from '#kit';

const WIDTH = 470;

const array = (
  <ZhenFaChangeBox width={WIDTH} height={112}>
    <picture skin="row" {...whole} />
    <box name="ctn" x={14} y={20} width={72} height={72} mouseEnabled>
      <ViewSwitcher />
      {[1, 2, 3, 4, 5].map((type) => (
        <EditorImg name={`${type}`} width={72} height={72} />
      ))}
    </box>
    <label name="labName" x={98} y={14} width={206} height={36} size="name" bold />
    <label name="labDesc" x={98} y={50} width={206} height={50} size="note" tone="soft" wrap />
    <Button name="btnEquip" kind="neutral" small label="装备" x={308} y={20} />
    <Button name="unEquip" kind="neutral" small label="卸下" x={308} y={20} visible={false} />
  </ZhenFaChangeBox>
);

export default (
  <Dialog title="选择战阵">
    <box width={WIDTH} height={608}>
      <box var="boxEquip" x={0} y={0} width={WIDTH} height={112}>
        {array}
      </box>
      <list var="listRelic" x={0} y={0} width={WIDTH} height={608} gapY={12} scroll="vertical" cell={array} />
    </box>
  </Dialog>
);
