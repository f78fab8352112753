interface Mortal {
    readonly kill: boolean;
    update(): void;
    destroy(): void;
}

const destroy = (one: Mortal): void => one.destroy();

/** Steps everybody by a frame. Who is to go leaves the list; who joins during the walk waits for the next frame. */
export function stepAll<T extends Mortal>(list: T[], letGo: (one: T) => void = destroy): void {
    for (let i = 0, count = list.length; i < count; i++) {
        const one = list[i];
        if (one.kill) {
            list.splice(i--, 1);
            count--;
            letGo(one);
        } else one.update();
    }
}
