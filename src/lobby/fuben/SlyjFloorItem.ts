/*
 * Draws a floor as a tile with its number, a lock and grey look when the lord's level is too low,
 * and a chosen mark. initData must run before info is read, and it leaves the chosen mark as it
 * was.
 */
import type { SlyjInforVO } from "../../config/campaign/SlyjInforVO";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { LordProxy } from "../../model/lord/LordProxy";

/** A floor in the ruins; those that are too hard for the lord are locked. */
export class SlyjFloorItem extends LayoutEUI {
    declare readonly group: Box;
    declare readonly imgLock: Image;
    declare readonly imgChoose: Image;
    declare readonly txtFloor: Label;
    info!: SlyjInforVO;

    constructor() {
        super("SLYJ_FLOOR_ITEM");
        this.eventMode = "static";
    }

    initData(info: SlyjInforVO): void {
        this.info = info;
        // Compared only here, so a lord who gains a level needs another initData. A floor that
        // needs 30 is locked at level 29 and open at 30.
        this.imgLock.visible = LordProxy.instance.vo.level.v < info.needLv;
        FilterUtils.gray(this.group, this.imgLock.visible);
        this.txtFloor.text = String(info.floor);
    }

    get isChoose(): boolean {
        return this.imgChoose.visible;
    }
    set isChoose(on: boolean) {
        this.imgChoose.visible = on;
    }
}
