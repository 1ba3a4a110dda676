import { Button, Overlay, SubTabs, TitlePlate, whole } from '#kit';

/** The window around the tower and its contest. */
export default (
  <Overlay ground="ink" decoration="无" mouseThrough={false}>
    <label bgColor="#17153A" {...whole} />
    <picture var="imgSheet" skin="panel" left={0} right={0} top={172} bottom={0} visible={false} />
    <box var="boxContain" {...whole} mouseThrough>
      <box var="boxContent" {...whole} mouseThrough />
    </box>
    <TitlePlate var="labTitle" text="霸主之塔" />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <SubTabs var="tabTask" x={215} y={100} width={320} gap={0} items={[{ label: '' }]} />
  </Overlay>
);
