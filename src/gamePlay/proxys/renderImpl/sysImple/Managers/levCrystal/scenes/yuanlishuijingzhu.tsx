/*
 * Lays out the hall: a background and header, a tab bar at the bottom and an empty boxContent for
 * the page of the chosen tab. The tabs only carry their labels here; nothing in the layout ties a
 * page to a tab.
 */
import { Button, Overlay, Purse, Sight, Tabs, TitlePlate, whole } from '#kit';
import { SHEET } from './_crystal';

/**
 * Height kept for the tabs. The same number ends boxContent above them and is added to SHEET for
 * the Sight.
 */
const TABS = 96;

/** The hall of the level crystal; its pages fill the room between head and tabs. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#14304A" {...whole} />
    <Sight sheet={SHEET + TABS}>
      <picture skin="ui/shuijing/crystalHall.webp" x={0} y={0} width={750} height={900} />
    </Sight>
    <picture skin="shade-top" x={0} y={0} width={750} height={150} />
    <box var="boxContent" left={0} right={0} top={0} bottom={TABS} mouseThrough />
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs var="tabLevCrystalSys" items={['水晶等级', '水晶祝福', '境界共鸣']} />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate text="共鸣水晶" />
    <Button var="btnHelp" skin="btn-help" x={660} y={20} />
    <box x={16} y={122} width={190} height={48}>
      <Purse coin="exp" />
    </box>
    <box x={520} y={122} width={214} height={48}>
      <Purse coin="gold" />
    </box>
  </Overlay>
);
