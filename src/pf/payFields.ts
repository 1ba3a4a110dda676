const FIELDS = [
  'game_app_key',
  'game_code',
  'fuse_uid',
  'order_id',
  'product_id',
  'product_name',
  'price',
  'role_id',
  'role_name',
  'role_level',
  'server_code',
  'server_name',
  'extension',
  'timestamp',
  'sign',
];

/** What the Pelk channel's software gets of an order. */
export const payFields = (order: Readonly<Record<string, unknown>>): object =>
  Object.fromEntries(FIELDS.map((name) => [name, order[name]]));
