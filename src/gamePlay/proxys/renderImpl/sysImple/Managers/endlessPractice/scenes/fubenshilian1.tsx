import { EditorImg } from '#classes';
import { place, RedDot } from '#kit';

/** The wave being fought, and its blessing. */
export default (
  <box width={420} height={110} x={165} y={0} ground="ink" mouseThrough>
    <picture skin="plate" {...place(0, 0, 420, 80)} />
    <EditorImg var="imgBuff" {...place(36, 12, 56, 56)} />
    <label var="labCurIndex" {...place(104, 8, 240, 30)} bold tone="notice" />
    <richText var="labBuffDesc" {...place(104, 40, 290, 30)} size="second" />
    <box var="boxDailyRwd" width={1} height={1} visible={false}>
      <box var="listRwd" width={1} height={1} />
      <box var="btnRwd" width={1} height={1} />
    </box>
    <RedDot var="imgTipRwd" right={10} top={-4} />
  </box>
);
