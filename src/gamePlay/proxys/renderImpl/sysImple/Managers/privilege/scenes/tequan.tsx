import { EditorImg, ModelBox, PrivilegeOffer } from '#classes';
import { Button, Overlay, PriceButton, Purse, place, Sight, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** From the lower edge up. */
const SHEET = 734;

/** A privilege with a line for each thing that it brings. */
const offer = (
  <PrivilegeOffer width={678} height={640}>
    <EditorImg name="icon" {...place(0, 4, 96, 96)} />
    <label name="labName" {...place(116, 6, 360, 56)} size="title" brush />
    <label name="labState" {...place(116, 64, 360, 30)} size="second" />
    <picture skin="card" {...place(0, 116, 678, 232)} />
    <richText name="labDesc" {...place(28, 134, 622, 200)} size="name" wrap />
    <label {...place(4, 372, 300, 36)} size="name" bold text="买下就有" />
    <list name="listRwd" cell={rewardCell} columns={3} gapX={10} {...place(0, 416, 284, 88)} />
    <PriceButton name="btnBuy" {...place(189, 546, 300, 80)} />
  </PrivilegeOffer>
);

/** The privileges of one feature, before the place where they help: taller phones show that larger. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#0E1B24" {...whole} />
    <Sight sheet={SHEET}>
      <picture var="imgAdptBg" {...place(0, 0, 750, 1334)} />
      <picture var="imgSight" {...place(165, 150, 420, 420)} />
      <box var="boxMe" x={560} y={540} width={1} height={1} scaleX={1.1} scaleY={1.1}>
        <ModelBox flip />
      </box>
    </Sight>
    <picture skin="shade-top" left={0} right={0} top={0} height={150} mouseEnabled={false} />
    <picture skin="title-label" {...place(235, 26, 280, 66)}>
      <label var="labTitle" {...whole} size="title" brush ground="paper" textAlign="center" text="特权" />
    </picture>
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <Purse coin="jade" x={510} y={126} />
    <box left={0} right={0} bottom={0} height={SHEET} ground="paper">
      <picture skin="panel" {...whole} mouseEnabled />
      <list var="listPacks" cell={offer} scroll="vertical" gapY={28} x={36} top={40} bottom={30} width={678} />
    </box>
  </Overlay>
);
