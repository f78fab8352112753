import type { Container } from "pixi.js";
import { Lang } from "../config/Lang";
import { LayoutEUI } from "../core/panel/LayoutEUI";
import { RewardGroup } from "../core/ui/items/RewardGroup";
import { TxtUtils } from "../core/utils/TxtUtils";
import type { Box } from "../engine/Box";
import type { Button } from "../engine/Button";
import { Ease } from "../engine/Ease";
import type { Image } from "../engine/Image";
import type { Label } from "../engine/Label";
import type { Scroller } from "../engine/Scroller";
import { Tween } from "../engine/Tween";
import type { RewardVO } from "../model/good/RewardVO";
import { type AStarObj, MET } from "./star/AStarObj";

export class WinMissionUI extends LayoutEUI {
    declare readonly imgWord: Image;
    declare readonly imgTitle: Image;
    declare readonly imgFlag: Image;
    declare readonly group: Box;
    declare readonly imgShine: Image;
    declare readonly txtExp0: Label;
    declare readonly txtExp1: Label;
    declare readonly imgStar0: Image;
    declare readonly imgStar1: Image;
    declare readonly imgStar2: Image;
    declare readonly txtStar: Label;
    declare readonly txtStarTip: Label;
    declare readonly groupReward: Box;
    declare readonly scroll: Scroller;
    declare readonly groupNone: Box;
    declare readonly btnClose: Button;
    private readonly rewards: RewardGroup;

    constructor() {
        super("WIN_MISSION_UI");
        this.rewards = new RewardGroup(6, 0, 30, 80, 0.875, false, this.groupReward);
        this.rewards.isHide = true;
        this.initBtnTouch([this.btnClose]);
        Tween.get(this.imgShine, { loop: true }).to({ angle: 360 }, 10_000);
    }

    showExp(lord: string, hero: string): void {
        this.txtExp0.textFlow = Lang.load(146, "99ff00", lord);
        this.txtExp1.textFlow = Lang.load(147, "99ff00", hero);
    }

    showReward(rewards: readonly RewardVO[] | null): void {
        this.groupNone.visible = !rewards?.length;
        this.scroll.visible = !this.groupNone.visible;
        this.rewards.show(rewards);
    }

    showStar(stars: readonly AStarObj[]): void {
        this.starVisible = true;
        stars.forEach(({ status }, i) => {
            this.stars[i].source = status === MET ? "LABEL_STAR_png" : "LABEL_STAR_BG_png";
        });
        this.txtStar.textFlow = stars
            .map(({ status, whiteRes }) => TxtUtils.setColor(whiteRes, status === MET ? "99ff00" : "ff0000"))
            .join("<br>");
    }

    set starVisible(visible: boolean) {
        for (const part of [...this.stars, this.txtStar]) part.visible = visible;
        this.txtStarTip.visible = !visible;
    }

    private get stars(): Image[] {
        return [this.imgStar0, this.imgStar1, this.imgStar2];
    }

    /** The word lands, its board drops behind it, the banner unrolls, and what was won appears on it. */
    startTween(onEnd: () => void): void {
        const { imgWord, imgTitle, imgFlag, group } = this;
        for (const part of [imgWord, imgTitle, imgFlag, group, ...this.stars]) Tween.removeTweens(part);
        this.btnClose.visible = false;
        imgWord.alpha = 0;
        imgWord.scale.set(1.5);
        Tween.get(imgWord).to({ alpha: 1, scale: 1 }, 300, Ease.backOut);
        imgTitle.y = -imgTitle.height;
        Tween.get(imgTitle).wait(300).to({ y: 16 }, 300, Ease.backOut);
        imgFlag.scale.y = 0;
        Tween.get(imgFlag).wait(600).to({ scaleY: 1 }, 500, Ease.backOut);
        group.alpha = 0;
        group.scale.set(0.5);
        Tween.get(group as Container)
            .wait(900)
            .to({ alpha: 1, scale: 1 }, 300, Ease.backOut)
            .call(onEnd);
        this.stars.forEach((star, i) => {
            star.scale.set(0);
            Tween.get(star)
                .wait(1100 + 150 * i)
                .to({ scale: 1 }, 300, Ease.backOut);
        });
    }

    override destroy(): void {
        super.destroy();
        Tween.removeTweens(this.imgShine);
    }
}
