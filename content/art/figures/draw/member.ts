/** A member of a set of drawings, by the name that a description gives. */
export function member<T>(set: Record<string, T>, name: string): T {
    const found = set[name];
    if (!found) throw new Error(`no drawing "${name}" among ${Object.keys(set).join(", ")}`);
    return found;
}
