import { EditorImg, ModelBox, PrivilegeOffer } from '#classes';
import { Button, Overlay, PriceButton, Purse, place, Sight, TitlePlate, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** From the lower edge up. */
const SHEET = 646;

const gain = (
  <box width={332} height={72}>
    <picture skin="card" {...whole} />
    <picture skin="check-on" {...place(16, 16, 40, 40)} />
    <label name="labGain" {...place(68, 20, 250, 32)} size="name" />
  </box>
);

/** A privilege with a slip for each thing that it brings. */
const offer = (
  <PrivilegeOffer width={678} height={570}>
    <EditorImg name="icon" {...place(0, 4, 96, 96)} />
    <label name="labName" {...place(116, 6, 360, 56)} size="title" brush />
    <label name="labState" {...place(116, 64, 360, 30)} size="second" />
    <list name="listGain" cell={gain} columns={2} rows={3} gapX={14} gapY={12} {...place(0, 116, 678, 240)} />
    <picture skin="card-parchment" {...place(0, 368, 678, 112)} />
    <label {...place(28, 406, 200, 36)} size="name" bold text="买下就有" />
    <list name="listRwd" cell={rewardCell} columns={4} gapX={10} {...place(240, 380, 382, 88)} />
    <PriceButton name="btnBuy" {...place(189, 496, 300, 80)} />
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
    <TitlePlate var="labTitle" text="特权" />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <Purse coin="jade" x={510} y={126} />
    <box left={0} right={0} bottom={0} height={SHEET} ground="paper">
      <picture skin="panel" {...whole} mouseEnabled />
      <list var="listPacks" cell={offer} scroll="vertical" gapY={28} x={36} top={40} bottom={30} width={678} />
    </box>
  </Overlay>
);
