import { EditorImg } from '#classes';
import { Button, Caption } from './basics';
import type { Common } from './controls';
import type { SceneElement } from './element';
import { ItemBox } from './lists';
import type { Root } from './panel';
import { gaps, stage } from './style';

/** The windows of the furnace. */
const windows = [199, 321, 443];

/** More of them stand on a tray before these. */
const TRAY = { side: 96, step: 104 };

interface ForgeProps extends Root {
  /** How many things can go in at once: 3 or 5. */
  inputs?: 3 | 5;
  /** What else stands around the furnace. */
  above?: Common['children'];
  /** What lies on the sheet below it. */
  children?: Common['children'];
}

/** A page of the combine window: what goes in stands in the furnace's windows, what comes out rises above it. A `Furnace` fills both. */
export const ForgePage = ({ inputs = 3, above, children, ...root }: ForgeProps): SceneElement => (
  <box width={stage.width} height={stage.height} top={0} bottom={0} mouseThrough {...root}>
    <EditorImg var="imgResult" x={260} y={143} width={230} height={230} anchorX={0.5} anchorY={0.5} />
    <box var="boxFlash" x={375} y={258} width={1} height={1} />
    <label
      var="labResult"
      x={14}
      y={176}
      width={250}
      height={50}
      size="title"
      brush
      ground="ink"
      tone="gilt"
      outline="dark"
    />
    <label
      var="labTimes"
      x={14}
      y={230}
      width={160}
      height={60}
      size="big"
      bold
      ground="ink"
      tone="notice"
      outline="dark"
    />
    <Caption var="labMore" right={16} y={200} width={240} height={40} size="name" tone="gain" textAlign="right" />
    {inputs > windows.length && <picture skin="card-dark" x={101} y={488} width={548} height={128} />}
    {Array.from({ length: inputs }, (_, i) =>
      inputs > windows.length ? (
        <ItemBox var={`boxIn${i}`} side={TRAY.side} x={119 + i * TRAY.step} y={504} />
      ) : (
        <ItemBox var={`boxIn${i}`} side={108} x={windows[i]} y={498} />
      ),
    )}
    <picture skin="sign" x={265} y={624} width={220} height={48}>
      <label var="labStock" left={0} right={0} top={0} bottom={0} ground="ink" bold textAlign="center" />
    </picture>
    {above}
    <box var="boxSheet" flow="column" spread gap={14} left={gaps.margin} right={gaps.margin} top={770} bottom={122}>
      {children}
    </box>
  </box>
);

/** Counts up and down between its ends: for a `Steps`. */
export const StepRow = (): SceneElement => (
  <box flow="row" gap={16} height={72}>
    <Button var="btnDecrease" skin="btn-minus" />
    <slider var="sliderCount" skin="slider" grow min={0} step={1} showLabel={false} />
    <Button var="btnAdd" skin="btn-plus" />
    <label var="labCount" width={72} height={40} size="head" bold tone="notice" textAlign="right" />
  </box>
);
