import { Button, Overlay, Tabs, TitlePlate, whole } from '#kit';

/** The flower pavilion: each of its pages brings its own place. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#38223F" {...whole} />
    <box var="boxContent" left={0} right={0} top={0} bottom={96} mouseThrough />
    <picture skin="shade-top" left={0} right={0} top={0} height={150} mouseEnabled={false} />
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs var="tabBeauty" />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate text="佳人" />
    <Button var="btnIntro" skin="btn-help" x={660} y={20} />
  </Overlay>
);
