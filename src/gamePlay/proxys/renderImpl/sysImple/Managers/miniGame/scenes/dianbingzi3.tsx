import { Overlay, place, whole } from '#kit';

/** A bar, and an arrow to stop. */
export default (
  <Overlay ground="ink">
    <box var="imgMask" {...whole} mouseEnabled />
    <box centerX={0} centerY={-92} width={750} height={190} mouseEnabled={false}>
      <label {...place(75, 0, 600, 50)} size="title" brush tone="title" textAlign="center" text="点一下，看手气" />
      <picture skin="card-dark" {...place(55, 80, 640, 110)} />
      <box var="imgBg" {...place(75, 100, 600, 70)} />
      <picture var="imgArrow" skin="arrow-down" {...place(75, 68, 42, 36)} anchorX={0.5} />
    </box>
  </Overlay>
);
