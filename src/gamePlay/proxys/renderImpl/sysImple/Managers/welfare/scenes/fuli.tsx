import { Button, FullPanel, Overlay, SubTabs, whole } from '#kit';
import { gaps } from '#kit/style';

/** Height of the strip above the pages. */
const STRIP = 92;
const below = { left: 0, right: 0, top: STRIP, bottom: 0 };
const arrow = { skin: 'btn-arrow', y: 28, width: 32, height: 40 } as const;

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
    <panel var="pTab" left={gaps.margin} right={gaps.margin} top={12} height={78} scroll="horizontal">
      <SubTabs var="tabWelfare" items={[{ label: '', dot: 'dot' }]} x={0} y={6} height={72} />
    </panel>
    <Button var="imgLeft" {...arrow} x={2} rotation={180} />
    <Button var="imgRight" {...arrow} right={2} />
    <picture var="imgTipLeft" skin="red-dot" x={4} y={8} visible={false} />
    <picture var="imgTipRight" skin="red-dot" right={4} y={8} visible={false} />
  </Overlay>
);
