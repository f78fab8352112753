import type { SkinInforVO } from "../../config/hero/SkinInforVO";
import { AssetDict } from "../../core/load/AssetDict";
import type { ClipData } from "../../engine/ClipData";
import { MovieClip } from "../../engine/MovieClip";
import { SkinLook } from "./SkinLook";

/** A unit's figure that animates itself and is destroyed when it leaves the stage. */
export class HeroSkinMC extends MovieClip {
    private readonly look = new SkinLook(this);

    /** `skin`: row or id. Costumes are loaded first, with a placeholder meanwhile. */
    show(skin: SkinInforVO | number): void {
        this.look.show(skin);
    }

    showSkin(id: number): void {
        this.run(AssetDict.getRoleFrame(id, "stand0"));
    }

    showWaiting(): void {
        this.run(AssetDict.getAni("SEQ_ROLE_LOADING"));
    }

    onLeave(): void {
        this.stop();
        this.look.destroy();
    }

    private run(clip: ClipData | null): void {
        this.clip = clip;
        this.play();
    }
}
