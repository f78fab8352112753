import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";

/** A row with a reward: the button to claim it, or an icon that shows why it cannot be claimed. */
export abstract class AClaimItem<Data> extends AScrollItem<Data> {
    declare readonly btnGet: Button;
    declare readonly imgTip: Image;
    protected readonly takenSign: string = "IMG_TIP_GET_png";

    constructor(skin: string) {
        super(skin);
        this.initBtnTouch([this.btnGet]);
    }

    protected showClaim({ canGet, hasGet }: { canGet: boolean; hasGet: boolean }): void {
        this.btnGet.visible = canGet && !hasGet;
        this.imgTip.visible = !this.btnGet.visible;
        this.imgTip.source = hasGet ? this.takenSign : "IMG_TIP_PROCESS_png";
    }
}
