/*
 * Shows an altar in the list as locked, empty, breeding or finished. `initData` binds the altar
 * and sets what depends on the VIP level, `refresh` sets the pet's icon, and `update` handles what
 * changes with time. `initData` has to come first, because the other two read `vo`.
 */
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { VipProxy } from "../../model/pay/VipProxy";
import type { PetAltarVO } from "../../model/pet/PetAltarVO";
import { PetText } from "./PetText";

/** An altar and the pet that is bred on it. */
export class PetAltarItem extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly groupLock: Box;
    declare readonly txtLock: Label;
    declare readonly txtName: Label;
    declare readonly group: Box;
    declare readonly groupEgg: Box;
    declare readonly imgIcon: Image;
    declare readonly txtTime: Label;
    declare readonly imgDot: Image;
    private vo!: PetAltarVO;

    constructor() {
        super("PET_ALTAR_ITEM");
        setTouch(this, "self");
    }

    initData(altar: PetAltarVO): void {
        const { name, openVip } = altar.baseInfo;
        this.vo = altar;
        this.txtName.text = name;
        // Opens at the level itself: with `openVip` 3, level 2 is locked and level 3 is not.
        // `PetAltarPanel.selectItem` compares the same way when it ignores a tap.
        this.groupLock.visible = VipProxy.instance.level.v < openVip;
        FilterUtils.gray(this.imgBG, this.groupLock.visible);
        this.txtLock.text = Lang.load(PetText.ALTAR_VIP, null, openVip);
        this.refresh();
    }

    refresh(): void {
        // Without a pet the last icon stays set, while `update` hides the group.
        if (this.vo.hasPet) this.imgIcon.source = row("pet", this.vo.petID.v).roleInfo.icon;
    }

    update(): void {
        const { hasPet, isRunning, leftTime } = this.vo;
        this.group.visible = hasPet;
        if (!hasPet) return;
        // Grey with a countdown while the breeding runs; in full colour with the dot once it is
        // over.
        FilterUtils.gray(this.groupEgg, isRunning);
        this.txtTime.visible = isRunning;
        this.txtTime.text = TxtUtils.convertTimeMS(leftTime, true);
        this.imgDot.visible = !isRunning;
    }
}
