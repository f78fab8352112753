import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { single } from "../../engine/single";
import { TopText } from "./TopText";

/** News at the upper edge of the screen, one bar below the other. */
export class TopTextEffect {
    static get instance(): TopTextEffect {
        return single(TopTextEffect);
    }

    /** Bars that are on the screen. */
    private count = 0;
    /** Messages held back; null while they are shown at once. */
    private waiting: (() => void)[] | null = null;

    /** Holds messages back until `release`, such as during a victory. */
    hold(): void {
        this.waiting ??= [];
    }

    release(): void {
        const news = this.waiting ?? [];
        this.waiting = null;
        for (const tell of news) tell();
    }

    /** Bad news without a sound is told at once, also while the cheers are held back. */
    create(html: string, colour: Ink = Ink.good, sound: string | null = "AUDIO_ACHIEVE"): void {
        if (this.waiting && sound) {
            this.waiting.push(() => this.create(html, colour, sound));
            return;
        }
        const bar = new TopText(colour);
        Layers.topLayer.addChild(bar);
        bar.setFunc(this.handleFinish, this);
        bar.startTween(html, 1500, 30 * (this.count - 1));
        this.count++;
        if (sound) SoundManager.audio.play(sound, 1);
    }

    handleFinish(): void {
        this.count--;
    }
}
