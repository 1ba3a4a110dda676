import { Overlay, place, whole } from '#kit';

/** A bar, and an arrow to stop. */
export default (
  <Overlay decoration="无" ground="ink">
    <picture var="imgMask" skin="shield" {...whole} mouseEnabled />
    <label {...place(75, 480, 600, 50)} size="title" brush tone="title" textAlign="center" text="点一下，看手气" />
    <picture skin="card-dark" {...place(55, 560, 640, 110)} mouseEnabled={false} />
    <box var="imgBg" {...place(75, 580, 600, 70)} mouseEnabled={false} />
    <picture var="imgArrow" skin="arrow-down" {...place(75, 548, 42, 36)} anchorX={0.5} mouseEnabled={false} />
  </Overlay>
);
