/** For developers: how texts look in each size. */
export default (
  <box flow="column" width={600} gap={8} ground="ink">
    {(['note', 'second', 'body', 'name', 'head', 'big'] as const).map((size) => (
      <label size={size} outline="dark" text={`${size}雾泽的钟声 0123`} />
    ))}
  </box>
);
