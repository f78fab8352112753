/*
 * Draws an entry of a scrolling list from a role id, taking the icon and name from the role table,
 * with an animated frame over the selected one. The frame's visibility is the only record of the
 * selection, so nothing else has to be kept in step with it.
 */
import type { Role } from "../../config/ids/Role";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { AssetDict } from "../../core/load/AssetDict";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { FubenText } from "./FubenText";

/** One of the four beasts. */
export class SlyjMenuItem extends AScrollItem<number> {
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    private readonly marker = new MovieClip(AssetDict.getAni("SEQ_KUANG_SELECT"));

    constructor() {
        super("SLYJ_MENU_ITEM");
        this.marker.scale.set(0.875);
        // The frame is added last and lies on top; with "none" it lets touches through to the
        // item.
        this.marker.eventMode = "none";
        this.addChild(this.marker);
        // Hides the frame at the start, or a new item would look selected.
        this.selected = false;
    }

    protected override showData(id: Role): void {
        const role = row("role", id);
        this.imgIcon.source = role.icon;
        this.txtName.text = Lang.load(FubenText.RUIN, null, role.name);
    }

    override get selected(): boolean {
        return this.marker.visible;
    }
    override set selected(on: boolean) {
        MethodUtils.mcVisible(this.marker, on);
    }
}
