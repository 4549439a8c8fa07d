declare const holds: unique symbol;

/**
 * The way to a value in a state tree, key by key; whole numbers count places in a list. `T` is the plain form of the
 * value. It exists for the type checker alone, so that a path gives its reader the right record.
 */
export type KeyPath<T = unknown> = readonly (string | number)[] & { readonly [holds]?: T };

type Present<T> = unknown extends T ? unknown : NonNullable<T>;

type KeyIn<T> = unknown extends T
  ? string
  : T extends readonly unknown[]
    ? `${number}`
    : T extends object
      ? keyof T & string
      : never;

type MemberOf<T, Key> = unknown extends T
  ? unknown
  : T extends readonly (infer Item)[]
    ? Item
    : Key extends keyof T
      ? T[Key]
      : undefined;

/** What stands at a dotted path below `T`. */
export type ValueAt<T, Path extends string> = Path extends `${infer Key}.${infer Rest}`
  ? ValueAt<Present<MemberOf<T, Key>>, Rest>
  : Present<MemberOf<T, Path>>;

/** `Path` itself when it leads somewhere in `T`, else the paths that could be meant: editors offer them. */
export type PathIn<
  T,
  Path extends string,
  Before extends string = '',
> = Path extends `${infer Key}.${infer Rest}`
  ? Key extends KeyIn<T>
    ? PathIn<Present<MemberOf<T, Key>>, Rest, `${Before}${Key}.`>
    : `${Before}${KeyIn<T>}`
  : `${Before}${KeyIn<T>}`;

/** Makes key paths for trees of one type: `pathsIn<Tree>()('session.prax.reservation')`. */
export const pathsIn =
  <T>() =>
  <Path extends string>(
    path: Path extends PathIn<T, Path> ? Path : PathIn<T, Path>,
  ): KeyPath<ValueAt<T, Path>> =>
    path.split('.');

/** The path of a member, for keys that are known only at run time: `below(STATE.SOLR.HOURS, branchId)`. */
export function below<T, Key extends KeyIn<T> | number>(
  path: KeyPath<T>,
  key: Key,
): KeyPath<Present<MemberOf<T, Key>>> {
  return [...path, key];
}
