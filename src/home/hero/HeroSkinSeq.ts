import type { SkinInforVO } from "../../config/hero/SkinInforVO";
import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { AssetDict } from "../../core/load/AssetDict";
import { SkinLook } from "./SkinLook";

/** A unit's figure that its owner has to update. */
export class HeroSkinSeq extends MovieClipSeq {
    private readonly look = new SkinLook(this);

    /** `skin`: row or id. Costumes are loaded first, with a placeholder meanwhile. */
    show(skin: SkinInforVO | number): void {
        this.look.show(skin);
    }

    showSkin(id: number): void {
        this.setSquences(AssetDict.getRoleFrame(id, "stand0"));
    }

    showWaiting(): void {
        this.setSquences(AssetDict.getAni("SEQ_ROLE_LOADING"));
    }

    override destroy(): void {
        super.destroy();
        this.look.destroy();
    }
}
