import { Button, FullPanel, Overlay, SubTabs, whole } from '#kit';

/** Height of the strip above the pages. */
const STRIP = 92;
const below = { left: 0, right: 0, top: STRIP, bottom: 0 };
const arrow = { skin: 'btn-arrow', y: 34, width: 40, height: 40, hitArea: [-1, -16, 42, 72] } as const;
/** Where the arrows stand; five tabs fit between them. */
const ASIDE = 42;

/** Small pages stand on the sheet, in `boxContent` or `boxLimit`; those with a head of their own cover it. */
export default (
  <Overlay decoration="无">
    <box {...below}>
      <FullPanel title="福利厅" coins={[]}>
        <box grow>
          <box var="boxContent" {...whole} />
          <box var="boxLimit" {...whole} visible={false} />
        </box>
      </FullPanel>
    </box>
    <box var="boxPanel" {...below} mouseThrough />
    <box var="boxFund" {...below} mouseThrough visible={false} />
    <label var="imgTabBg" ground="ink" bgColor="#101425" left={0} right={0} top={0} height={STRIP} text="" />
    <panel var="pTab" left={ASIDE} right={ASIDE} top={12} height={78} scroll="horizontal">
      <SubTabs var="tabWelfare" gap={4} items={[{ label: '', dot: 'dot' }]} x={0} y={6} height={72} />
    </panel>
    <Button var="imgLeft" {...arrow} x={1} rotation={180} />
    <Button var="imgRight" {...arrow} right={1} />
    <picture var="imgTipLeft" skin="red-dot" x={0} y={6} visible={false} />
    <picture var="imgTipRight" skin="red-dot" right={0} y={6} visible={false} />
  </Overlay>
);
