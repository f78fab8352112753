import { AssetDict } from "../../core/load/AssetDict";
import { MethodUtils } from "../../core/utils/MethodUtils";
import { MovieClip } from "../../engine/MovieClip";
import { MissionTownItem } from "./MissionTownItem";

/** A small mission; won with three stars, only its flag remains. */
export class MissionTownItem0 extends MissionTownItem {
    private readonly _flag = new MovieClip(AssetDict.getAni("SEQ_WIN_FLAG"));

    constructor() {
        super("MISSION_TOWN_ITEM0", "BTN_TOWN_MINI_GRAY_png", "BTN_TOWN_MINI_DOWN_png", "BTN_TOWN_MINI_UP_png", 40, 65);
        this._flag.position.set(40, 65);
        this._flag.scale.set(0.8);
        this._flag.visible = false;
        this.addChild(this._flag);
    }

    override showTown(): void {
        super.showTown();
        const won = this.vo.isComplete && this.vo.starFinish;
        MethodUtils.mcVisible(this._flag, won);
        if (!won) return;
        this.imgTown.visible = this.groupStar.visible = false;
        this.eventMode = "none";
    }
}
