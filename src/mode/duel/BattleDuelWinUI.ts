/*
 * Fills the victory layout of a duel with a title, the gained score and the rewards, and then
 * starts the display of the word. The panel calls initilize once it is shown.
 */
import { AWinUI } from "../../battle/screen/AWinUI";
import { Lang } from "../../config/Lang";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { RewardVO } from "../../model/good/RewardVO";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { ModeText } from "../ModeText";

/** A won duel: what kind of victory it was, and what it brings. */
export class BattleDuelWinUI extends AWinUI {
    declare readonly txt0: Label;
    declare readonly txt1: Label;
    declare readonly txtScore: Label;
    declare readonly btnClose: Button;
    private readonly rewards: RewardGroup;

    constructor() {
        super("BATTLE_DUEL_WIN_UI");
        this.rewards = new RewardGroup(3, 480, 368, 100, 1, true, this);
        this.initBtnTouch([this.btnClose]);
    }

    initilize(title: string, gain: number, rewards: readonly RewardVO[]): void {
        // Two labels carry the same title, so they must be changed together.
        this.txt0.text = this.txt1.text = title;
        // Goes to textFlow rather than text, because the gain is given its own ink.
        this.txtScore.textFlow = Lang.load(ModeText.SCORE_WON, Ink.good, gain);
        this.rewards.show(rewards);
        this.showWord();
    }
}
