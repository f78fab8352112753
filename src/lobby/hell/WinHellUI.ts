/*
 * Shows the rewards and the experience won on a floor, and adds a button for the next floor to the
 * inherited victory view. That button stays hidden while the window opens, and the panel decides
 * at the end of the tween whether it appears.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import { AVictoryUI } from "../../mission/AVictoryUI";
import type { RewardVO } from "../../model/good/RewardVO";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { HellText } from "./HellText";

export class WinHellUI extends AVictoryUI {
    declare readonly btnNext: Button;
    private readonly rewards: RewardGroup;

    constructor() {
        super("WIN_HELL_UI");
        this.rewards = new RewardGroup(3, 12, 142, 95, 1, true, this.group);
        this.initBtnTouch([this.btnClose, this.btnNext]);
    }

    /**
     * Takes finished strings, as the panel has already appended the patron part to each number.
     */
    showExp(lord: string, hero: string): void {
        this.txtExp0.textFlow = Lang.load(CommonText.LORD_EXP, Ink.good, lord);
        this.txtExp1.textFlow = Lang.load(HellText.HERO_EXP, Ink.good, hero);
    }

    showReward(rewards: readonly RewardVO[]): void {
        this.rewards.show(rewards);
    }

    override startTween(onEnd: () => void): void {
        super.startTween(onEnd);
        this.btnNext.visible = false;
    }
}
