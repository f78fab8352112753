declare const family: unique symbol;

/** An id of one family, mostly the rows of a table: neither a bare number nor the id of another family passes for it. */
export type ID<Family extends string> = number & { readonly [family]: Readonly<Record<Family, true>> };

/** The same for ids that mostly come from rows and saved data: a plain number passes too, but no id of another family. */
export type RowID<Family extends string> = number & { readonly [family]?: Readonly<Record<Family, true>> };

/** All ids of rows that code names, by table or "table.column"; the content check looks them up. */
export const named: [rows: string, ids: Readonly<Record<string, number>>][] = [];

/** Names rows that code relies on, by their ids or by another column ("honor.func_type"); some have a row in several tables. */
export function ids<const Rows extends string, Name extends string>(
    rows: Rows | readonly Rows[],
    names: Readonly<Record<Name, number>>,
): Readonly<Record<Name, ID<Rows>>> {
    for (const one of [rows].flat()) named.push([one, names]);
    return names as Record<Name, ID<Rows>>;
}
