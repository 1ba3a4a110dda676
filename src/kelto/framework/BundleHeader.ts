/**
 * Holds the descriptive data of a bundle in one private record, which the getters read and the
 * setters change in place. The constructor and `setRequireBundles` pass the required names through
 * `toList`, so either an array or comma-joined text will do there. `getData` and `setData` move
 * whole records in and out, and `toString` prints part of the record for logs.
 */
export interface BundleRecord {
  name: string;
  totem: string;
  symbolicName: string;
  activator: string;
  version: string;
  path: string;
  requireBundles: readonly string[];
  owner: string;
  description: string;
}

/** What the environment file says about a bundle. */
export class BundleHeader {
  private readonly _data: BundleRecord;

  constructor(
    name = '',
    totem = '',
    symbolicName = '',
    activator = '',
    version = '',
    path = '',
    requireBundles: unknown = null,
    owner = '',
    description = '',
  ) {
    const required = toList(requireBundles);
    this._data = {
      name,
      totem,
      symbolicName,
      activator,
      version,
      path,
      requireBundles: required,
      owner,
      description,
    };
  }

  get Name(): string {
    return this._data.name;
  }
  get Totem(): string {
    return this._data.totem;
  }
  get SymbolicName(): string {
    return this._data.symbolicName;
  }
  get Activator(): string {
    return this._data.activator;
  }
  get Version(): string {
    return this._data.version;
  }
  get Path(): string {
    return this._data.path;
  }
  get RequireBundles(): readonly string[] {
    return this._data.requireBundles;
  }
  get Owner(): string {
    return this._data.owner;
  }
  get Description(): string {
    return this._data.description;
  }

  setName(name: string): void {
    this._data.name = name;
  }
  setTotem(totem: string): void {
    this._data.totem = totem;
  }
  setSymbolicName(name: string): void {
    this._data.symbolicName = name;
  }
  setActivator(name: string): void {
    this._data.activator = name;
  }
  setVersion(version: string): void {
    this._data.version = version;
  }
  setPath(path: string): void {
    this._data.path = path;
  }
  /** A list, or names joined by commas. */
  setRequireBundles(names: unknown): void {
    // Replaces the whole list and adds nothing to the old one.
    this._data.requireBundles = toList(names);
  }
  setOwner(owner: string): void {
    this._data.owner = owner;
  }
  setDescription(description: string): void {
    this._data.description = description;
  }

  getData(): BundleRecord {
    // A copy of the record, so changing its fields leaves the header alone; the list of required
    // bundles is the same array in both.
    return { ...this._data };
  }

  /** Takes the fields as they are; what the record leaves out stays. */
  setData(data: Partial<BundleRecord> | BundleHeader | null): this | null {
    if (!data) return null;
    // A key that is present but undefined overwrites the old value; only absent keys keep it.
    // Nothing goes through `toList` here.
    Object.assign(this._data, data instanceof BundleHeader ? data.getData() : data);
    return this;
  }

  toString(): string {
    const { name, totem, symbolicName, activator, version, path, requireBundles } = this._data;
    const lines = { name, totem, symblic: symbolicName, activator, version, classPath: path, export: requireBundles };
    return Object.entries(lines)
      .map(([label, value]) => `\n${label}: \t ${value}`)
      .join('');
  }
}

/**
 * Copies an array, so later changes to the caller's list don't reach the header. Text is split
 * without trimming: "net,boot" gives "net" and "boot", but "net, boot" gives " boot" with its
 * space. Empty text and anything else give an empty list.
 */
function toList(names: unknown): readonly string[] {
  if (Array.isArray(names)) return [...names];
  return typeof names === 'string' && names ? names.split(',') : [];
}
