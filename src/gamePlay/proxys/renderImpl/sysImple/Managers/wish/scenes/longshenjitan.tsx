/*
 * Lays out the frame of the altar: the content box, which ends above the tab bar, the three item
 * boxes in a row at the top, and the tabs.
 */
import { EditorImg } from '#classes';
import { ModePlace, Tabs, whole } from '#kit';

/**
 * Each box is 214 wide on a step of 232, which leaves gaps of 18; the last one runs from 500 to
 * 714.
 */
const held = [0, 1, 2].map((i) => (
  <box var={`boxCost${i}`} x={36 + i * 232} y={112} width={214} height={48} mouseEnabled>
    <picture skin="pill" {...whole} />
    <EditorImg name="icon" x={4} y={4} width={40} height={40} />
    <label name="count" left={52} right={16} centerY={0} bold text="0" />
  </box>
));

/** The altar under the wishing tree. */
export default (
  <ModePlace title="祈愿" picture="ui/backdrop/wishGrove.webp" help="">
    <box var="boxContent" {...whole} bottom={102} mouseThrough />
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    {held}
    <Tabs var="tabDragon" />
  </ModePlace>
);
