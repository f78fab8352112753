/*
 * Draws one talent as a node with its icon, lock, level badge and upgrade arrow. The name and icon
 * are set once in the constructor, as a node keeps its talent for life; whatever can change is
 * read anew in refresh. That method must run before the node is right, because the constructor
 * sets neither lock nor level.
 */
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { setTouch } from "../../engine/Touch";
import { LordProxy } from "../../model/lord/LordProxy";
import type { TalentVO } from "../../model/lord/TalentVO";

/** A talent on the map. */
export class MansionTalentItem extends LayoutEUI {
    declare readonly group: Box;
    declare readonly txtName: Label;
    declare readonly imgIcon: Image;
    declare readonly imgLock: Image;
    declare readonly imgLevel: Image;
    declare readonly txtLevel: Label;
    private readonly arrow = new MovieClip(AssetDict.getAni("SEQ_UPGRADE_ARROW"));

    constructor(readonly vo: TalentVO) {
        super("MANSION_TALENT_ITEM");
        setTouch(this, "self");
        this.txtName.text = vo.name;
        this.imgIcon.source = vo.icon;
        this.arrow.position.set(83, 46);
        this.addChild(this.arrow);
    }

    refresh(): void {
        const { talent } = LordProxy.instance.vo;
        const level = this.vo.level.v;
        // Being open and being upgradable are asked separately of the lord's talent model, so an
        // open talent may show no arrow.
        const isOpen = talent.isOpen(this.vo);
        this.imgLock.visible = !isOpen;
        FilterUtils.gray(this.group, !isOpen);
        MethodUtils.mcVisible(this.arrow, talent.canUpgrade(this.vo));
        // A talent at level 0 shows no badge at all, while level 1 shows the badge with its
        // number.
        this.imgLevel.visible = this.txtLevel.visible = level > 0;
        this.txtLevel.text = String(level);
    }
}
