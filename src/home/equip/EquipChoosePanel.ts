/*
 * Lets the player put a piece into a slot or take off what is worn there, in a list that slides in
 * from the right. A touch goes to onPanel, which changes the slot and then has both this list and
 * the equipment page redrawn. The panel stays open after a change, and changeBody can point it at
 * another slot.
 */
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ease } from "../../engine/Ease";
import { place } from "../../engine/Place";
import { Tween } from "../../engine/Tween";
import type { EquipVO } from "../../model/equip/EquipVO";
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import { announceRating } from "./announceRating";
import type { EquipChooseItem } from "./EquipChooseItem";
import { EquipChooseUI } from "./EquipChooseUI";
import type { HeroBodyPanel } from "./HeroBodyPanel";

/**
 * How far the list comes in from the right edge.
 */
const WIDTH = 500;

/** The pieces of the bag for one slot, beside the equipment page. */
export class EquipChoosePanel extends TweenPanel<EquipChooseUI> {
    protected override readonly view = EquipChooseUI;

    constructor(private readonly owner: HeroBodyPanel) {
        super(false);
        this.sound_show = null;
    }

    initilize(slot: HeroBodyVO): void {
        this.show();
        this._ui.initilize(slot);
    }

    /**
     * Fills the open list anew without sliding it in again.
     */
    changeBody(slot: HeroBodyVO): void {
        this._ui.initilize(slot);
    }

    protected override place(): void {
        this.add(this._ui, Layers.popLayer, Layers.sw, 10);
        place(this._ui, { right: 0 });
    }

    override showTween(): void {
        Layers.setLock(true, this);
        // A slide still running would pull at the same x, so it is stopped before the new one
        // starts.
        Tween.removeTweens(this._ui);
        // Starts just beyond the right edge: on a stage 1200 wide it moves from 1200 to 700.
        this._ui.x = Layers.sw;
        Tween.get(this._ui)
            .to({ x: Layers.sw - WIDTH }, 300, Ease.backOut)
            .call(() => this.showTweenEnd());
    }

    override onPanel({ nameType, data }: PanelEvent<EquipChooseUI | EquipChooseItem, EquipVO>): void {
        const { vo } = this._ui;
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnPut") {
            // Must be read before the piece is put on, as the announcement needs the old rating to
            // compare with the new one.
            const before = vo.owner.br.v;
            vo.handlePut(data, true);
            announceRating(vo.owner, before);
            this.showChange("AUDIO_PUT_ON");
        } else if (nameType === "btnOff" && vo.equip) {
            // Reached only if something is worn; with an empty slot the button does nothing.
            vo.handleOff(true);
            this.showChange("AUDIO_GET_OFF");
            this.owner.UI.resetScroll();
        }
    }

    private showChange(sound: string): void {
        this._ui.refresh();
        this.owner.UI.refresh();
        // The flag marks the equipment page as changed, in addition to the redraw just done.
        this.owner.needRefresh = true;
        SoundManager.audio.play(sound);
    }
}
