/*
 * Draws the victory in a mission: experience, up to three stars with their conditions, and the
 * rewards. The star area has two faces, switched by `starVisible`: the stars and their text, or a
 * note in their place. The stars join the opening animation of the base class with tweens of their
 * own.
 */
import { CommonText } from "../config/CommonText";
import { Lang } from "../config/Lang";
import { TxtUtils } from "../core/utils/TxtUtils";
import type { Box } from "../engine/Box";
import { Ease } from "../engine/Ease";
import type { Image } from "../engine/Image";
import { Ink } from "../engine/inks";
import type { Label } from "../engine/Label";
import type { Scroller } from "../engine/Scroller";
import { Tween } from "../engine/Tween";
import type { RewardVO } from "../model/good/RewardVO";
import { RewardGroup } from "../ui/items/RewardGroup";
import { AVictoryUI } from "./AVictoryUI";
import { type AStarObj, MET } from "./star/AStarObj";

export class WinMissionUI extends AVictoryUI {
    declare readonly imgStar0: Image;
    declare readonly imgStar1: Image;
    declare readonly imgStar2: Image;
    declare readonly txtStar: Label;
    /** Shown when all stars had been won before. */
    declare readonly groupStars: Box;
    declare readonly txtStarTip: Label;
    declare readonly groupReward: Box;
    declare readonly scroll: Scroller;
    declare readonly groupNone: Box;
    private readonly rewards: RewardGroup;

    constructor() {
        // The parts of the skin must exist when this call returns, since `groupReward` is used on
        // the next line.
        super("WIN_MISSION_UI");
        this.rewards = new RewardGroup(6, 0, 30, 80, 0.875, false, this.groupReward);
        this.rewards.isHide = true;
        this.initBtnTouch([this.btnClose]);
    }

    showExp(lord: string, hero: string): void {
        this.txtExp0.textFlow = Lang.load(CommonText.LORD_EXP, Ink.good, lord);
        this.txtExp1.textFlow = Lang.load(CommonText.HERO_EXP, Ink.good, hero);
    }

    showReward(rewards: readonly RewardVO[] | null): void {
        // Null and an empty list both count as nothing won and show `groupNone`; a single reward
        // is enough to show the scroller instead.
        this.groupNone.visible = !rewards?.length;
        this.scroll.visible = !this.groupNone.visible;
        this.rewards.show(rewards);
    }

    /**
     * The list may hold three stars at most, because a fourth would find no image at `stars[3]`
     * and throw.
     */
    showStar(stars: readonly AStarObj[]): void {
        this.starVisible = true;
        stars.forEach(({ status }, i) => {
            this.stars[i].source = status === MET ? "LABEL_STAR_png" : "LABEL_STAR_BG_png";
        });
        // One line for each star, in the order of the images. If only the second is met, its line
        // gets the good colour and the other two the bad one.
        this.txtStar.textFlow = stars
            .map(({ status, whiteRes }) => TxtUtils.setColor(whiteRes, status === MET ? Ink.good : Ink.bad))
            .join("<br>");
    }

    /**
     * Switches both faces together, so exactly one of them is shown. There is no getter, so
     * reading the property gives undefined.
     */
    set starVisible(visible: boolean) {
        for (const part of [...this.stars, this.txtStar]) part.visible = visible;
        this.txtStarTip.visible = this.groupStars.visible = !visible;
    }

    /**
     * The order gives the meaning: index 0 is the first condition and also the first star to pop
     * up.
     */
    private get stars(): Image[] {
        return [this.imgStar0, this.imgStar1, this.imgStar2];
    }

    /** The stars pop up one after the other. */
    override startTween(onEnd: () => void): void {
        super.startTween(onEnd);
        this.stars.forEach((star, i) => {
            // Old tweens go first, so that a second opening does not have two of them pulling at
            // the same star.
            Tween.removeTweens(star);
            star.scale.set(0);
            // The stars start at 1100, 1250 and 1400 ms, and the last one is done at 1700. The
            // base animation ends and calls `onEnd` at 1200, so the stars are still growing when
            // the panel counts as open.
            Tween.get(star)
                .wait(1100 + 150 * i)
                .to({ scale: 1 }, 300, Ease.backOut);
        });
    }
}
