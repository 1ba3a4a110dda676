/** The sea of clouds behind loading and login; the client fits it to the screen. */
export const Backdrop = () => <picture var="imgBg" skin="ui/code/login.webp" x={0} y={0} width={750} height={1334} />;

/** The game's name. */
export const Title = () => (
  <box x={0} y={100} width={750} height={250} ground="ink">
    <label x={0} y={0} width={750} height={160} brush size="logo" textAlign="center" text="Vexmoor" />
    <picture skin="divider" x={215} y={168} width={320} height={24} />
    <label
      x={0}
      y={204}
      width={750}
      height={48}
      brush
      size="title"
      outline="jade"
      textAlign="center"
      text="一念入山海　一剑问长生"
    />
  </box>
);
