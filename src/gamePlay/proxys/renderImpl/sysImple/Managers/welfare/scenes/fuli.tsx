import { Button, Overlay, SubTabs, TitlePlate, whole } from '#kit';

/** Where the row of tabs begins and ends, and the sheet begins. */
const STRIP = 120;
const SHEET = 204;
/** Heads of windows from elsewhere lie below that of the hall. */
const behind = { left: 0, right: 0, top: SHEET - 124, bottom: 0 };
const arrow = { skin: 'btn-arrow', y: 144, width: 40, height: 40, hitArea: [-6, -16, 52, 72] } as const;
/** Where the arrows stand; five tabs fit between them. */
const ASIDE = 52;

/** Small pages stand on the sheet, in `boxContent` or `boxLimit`; those with a head of their own in the others. */
export default (
  <Overlay decoration="无" mouseThrough={false}>
    <label bgColor="#0C2A2A" left={0} right={0} top={STRIP - 4} height={SHEET - STRIP + 20} text="" />
    <picture skin="panel" left={0} right={0} top={SHEET} bottom={0} />
    <picture skin="wash-foot" left={18} width={714} bottom={18} height={200} />
    <box left={36} right={36} top={SHEET + 32} bottom={32}>
      <box var="boxContent" {...whole} />
      <box var="boxLimit" {...whole} visible={false} />
    </box>
    <box var="boxPanel" {...behind} mouseThrough />
    <box var="boxFund" {...behind} mouseThrough visible={false} />
    <box left={0} right={0} top={0} height={SHEET} mouseEnabled>
      <label ground="ink" bgColor="#0C2A2A" left={0} right={0} top={STRIP - 4} height={SHEET - STRIP + 4} text="" />
      <picture skin="panel-header" left={0} right={0} top={0} />
      <TitlePlate text="福利厅" />
      <Button var="btnClose" skin="btn-back" x={14} y={14} />
      <Button var="btnHelp" skin="btn-help" x={660} y={20} visible={false} />
      <panel var="pTab" left={ASIDE} right={ASIDE} top={122} height={82} scroll="horizontal">
        <SubTabs var="tabWelfare" gap={4} items={[{ label: '', dot: 'dot' }]} x={0} y={8} height={72} />
      </panel>
      <Button var="imgLeft" {...arrow} x={6} rotation={180} />
      <Button var="imgRight" {...arrow} right={6} />
      <picture var="imgTipLeft" skin="red-dot" x={0} y={122} visible={false} />
      <picture var="imgTipRight" skin="red-dot" right={0} y={122} visible={false} />
    </box>
  </Overlay>
);
