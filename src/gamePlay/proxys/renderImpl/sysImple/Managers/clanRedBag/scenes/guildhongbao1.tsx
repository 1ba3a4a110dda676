import { CoinIcon, RedBagGrabCell } from '#classes';
import { Actions, Button, Column, Dialog, FullList, Row } from '#kit';

const share = (
  <RedBagGrabCell width={500} height={84}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture name="sex" skin="icon/hero_9001.png" x={16} y={12} width={60} height={60} />
    <label name="name" x={90} y={12} width={170} height={30} bold />
    <label name="job" x={90} y={44} width={90} height={26} size="note" tone="soft" />
    <label name="time" x={180} y={44} width={100} height={26} size="note" tone="soft" />
    <label name="me" x={262} y={14} width={40} height={26} size="note" tone="gain" text="我" visible={false} />
    <label
      name="top"
      x={290}
      y={28}
      width={90}
      height={28}
      size="second"
      bold
      tone="notice"
      text="手气最佳"
      visible={false}
    />
    <picture name="boxRes" skin="coin-jade" x={386} y={26} width={34} height={34}>
      <CoinIcon _tip={false} />
    </picture>
    <label name="num" x={424} y={28} width={70} height={32} bold />
  </RedBagGrabCell>
);

export default (
  <Dialog title="红包">
    <Row width={500} gap={16} height={84}>
      <picture var="imgIcon" skin="icon/hero_9001.png" width={80} height={80} />
      <Column grow gap={4}>
        <label var="labName" size="name" bold />
        <label var="labDesc" size="second" tone="soft" />
      </Column>
      <Column width={150} gap={4}>
        <label var="labNum" bold tone="notice" textAlign="right" />
        <label var="labTime" size="second" tone="soft" textAlign="right" />
      </Column>
    </Row>
    <Column width={500} height={440}>
      <FullList var="listGrab" cell={share} gapY={8} empty="还没有人动手" ink="cat" />
    </Column>
    <Actions>
      <Button var="btnClose" kind="neutral" label="返回" />
    </Actions>
  </Dialog>
);
