declare const family: unique symbol;

/** An id of one family, mostly the rows of a table: neither a bare number nor the id of another family passes for it. */
export type ID<Family extends string> = number & { readonly [family]: Readonly<Record<Family, true>> };

/** The same for ids that mostly come from rows and saved data: a plain number passes too, but no id of another family. */
export type RowID<Family extends string> = number & { readonly [family]?: Readonly<Record<Family, true>> };

/** Where the named ids must have a row, by "table" or "table.column"; the content check looks them up. */
export const rowsOf = new WeakMap<object, readonly string[]>();

/** Names rows that code relies on, by their ids or by another column ("honor.func_type"); some have a row in several tables. */
export function ids<const Rows extends string, Name extends string>(
    rows: Rows | readonly Rows[],
    names: Readonly<Record<Name, number>>,
): Readonly<Record<Name, ID<Rows>>> {
    rowsOf.set(names, [rows].flat());
    return names as Record<Name, ID<Rows>>;
}
