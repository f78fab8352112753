/** Makes the object of one row; when that fails, the error names row and column. */
export function newRow<Row extends object, VO>(row: Row, index: number, type: new (row: Row) => VO): VO {
    try {
        return new type(row);
    } catch (error) {
        const id = "id" in row ? ` (id ${row.id})` : "";
        throw new Error(`row ${index + 1}${id}, column "${lastRead(row, type)}": ${(error as Error).message}`, { cause: error });
    }
}

/** The column at which building the row stops. */
function lastRead<Row extends object>(row: Row, type: new (row: Row) => unknown): string {
    let column = "";
    const watched = new Proxy(row, {
        get(target, name) {
            column = String(name);
            return Reflect.get(target, name);
        },
    });
    try {
        new type(watched);
    } catch {}
    return column;
}
