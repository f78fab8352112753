/*
 * Lets the player try to catch a bird and reports how it went. Each try checks for room, asks the
 * model for a result, saves, and only then shows the new bird or the escape. The bag behind this
 * window is told once, on closing, whether anything was caught.
 */
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { catchBird, catchOdds, hasRoom } from "../../model/bird/keepBirds";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BirdCatchUI } from "./BirdCatchUI";
import { BirdGetPanel } from "./BirdGetPanel";
import { BirdText } from "./BirdText";

/** Catches birds, with some luck by one bait or for certain by several. */
export class BirdCatchPanel extends BasePanel<BirdCatchUI> {
    protected override readonly view = BirdCatchUI;
    private readonly caught = new BirdGetPanel();
    /** The bag has to be refreshed, as a bird was caught. */
    private isNew = false;

    constructor(private readonly bag: { refresh(): void }) {
        super(false);
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_ASSET, this.refresh);
    }

    /** Runs when goods change, as bait can be bought while the window is open. */
    private refresh(): void {
        if (this.isOpen) this._ui.refresh(catchOdds());
    }

    override show(): void {
        super.show();
        this._ui.refresh(catchOdds());
        // Forgets the catches of the previous opening.
        this.isNew = false;
        SoundManager.music.play("BGM_NIGHT");
    }

    override onPanel({ nameType }: PanelEvent<BirdCatchUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnTree0") void this.catch(false);
        else void this.catch(true);
    }

    /**
     * One try at a tree; sure selects the certain way, which the first tree does not use.
     */
    private async catch(sure: boolean): Promise<void> {
        if (!hasRoom()) {
            EffectManager.addPopLang(BirdText.HOUSE_FULL);
            return;
        }
        const bird = catchBird(sure);
        // There are three outcomes: null means that no try took place and nothing further happens
        // here, another falsy value means the bird escaped, and otherwise it is the caught bird.
        if (bird === null) return;
        SoundManager.audio.play("AUDIO_GRASS");
        // Set before the await, so that closing the window during the save still refreshes the
        // bag.
        if (bird) this.isNew = true;
        // The outcome is shown only after the save has finished.
        await StoreProxy.instance.saveAwait();
        if (bird) this.caught.initilize(bird);
        else {
            EffectManager.addScreenColor(Ink.lack);
            EffectManager.addPopLang(BirdText.ESCAPED, "AUDIO_LOST");
        }
        // Renews the display after either outcome, with the odds worked out afresh.
        this._ui.refresh(catchOdds());
    }

    override close(): void {
        super.close();
        if (this.isNew) this.bag.refresh();
        // Hands the music back to the current scene, as show replaced it with the night theme.
        // Without a scene nothing is played.
        SceneManager.instance.cur?.playBGM();
    }

    override destroy(): void {
        this.caught.destroy();
        super.destroy();
    }
}
