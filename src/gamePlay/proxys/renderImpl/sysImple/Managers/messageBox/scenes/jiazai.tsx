/*
 * Lays out a notice with an icon and a title: a shield over the whole area, and a dark card in its
 * centre. The icon box holds four named states for the switcher.
 */
import { DarkensSides, ViewSwitcher } from '#classes';
import { Overlay } from '#kit';

/**
 * The four states share this frame, so the picture stays in place when the state changes.
 */
const icon = { x: 0, y: 0, width: 80, height: 80 };

export default (
  <Overlay>
    <picture var="imgMask" skin="shield" left={0} right={0} top={0} bottom={0} mouseEnabled>
      <DarkensSides />
    </picture>
    <picture skin="card-dark" centerX={0} centerY={0} width={320} height={220} ground="ink">
      <box var="imgIcon" centerX={0} y={28} width={80} height={80} anchorX={0.5} anchorY={0.5}>
        <ViewSwitcher />
        <picture name="success" skin="check-on" {...icon} />
        <picture name="error" skin="btn-close" {...icon} />
        <picture name="loading" skin="spinner-core" {...icon} />
        <box name="none" {...icon} />
      </box>
      <label var="labTitle" left={20} right={20} y={124} height={68} size="name" wrap textAlign="center" />
    </picture>
  </Overlay>
);
