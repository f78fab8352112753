/*
 * Shows a freshly drawn set of attributes and asks whether it replaces the old one. btnKeep just
 * closes, so the piece stays as it was; btnChange writes the set into the piece, saves, runs the
 * callback and closes.
 */
import type { AttData } from "../../config/AttData";
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import type { EquipVO } from "../../model/equip/EquipVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { EquipRefineResultUI } from "./EquipRefineResultUI";

/** Lets the player keep the old attributes of a piece or take the new ones. */
export class EquipRefineResultPanel extends CenterPanel<EquipRefineResultUI> {
    protected override readonly view = EquipRefineResultUI;
    private equip!: EquipVO;
    private drawn: AttData[] = [];

    /**
     * callback is run with owner as its this, so a method can be passed without binding it.
     */
    constructor(
        private readonly callback: () => void,
        private readonly owner: unknown,
    ) {
        super();
    }

    initilize(equip: EquipVO, drawn: AttData[]): void {
        this.equip = equip;
        this.drawn = drawn;
        this.show();
        this._ui.initilize(equip, drawn);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    override onPanel({ nameType }: PanelEvent<EquipRefineResultUI>): void {
        if (nameType === "btnChange") void this.change();
        else if (nameType === "btnKeep") {
            this.close();
            SoundManager.audio.play("AUDIO_CANCEL");
        }
    }

    private async change(): Promise<void> {
        // Replaces the contents but keeps the array itself, and the endless delete count is cut to
        // its length: two old entries and three drawn ones leave the three drawn.
        this.equip.refineArr.splice(0, Number.POSITIVE_INFINITY, ...this.drawn);
        // Comes after the change, so that the save includes it.
        await StoreProxy.instance.saveAwait();
        this.callback.call(this.owner);
        this.close();
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
