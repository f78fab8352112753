/*
 * Shows the question about an update or the progress of its download. The button and the bar take
 * turns, while the line of text serves both states.
 */
import { LayoutEUI } from "../core/panel/LayoutEUI";
import { MathUtils } from "../core/utils/MathUtils";
import type { Box } from "../engine/Box";
import type { Button } from "../engine/Button";
import type { Image } from "../engine/Image";
import type { Label } from "../engine/Label";

const MB = 1_048_576;

export class HotUpdateUI extends LayoutEUI {
    declare readonly btnOK: Button;
    declare readonly txt: Label;
    declare readonly groupBar: Box;
    declare readonly imgBar: Image;
    declare readonly txtPer: Label;

    constructor() {
        super("HOT_UPDATE_UI");
        this.initBtnTouch([this.btnOK]);
        // Starts with 0 of 1, because 0 of 0 would make the bar's scale NaN.
        this.setProcess(0, 1);
    }

    /** In bytes. */
    setProcess(done: number, all: number): void {
        // The total alone picks the unit, so both numbers share it: 1048576 of 5242880 bytes is
        // counted in MB and fills a fifth of the bar. A total below 1048576 is counted in KB.
        const [unit, size] = all >= MB ? ["MB", MB] : ["KB", 1024];
        this.txtPer.text = [done, all].map(bytes => MathUtils.toFixed(bytes / size) + unit).join("/");
        this.imgBar.scale.x = done / all;
    }

    showTip(text: string): void {
        this.txt.text = text;
    }

    setGroupVisible(on: boolean): void {
        this.groupBar.visible = on;
        this.btnOK.visible = !on;
    }
}
