export function load<T = unknown>(file: string): Promise<T>;
