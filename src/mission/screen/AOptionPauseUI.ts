/*
 * Creates a row for each setting it is given and reports a tap on a row as the panel event
 * "selectItem" with that row as data. The tap changes neither tick nor setting here; that is left
 * to the panel that receives the event. The ticks are read from the stored options in initilize,
 * which has to run whenever the dialog opens.
 */
import { Setting } from "../../config/ids/Setting";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import { OptionProxy } from "../../model/option/OptionProxy";
import { MissionText } from "../MissionText";
import { MissionPauseItem } from "./MissionPauseItem";

/** A pause dialog with options of the battle. */
export abstract class AOptionPauseUI extends LayoutEUI {
    declare readonly btnBack: Button;
    declare readonly btnQuit: Button;
    protected readonly options: readonly MissionPauseItem[];

    constructor(skin: string, options: readonly Setting[]) {
        super(skin, false, 480, 270);
        const names = Lang.load(MissionText.OPTION_NAMES).split("&");
        this.options = options.map(id => {
            // Names are found by the distance from QUICK_WAVES, so the text must list them in the
            // order of the ids: QUICK_WAVES + 2 takes the third name.
            const option = this.addChild(new MissionPauseItem(id, names[id - Setting.QUICK_WAVES]));
            option.on("pointertap", () => this.selectItem(option));
            return option;
        });
        this.initBtnTouch([this.btnBack, this.btnQuit]);
    }

    initilize(): void {
        for (const option of this.options) option.isChoose = OptionProxy.instance.isOpen(option.funcType);
    }

    selectItem(option: MissionPauseItem): void {
        EventManager.dispatchPanelEvent(this, "selectItem", option);
    }
}
