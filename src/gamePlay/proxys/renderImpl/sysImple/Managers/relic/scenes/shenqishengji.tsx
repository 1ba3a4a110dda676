/*
 * Lays out the overlay that tells of a level gained: the relic's name on a ribbon, the old and the
 * new level on both sides of an arrow, and below them the attributes before and now.
 */
import { RelicRisenCell } from '#classes';
import { Overlay, place, whole } from '#kit';

/**
 * The list is 140 high: three rows of 40 with gaps of 6 take 132, a fourth would not fit. The up
 * arrow is turned by 90 degrees to point from labBefore to labNow.
 */
const attr = (
  <RelicRisenCell width={520} height={40} ground="ink">
    <label name="labName" {...place(0, 0, 200, 40)} tone="soft" textAlign="right" />
    <label name="labBefore" {...place(210, 0, 120, 40)} bold />
    <picture skin="arrow-up" {...place(340, 6, 28, 28)} rotation={90} anchorX={0.5} anchorY={0.5} />
    <label name="labNow" {...place(390, 0, 130, 40)} bold tone="gain" />
  </RelicRisenCell>
);

/** A relic has reached another level. */
export default (
  <Overlay ground="ink" mouseThrough={false} mouseEnabled>
    <picture skin="band" left={0} right={0} y={470} height={360} />
    <picture skin="ribbon" centerX={0} y={390} width={620}>
      <label var="labName" {...whole} height={112} size="big" brush textAlign="center" />
    </picture>
    <label var="labLev1" {...place(180, 530, 150, 60)} size="big" bold textAlign="right" />
    <picture skin="btn-arrow" {...place(351, 536, 48, 48)} />
    <label var="labLev2" {...place(420, 530, 150, 60)} size="big" bold tone="notice" />
    <list var="listAttrs" cell={attr} {...place(115, 620, 520, 140)} gapY={6} />
    <label left={0} right={0} y={786} height={30} size="second" tone="soft" textAlign="center" text="点击任意处继续" />
  </Overlay>
);
