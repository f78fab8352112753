import { single } from "../../engine/single";
import { PoolFactory } from "./PoolFactory";

/** Objects of several classes, kept under their class names for their next use. */
export class GamePool {
    /** The pool that effects, skills and units share. */
    static get shared(): GamePool {
        return single(GamePool);
    }

    private readonly stacks = new Map<string, object[]>();

    /** The caller states the type; it is not checked. */
    pop<T extends object>(name: string): T {
        return (this.stacks.get(name)?.pop() ?? PoolFactory.createObj(name)) as T;
    }

    push(object: object): void {
        const name = PoolFactory.nameOf(object);
        const stack = this.stacks.get(name);
        if (stack) stack.push(object);
        else this.stacks.set(name, [object]);
    }

    cleanKey(name: string): void {
        for (const object of this.stacks.get(name) ?? []) (object as { destroy?(): void }).destroy?.();
        this.stacks.delete(name);
    }

    clean(): void {
        for (const name of [...this.stacks.keys()]) this.cleanKey(name);
    }
}
