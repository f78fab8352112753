import { ArrayUtils } from "../utils/ArrayUtils";

/** Objects of one class, kept for their next use. */
export class SinglePool<T extends object> {
    private readonly list: T[] = [];

    constructor(private readonly type: new () => T) {}

    pop(): T {
        return this.list.pop() ?? new this.type();
    }

    push(object: T): void {
        ArrayUtils.addItem(object, this.list);
    }

    /** Throws the objects away; only those whose own class has a `destroy` are told. */
    clean(): void {
        for (const object of this.list)
            if (Object.hasOwn(Object.getPrototypeOf(object), "destroy")) (object as unknown as { destroy(): void }).destroy();
        this.list.length = 0;
    }
}
