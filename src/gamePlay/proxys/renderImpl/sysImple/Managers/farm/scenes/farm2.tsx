/*
 * Compares a plot's land now with its next grade, side by side, with the price and the button
 * below. The next grade, arrow, cost and button sit together in boxUp, so hiding that one box
 * clears them for land at its best. boxFull lies over the same right-hand column and does not
 * start hidden, so exactly one of the two should be shown.
 */
import { Button, Cost, PlacedDialog, place, whole } from '#kit';

/**
 * The side ends up in each var: "Cur" gives boxCur, imgLandCur, labQuaCur, labGetCur and labCdCur.
 */
const Side = ({ side, x }: { side: 'Cur' | 'Next'; x: number }) => (
  <picture var={`box${side}`} skin={side === 'Next' ? 'card-parchment' : 'card'} {...place(x, 104, 266, 330)}>
    <picture var={`imgLand${side}`} {...place(23, 22, 220, 110)} />
    <label var={`labQua${side}`} {...place(10, 142, 246, 44)} size="title" brush textAlign="center" />
    <label {...place(26, 204, 90, 36)} tone="soft" text="收成" />
    <label var={`labGet${side}`} {...place(110, 204, 130, 36)} size="name" bold textAlign="right" />
    <label {...place(26, 254, 90, 36)} tone="soft" text="歇耕" />
    <label var={`labCd${side}`} {...place(110, 254, 130, 36)} size="name" bold textAlign="right" />
  </picture>
);

/** Makes a plot's land better. */
export default (
  <PlacedDialog width={700} height={700} title="升级药田">
    <Side side="Cur" x={60} />
    <box var="boxUp" {...whole} mouseThrough>
      <picture skin="arrow-up" {...place(335, 254, 30, 30)} rotation={90} anchorX={0.5} anchorY={0.5} />
      <Side side="Next" x={374} />
      <Cost var="boxCost" x={260} y={456} />
      <Button var="btnDone" {...place(240, 520, 220, 80)} label="升级" />
    </box>
    <label var="boxFull" {...place(374, 230, 266, 60)} size="name" tone="gilt" textAlign="center" text="已是最好的地" />
  </PlacedDialog>
);
