/** The entry of this name; throws an error that lists the known ones if there is none. */
export function member<T>(set: Record<string, T>, name: string): T {
    const found = set[name];
    if (!found) throw new Error(`no drawing "${name}" among ${Object.keys(set).join(", ")}`);
    return found;
}
