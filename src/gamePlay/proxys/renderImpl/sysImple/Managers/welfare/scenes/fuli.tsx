import { Overlay, Tabs } from '#kit';

export default (
  <Overlay decoration="无">
    <box var="boxContent" left={0} right={0} top={0} bottom={0} mouseThrough />
    <Tabs var="tabWelfare" top={104} bottom={undefined} />
  </Overlay>
);
