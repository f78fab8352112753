/*
 * Lays out the cooking result: a title animation that starts at once and a reward group that the
 * panel fills later.
 */
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MovieClip } from "../../engine/MovieClip";
import { RewardGroup } from "../../ui/items/RewardGroup";

export class BirdCookResultUI extends LayoutEUI {
    readonly rewards: RewardGroup;
    private readonly title = new MovieClip(AssetDict.getAni("SEQ_TITLE_COOK"));

    constructor() {
        super("BIRD_COOK_RESULT_UI");
        this.title.position.set(480, 140);
        this.title.play();
        this.addChild(this.title);
        // Built in the constructor and not as a field initializer, after the title has been added.
        this.rewards = new RewardGroup(6, 190, 230, 100, 1, true, this);
    }
}
