import type { SoloInforVO } from "../../config/pet/SoloInforVO";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoloRewardItem } from "./SoloRewardItem";

export class SoloRewardUI extends LayoutEUI {
    private readonly scroll = new ListScroller<SoloInforVO>();

    constructor() {
        super("SOLO_REWARD_UI");
        this.scroll.setPosition(293, 120, 380, 370);
        this.scroll.setRender(SoloRewardItem, { kind: "vertical", gap: 5 });
        this.scroll.scrollPolicyH = "off";
        this.addChild(this.scroll);
    }

    initilize(segments: SoloInforVO[]): void {
        this.scroll.dataList = segments;
        this.scroll.reset();
    }
}
