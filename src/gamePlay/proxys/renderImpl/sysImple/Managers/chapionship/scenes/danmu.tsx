import { Overlay, place, whole } from '#kit';

/** Lines roll over it; taps go through. */
export default (
  <Overlay top={0} bottom={0} decoration="维持" mouseThrough>
    {/* In the picture of a tournament, between the names of its stages and the figure. */}
    <panel var="boxLines" {...place(42, 392, 666, 176)} mouseThrough />
    <box var="boxBattle" {...whole} top={112} mouseThrough />
  </Overlay>
);
