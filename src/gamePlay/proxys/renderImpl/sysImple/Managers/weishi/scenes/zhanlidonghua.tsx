import { Overlay, place } from '#kit';

/** A score that rises: its count, then by how much. */
export default (
  <Overlay decoration="维持" ground="ink" mouseEnabled={false}>
    <box var="boxScore" left={0} right={0} centerY={0} height={110}>
      <picture var="imgBg" skin="plate" {...place(100, 10, 550, 90)} />
      <box var="labBox" {...place(240, 10, 500, 90)}>
        <label var="labName" {...place(-96, 0, 90, 90)} size="title" brush tone="title" outline="dark" />
        <label var="labCurCP" {...place(0, 0, 300, 90)} size="big" bold tone="notice" outline="dark" />
        <box var="boxAddCP" {...place(200, 0, 200, 90)}>
          <label var="labAddCP" {...place(12, 0, 190, 90)} size="title" bold tone="gain" outline="dark" />
        </box>
      </box>
    </box>
  </Overlay>
);
