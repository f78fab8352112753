interface Mortal {
    readonly kill: boolean;
    update(): void;
    destroy(): void;
}

const destroy = (one: Mortal): void => one.destroy();

/** Updates every object; those marked `kill` are removed from the list, those added during the loop wait for the next frame. */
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
