import { Actions, Button, Dialog, ItemBox, Progress } from '#kit';

/** Points of many draws become one draw of the best. */
export default (
  <Dialog title="愿力鸣钟">
    <label var="labDesc" width={470} height={60} wrap textAlign="center" />
    <list
      var="listRwd"
      cell={<ItemBox side={106} />}
      width={470}
      height={230}
      columns={4}
      gapX={12}
      gapY={12}
      scroll="vertical"
    />
    <Progress var="proPoints" skin="progress-gold" text="labPoints" width={470} />
    <Actions>
      <Button var="btnLook" kind="neutral" label="可得英雄" />
      <Button var="btnSummon" label="鸣一声" />
    </Actions>
  </Dialog>
);
