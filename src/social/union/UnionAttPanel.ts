/*
 * Lists the guild's skills and lets the player learn one. A tapped skill arrives through onPanel,
 * upgrade hands it to learnArt, and only a successful result leads to a redraw and the sound.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import type { UnionAttVO } from "../../model/lord/UnionAttVO";
import { learnArt } from "../../model/union/serveUnion";
import { AUnionWindow } from "./AUnionWindow";
import { UnionAttUI } from "./UnionAttUI";

/** Learns guild skills, which strengthen heroes. */
export class UnionAttPanel extends AUnionWindow<UnionAttUI> {
    protected override readonly view = UnionAttUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<UnionAttUI, UnionAttVO>): void {
        if (nameType === "btnClose") this.close();
        else this.upgrade(data);
    }

    private upgrade(art: UnionAttVO): void {
        // A refusal ends here, so the shown list and merit count stay as they were.
        if (!learnArt(art)) return;
        this._ui.refresh();
        SoundManager.audio.play("AUDIO_SUCCESS");
    }
}
