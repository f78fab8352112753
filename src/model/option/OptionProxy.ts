import type { Setting } from "../../config/ids/Setting";
import { once, single } from "../../engine/single";
import { platform } from "../../platform/platform";
import type { Holder } from "../Holder";

/** Local storage key of the volumes, for the title screen, where no save is open yet. */
const KEY = "VOLUMES";

/** The player's settings. */
export class OptionProxy implements Holder {
    static get instance(): OptionProxy {
        return single(OptionProxy);
    }

    /** Volumes from 0 to 100. */
    volAudio = 75;
    volMusic = 50;
    /** 1 for on, by setting. */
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

    keepVolumes(): void {
        platform.saveLocal(KEY, JSON.stringify([this.volAudio, this.volMusic]));
    }

    async recallVolumes(): Promise<void> {
        const volumes = await platform.loadLocal<[number, number]>(KEY);
        if (volumes) [this.volAudio, this.volMusic] = volumes;
    }

    isOpen(index: Setting): boolean {
        this.fill(index);
        return this.openList[index] > 0;
    }

    setOpen(index: Setting, value: number): void {
        this.fill(index);
        this.openList[index] = value;
    }

    /** Switches missing in an older save are off. */
    private fill(index: number): void {
        while (this.openList.length <= index) this.openList.push(0);
    }
}
