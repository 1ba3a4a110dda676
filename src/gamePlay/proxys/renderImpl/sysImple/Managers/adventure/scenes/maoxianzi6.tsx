import { Caption, place } from '#kit';

/** A red packet. */
export default (
  <box width={600} height={700} ground="ink">
    <box var="rootBox" {...place(50, 40, 500, 560)} mouseEnabled>
      <picture skin="icon/large_packet_673600.webp" {...place(110, 120, 280, 280)} />
    </box>
    <Caption {...place(0, 560, 600, 40)} size="name" text="点一下，收下心意" />
  </box>
);
