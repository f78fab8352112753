import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { StringTip } from "../../core/ui/tips/StringTip";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { OptionProxy } from "../../model/option/OptionProxy";
import { MissionPauseItem } from "./MissionPauseItem";

/** The first option that the panel shows, and where. */
const FIRST = 2;
const ROWS = { count: 5, x: 296, y: 173, gap: 48 };
const HELP = 543;
const NAMES = 724;

export class MissionPauseUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly btnBack: Button;
    declare readonly btnQuit: Button;
    private readonly rows: readonly MissionPauseItem[];

    constructor() {
        super("MISSION_PAUSE_UI", false, 480, 270);
        StringTip.create(this.btnHelp, Lang.load(HELP));
        const names = Lang.load(NAMES).split("&");
        this.rows = Array.from({ length: ROWS.count }, (_, i) => {
            const row = this.addChild(new MissionPauseItem(FIRST + i, names[i]));
            row.position.set(ROWS.x, ROWS.y + ROWS.gap * i);
            row.on("pointertap", () => this.selectItem(row));
            return row;
        });
        this.initBtnTouch([this.btnBack, this.btnQuit]);
    }

    initilize(): void {
        for (const row of this.rows) row.isChoose = OptionProxy.instance.isOpen(row.funcType);
    }

    selectItem(row: MissionPauseItem): void {
        EventManager.dispatchPanelEvent(this, "selectItem", row);
    }
}
