/*
 * Lays out the loading screen from back to front: the dark ground, the figure, three strips of
 * mist over it, then the tip on its plate and two progress bars.
 */
import { EditorImg } from '#classes';
import { Overlay, whole } from '#kit';

/**
 * Both bars take their place and size from here, so that `progLoading`, which is drawn later, lies
 * exactly over `progSimLoading`. If they differed, the lower one would stick out.
 */
const bar = { centerX: 0, bottom: 210, width: 520, height: 24, value: 0 } as const;

/** Covers the screen while files load: somebody waits in the moonlight. */
export default (
  <Overlay decoration="无" ground="ink">
    <label {...whole} bgColor="#101425" mouseEnabled />
    <picture skin="ui/boss/bossDark.webp" centerX={-65} centerY={-40} width={960} height={2080} />
    <EditorImg var="imgLoadingFg" centerX={0} centerY={-20} width={510} height={680} />
    {/* Their feet are in the mist. */}
    {[200, 220, 240].map((centerY) => (
      <picture skin="ui/boss/bossMist.webp" centerX={0} centerY={centerY} width={1000} height={260} />
    ))}
    <picture skin="plate" centerX={0} bottom={262} width={660} height={64}>
      <label var="labGameTips" left={50} right={50} top={0} bottom={0} textAlign="center" wrap />
    </picture>
    <progressBar var="progSimLoading" skin="progress-gold" {...bar} />
    <progressBar var="progLoading" skin="progress-gold" {...bar} />
  </Overlay>
);
