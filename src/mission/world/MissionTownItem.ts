import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { MovieClip } from "../../engine/MovieClip";
import type { MissionVO } from "../../model/campaign/MissionVO";

/** The place of a mission on the map. */
export abstract class MissionTownItem extends LayoutEUI {
    declare readonly imgTown: Image;
    declare readonly imgDanger: Image;
    declare readonly groupStar: Box;

    vo!: MissionVO;
    private readonly _tip = new MovieClip(AssetDict.getAni("SEQ_BATTLE_TIP"));

    constructor(
        skin: string,
        private readonly grayKey: string,
        private readonly downKey: string,
        private readonly upKey: string,
        anchorX: number,
        anchorY: number,
    ) {
        super(skin, false, anchorX, anchorY);
        this._tip.position.set(anchorX, 0);
        this._tip.eventMode = "none";
        this.addChild(this._tip);
        this.cursor = "pointer";
    }

    initData(mission: MissionVO): void {
        this.vo = mission;
        this.refresh();
    }

    refresh(): void {
        this.eventMode = "static";
        this.imgTown.visible = true;
        this.groupStar.visible = false;
        MethodUtils.mcVisible(this._tip, false);
        this.showTown();
    }

    showTown(): void {
        const { isOpen, isComplete, starNum } = this.vo;
        this.imgTown.source = isComplete ? this.upKey : isOpen ? this.downKey : this.grayKey;
        if (!isOpen) return;
        this.showStar(starNum.v);
        MethodUtils.mcVisible(this._tip, !isComplete);
    }

    showStar(count: number): void {
        this.groupStar.visible = true;
        this.groupStar.children.forEach((star, index) => {
            (star as Image).source = count > index ? "LABEL_STAR_png" : "LABEL_STAR_BG_png";
        });
    }
}
