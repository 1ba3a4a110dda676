import { RwdItem } from '#classes';
import { Actions, Button, Dialog, ItemBox, Row, Space } from '#kit';

const item = (
  <RwdItem width={88} height={88}>
    <ItemBox name="ctn" side={88} />
    <picture name="got" skin="check-on" right={2} top={2} width={36} height={36} visible={false} />
  </RwdItem>
);

export default (
  <Dialog title="来信">
    <Row width={470} gap={12}>
      <box width={48} height={48}>
        <picture var="imgMailRead" skin="entry-mail" x={0} y={0} width={48} height={48} alpha={0.5} />
        <picture var="imgMailUnread" skin="entry-mail" x={0} y={0} width={48} height={48} />
      </box>
      <label var="labTime" size="second" tone="soft" width={150} />
      <Space />
      <label var="labExpire" size="second" tone="soft" width={200} textAlign="right" />
    </Row>
    <panel width={470} height={300} scroll="vertical">
      <richText var="htmlDesc" x={0} y={0} width={470} size="name" wrap />
    </panel>
    <box var="boxRwd" width={470} height={112}>
      <picture var="zhezhao" skin="card" left={0} right={0} top={0} bottom={0} />
      <list var="listRwd" left={12} right={12} y={12} height={88} cell={item} rows={1} gapX={8} scroll="horizontal" />
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
      <Button var="btnGet" label="领取" />
    </Actions>
  </Dialog>
);
