import { Overlay, SubTabs } from '#kit';

export default (
  <Overlay decoration="无">
    <box var="boxContent" left={0} right={0} top={0} bottom={0} mouseThrough />
    <SubTabs var="tabWelfare" items={[{ label: '', dot: 'dot' }]} left={36} right={36} top={132} height={72} />
  </Overlay>
);
