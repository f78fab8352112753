/*
 * Writes the bag's count as text, such as 3/8, from the numbers Fjz_BagManager has at the time of
 * the call.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { Fjz_BagManager } from "./Fjz_BagManager";

export class FjzBattleUI extends LayoutEUI {
    declare readonly btnBox: Image;
    declare readonly txtBox: Label;

    constructor() {
        super("FJZ_BATTLE_UI", true);
        this.initDisplayTouch([this.btnBox]);
    }

    showNum(): void {
        const { curNum, maxNum, isFull } = Fjz_BagManager.instance;
        this.txtBox.text = `${curNum}/${maxNum}`;
        // Only a full bag gets the lack ink; an empty one still shows the good ink.
        this.txtBox.textColor = isFull ? Ink.lack : Ink.good;
    }
}
