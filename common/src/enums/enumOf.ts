export type ValueOf<T> = T[keyof T]

/**
 * An enumeration whose values are its own names. Values travel on the wire exactly as written, and
 * `Object.values` lists them in declared order.
 */
export function enumOf<const Name extends string>(names: readonly Name[]) {
  return Object.fromEntries(names.map((name) => [name, name])) as { readonly [N in Name]: N }
}
