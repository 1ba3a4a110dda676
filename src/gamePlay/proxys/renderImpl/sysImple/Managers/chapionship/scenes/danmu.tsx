import { Overlay, whole } from '#kit';

/** Lines roll over it; taps go through. */
export default (
  <Overlay top={0} bottom={0} decoration="维持" mouseThrough>
    <box var="boxLines" {...whole} top={190} mouseThrough />
  </Overlay>
);
