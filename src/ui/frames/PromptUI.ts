import type { Container } from "pixi.js";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";

export class PromptUI extends LayoutEUI {
    declare readonly txtInfor: Label;
    declare readonly groupMain: Box;
    declare readonly btnOK: Button;
    declare readonly btnCancel: Button;

    constructor() {
        super("PROMPT_UI");
        this.initBtnTouch([this.btnOK, this.btnCancel]);
    }

    /** The part "label". */
    get title(): Container {
        return this.getChildByLabel("label")!;
    }
}
