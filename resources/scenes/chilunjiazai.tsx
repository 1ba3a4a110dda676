/** Turns while a panel takes long to load. */
export default (
  <box width={164} height={115} mouseEnabled={false} ground="ink">
    <picture var="imgGear1" skin="spinner-ring" x={82} y={40} width={100} height={100} anchorX={0.5} anchorY={0.5} />
    <picture var="imgGear2" skin="spinner-core" x={82} y={40} width={45} height={45} anchorX={0.5} anchorY={0.5} />
    <label var="labProgress" size="second" outline="dark" textAlign="center" centerX={0} y={98} width={300} />
  </box>
);
