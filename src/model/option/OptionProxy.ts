import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";

/** The player's settings. */
export class OptionProxy implements Holder {
    static get instance(): OptionProxy {
        return single(OptionProxy);
    }

    /** Volumes from 0 to 100. */
    volAudio = 75;
    volMusic = 50;
    /**
     * 0 shake, 1 star goals, 2 quick waves, 3 pause for orders, 4 automatic skills, 5 automatic call to arms, 6 damage numbers,
     * 7 automatic skills in hell.
     */
    openList: number[] = [];

    constructor() {
        once(OptionProxy);
        this.startNew();
    }

    startNew(): void {
        this.volAudio = 75;
        this.volMusic = 50;
        this.openList = [1, 1, 0, 1, 0, 0, 1, 0];
    }

    set loadData(section: [number, number, number[]] | null | undefined) {
        this.startNew();
        if (section) [this.volAudio, this.volMusic, this.openList] = section;
    }

    get saveData(): [number, number, number[]] {
        return [this.volAudio, this.volMusic, this.openList];
    }

    isOpen(index: number): boolean {
        this.fill(index);
        return this.openList[index] > 0;
    }

    setOpen(index: number, value: number): void {
        this.fill(index);
        this.openList[index] = value;
    }

    /** Switches that an older save lacks are off. */
    private fill(index: number): void {
        while (this.openList.length <= index) this.openList.push(0);
    }
}
