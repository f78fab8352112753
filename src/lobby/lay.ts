import type { Container } from "pixi.js";

/** Lays items into their group; `place` gives the upper left corner of each. */
export function lay<T extends Container>(
    count: number,
    group: Container,
    newItem: (index: number) => T,
    place: (index: number) => readonly [x: number, y: number],
): T[] {
    return Array.from({ length: count }, (_, i) => {
        const item = group.addChild(newItem(i));
        item.position.set(...place(i));
        return item;
    });
}

/** Gives each item its entry of the list; surplus items get null. */
export function fill<T>(items: readonly { initData(data: T | null): void }[], list: readonly (T | null)[]): void {
    for (const [i, item] of items.entries()) item.initData(list[i] ?? null);
}
