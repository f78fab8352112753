/*
 * Adds switchable options to the pause dialog of a battle. The view sends "selectItem" with the
 * tapped row, and the panel flips the tick, stores the setting and announces the change.
 */
import { BattlePausePanel } from "../../battle/screen/BattlePausePanel";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { OptionProxy } from "../../model/option/OptionProxy";
import type { AOptionPauseUI } from "./AOptionPauseUI";
import type { MissionPauseItem } from "./MissionPauseItem";
import { MissionPauseUI } from "./MissionPauseUI";

/** The pause dialog of a mission, with its options. */
export class MissionPausePanel extends BattlePausePanel<AOptionPauseUI> {
    /**
     * Typed by the abstract view, so a subclass can put another option dialog in its place.
     */
    protected override readonly view: new () => AOptionPauseUI = MissionPauseUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel(event: PanelEvent<AOptionPauseUI, MissionPauseItem>): void {
        // Everything but the option rows, such as the back and quit buttons, is left to the base
        // class.
        if (event.nameType === "selectItem") this.selectItem(event.data);
        else super.onPanel(event);
    }

    selectItem(row: MissionPauseItem): void {
        row.isChoose = !row.isChoose;
        // The tick is flipped before this line, which stores its new state. Storing comes before
        // the event, so listeners that look up the option find the new value.
        OptionProxy.instance.setOpen(row.funcType, row.isChoose ? 1 : 0);
        EventManager.dispatchEvent(EventName.REFERSH_OPTION, row.funcType);
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
