type Pooled = new () => object;

/** The classes of the shared pool by name; the built game renames classes, so names are given here. */
export class PoolFactory {
    private static readonly classes = new Map<string, Pooled>();
    private static readonly names = new Map<unknown, string>();

    static register(classes: Record<string, Pooled>): void {
        for (const [name, type] of Object.entries(classes)) {
            PoolFactory.classes.set(name, type);
            PoolFactory.names.set(type, name);
        }
    }

    static createObj(name: string): object | null {
        const type = PoolFactory.classes.get(name);
        return type ? new type() : null;
    }

    static nameOf(object: object): string {
        const name = PoolFactory.names.get(object.constructor);
        if (!name) throw new Error(`${object.constructor.name} is not registered for the pool`);
        return name;
    }
}
