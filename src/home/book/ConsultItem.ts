/*
 * Draws one hero tile of the book and its selection marker. showData() sets portrait, lock, hint
 * and grey look from the hero's state, while the selection is kept apart from the data and
 * switched through the selected property.
 */
import { AssetDict } from "../../core/load/AssetDict";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { setTouch } from "../../engine/Touch";
import type { ConsultVO } from "../../model/town/ConsultVO";
import { showHero } from "../../ui/faces";

/** A hero in the book, grey until he is recorded. */
export class ConsultItem extends AScrollItem<ConsultVO> {
    declare readonly group: Box;
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly imgLock: Image;
    declare readonly imgTip: Image;
    private readonly marker = new MovieClip(AssetDict.getAni("SEQ_KUANG_SELECT"));

    constructor() {
        super("CONSULT_ITEM", true);
        setTouch(this, "self");
        this.marker.position.set(15, 6);
        this.marker.scale.set(0.75);
        this.addChild(this.marker);
    }

    protected override showData({ baseInfo, roleInfo, hasGet, isComplete }: ConsultVO): void {
        showHero(this, { roleInfo, heroInfo: baseInfo });
        this.imgLock.visible = !hasGet;
        // The hint stands for a hero who can be recorded now; it goes away as soon as he is.
        this.imgTip.visible = isComplete && !hasGet;
        // Only the group turns grey. The marker is a child of the item itself, so it keeps its
        // colours on a hero who is not recorded.
        FilterUtils.gray(this.group, !hasGet);
    }

    override get selected(): boolean {
        // There is no separate field for the selection: the marker's visibility is the state, so
        // anything else that changed it would change the answer here too.
        return this.marker.visible;
    }
    override set selected(on: boolean) {
        MethodUtils.mcVisible(this.marker, on);
    }
}
