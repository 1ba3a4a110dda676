import { EditorImg } from '#classes';
import { Overlay, whole } from '#kit';

/** Covers the screen while files load. */
export default (
  <Overlay decoration="无" ground="ink">
    <label {...whole} bgColor="#101425" mouseEnabled />
    <picture skin="burst" centerX={0} centerY={-160} anchorX={0.5} anchorY={0.5} alpha={0.35} />
    <EditorImg var="imgLoadingFg" centerX={0} centerY={-160} width={450} height={630} />
    <label var="labGameTips" left={60} right={60} bottom={300} height={60} tone="soft" textAlign="center" wrap />
    <progressBar var="progLoading" skin="progress-gold" left={100} right={100} bottom={250} height={24} value={0} />
    <progressBar var="progSimLoading" skin="progress" left={100} right={100} bottom={214} height={24} value={0} />
  </Overlay>
);
