import type { Image } from "../../engine/Image";
import { SoundManager } from "../sound/SoundManager";

/** One picture for all tabs, or one for each. */
type Looks = string | readonly string[];

/** A row of picture tabs, of which one is chosen. */
export class TabImgCompt {
    btnSound = "AUDIO_TAB";
    /** May refuse a tab by its index. */
    checkFunc: ((index: number) => boolean) | null = null;
    private _selectIndex = -1;

    constructor(
        private readonly tabs: readonly Image[],
        private readonly up: Looks,
        private readonly down: Looks,
        private readonly onChange: () => void,
        private readonly owner: unknown = null,
    ) {
        tabs.forEach((tab, index) => {
            tab.eventMode = "static";
            tab.on("pointerdown", () => this.touch(index));
        });
    }

    get selectIndex(): number {
        return this._selectIndex;
    }

    /** Selects a tab without calling `onChange`. */
    setFirstTab(index: number): void {
        if (this.tabs[index]) this.select(index);
    }

    /** Selects a tab as a tap would, with check, callback and sound. */
    changeTab(index: number): void {
        if (this.tabs[index]) this.touch(index);
    }

    private touch(index: number): void {
        if (this.checkFunc && !this.checkFunc.call(this.owner, index)) return;
        this.select(index);
        this.onChange.call(this.owner);
        SoundManager.audio.play(this.btnSound);
    }

    private select(index: number): void {
        const last = this.tabs[this._selectIndex];
        if (last) {
            last.source = lookOf(this.up, this._selectIndex);
            last.eventMode = "static";
        }
        this._selectIndex = index;
        this.tabs[index].source = lookOf(this.down, index);
        this.tabs[index].eventMode = "none";
    }
}

const lookOf = (looks: Looks, index: number): string => (typeof looks === "string" ? looks : looks[index]);
