/*
 * Lays out the page of the wheels: tabs on top, the wheel with its eight slots and pointer in the
 * middle, and the buttons for one or ten turns at the foot. The var names are the fields that
 * TurnTableManager reads from its _ui, so renaming one here breaks it there. Slots are numbered
 * clockwise in the order in which the manager fills them, and its angle for the pointer counts on
 * that.
 */
import { Button, DrawButtons, ItemBox, Page, RedDot, SubTabs, whole } from '#kit';

const SIDE = 600;
const RADIUS = 212;
const ICON = 92;
const HAND = 200;
/** The wheel with what stands at its foot, in the middle of taller screens. */
const WHEEL = 682;
/**
 * Height kept free at the bottom for the draw buttons; the wheel is centred in what remains above.
 */
const ABOVE_BUTTONS = 156;

/** The first one stands at 45 degrees, the last one above. */
const slots = Array.from({ length: 8 }, (_, i) => {
  // Angles run clockwise from the top, in steps of 45 degrees, as the pointer's rotation does.
  const angle = (Math.PI / 4) * (i + 1);
  const x = SIDE / 2 + RADIUS * Math.sin(angle);
  // Minus, because y grows downwards. Slot 0 has its centre near (450, 150), and slot 7 at (300,
  // 88).
  const y = SIDE / 2 - RADIUS * Math.cos(angle);
  // Half a side is taken off to get from the centre to the corner. The middle anchor lets a slot
  // grow from its centre when it pops in.
  return <ItemBox var={`icon${i}`} side={ICON} anchorX={0.5} anchorY={0.5} x={x - ICON / 2} y={y - ICON / 2} />;
});

/** A wheel of prizes. */
export default (
  <Page gap={14}>
    <SubTabs
      var="tabTable"
      items={[
        { label: '寻常', dot: 'imgTip0' },
        { label: '描金', dot: 'imgTip1' },
        { label: '符文', dot: 'imgTip2' },
      ]}
    />
    <box grow ground="ink">
      <picture skin="card-dark" {...whole} />
      <box x={24} y={20} width={210} height={104}>
        <ItemBox var="icon" side={96} x={0} y={0} />
        <RedDot var="tipRwd" right={108} top={-4} />
        <label x={108} y={8} width={100} height={28} size="second" tone="soft" text="本周手气" />
        <hBox x={108} y={40} height={36}>
          <label var="labLuck" height={36} size="name" bold tone="notice" text="0" />
          <label var="labTarget" height={36} size="second" tone="soft" />
        </hBox>
      </box>
      <Button var="btnShop" kind="neutral" small right={20} y={16} label="积分铺" />
      <Button var="btnRecord" kind="mist" small right={180} y={16} label="概率" />
      <box left={0} right={0} top={112} bottom={ABOVE_BUTTONS} mouseThrough>
        <box left={0} right={0} height={WHEEL} centerY={0} mouseThrough>
          <box width={SIDE} height={SIDE} centerX={0} y={0}>
            <picture skin="wheel" width={SIDE} height={SIDE} />
            {slots}
            <picture
              var="imgPoint"
              skin="wheel-hand"
              x={(SIDE - HAND) / 2}
              y={(SIDE - HAND) / 2}
              anchorX={0.5}
              anchorY={0.5}
            />
          </box>
          <Button var="btnRefresh" kind="neutral" small x={24} y={610} label="">
            <picture var="imgRefresh" skin="coin-jade" x={10} y={18} width={36} height={36} visible={false} />
          </Button>
          <label var="labTime" x={184} y={630} width={120} height={32} size="second" tone="notice" />
          <box var="labRecord" x={310} y={618} width={344} height={56} mouseEnabled>
            <picture skin="pill" {...whole} />
            <richText var="htmlRecord" x={20} y={14} width={310} height={30} />
          </box>
        </box>
      </box>
      <DrawButtons
        centerX={0}
        bottom={16}
        odds={null}
        buttons={['btn1', 'btn15']}
        costs={['boxCost1', 'boxCost15']}
        dots={['tipTurn', 'tipTurns']}
        free="labFreeTurn"
        words={['转一次', '转十次']}
      />
    </box>
  </Page>
);
