import { Overlay } from '#kit';

/** Explains an attribute beside it. */
export default (
  <Overlay>
    <box var="clickNode" left={0} right={0} top={0} bottom={0} mouseEnabled />
    <picture var="backGround" skin="card-dark" x={200} y={400} width={360} height={90} ground="ink">
      <label var="labDesc" x={20} y={10} width={320} height={70} size="second" wrap />
    </picture>
  </Overlay>
);
