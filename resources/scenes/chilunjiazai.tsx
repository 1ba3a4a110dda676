/** Turns while a panel takes long to load. */
export default (
  <box width={164} height={115} mouseEnabled={false} ground="ink">
    <picture var="imgGear1" skin="spinner-ring" x={32} y={-10} width={100} height={100} anchorX={0.5} anchorY={0.5} />
    <picture var="imgGear2" skin="spinner-core" x={60} y={18} width={44} height={44} anchorX={0.5} anchorY={0.5} />
    <label var="labProgress" size="second" outline="dark" textAlign="center" centerX={0} y={98} width={300} />
  </box>
);
