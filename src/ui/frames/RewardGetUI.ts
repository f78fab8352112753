import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import { MovieClip } from "../../engine/MovieClip";
import { settle } from "../../engine/Place";
import type { Scroller } from "../../engine/Scroller";
import { Tween } from "../../engine/Tween";
import type { RewardVO } from "../../model/good/RewardVO";
import { RewardItem } from "../items/RewardItem";

/** The most cells that fit without scrolling. */
const ROOM = 10;
const COLUMNS = 5;
const GAP = 110;

export class RewardGetUI extends LayoutEUI {
    declare readonly group: Box;
    declare readonly scroller: Scroller;
    declare readonly groupScroll: Box;
    declare readonly imgTitle: Image;
    declare readonly groupMain: Box;
    declare readonly imgRays: Image;
    private readonly title = new MovieClip();

    constructor() {
        super("REWARD_GET_UI");
        this.title.position.set(480, 140);
        this.addChild(this.title);
        Tween.get(this.imgRays, { loop: true }).to({ angle: 360 }, 40_000);
    }

    initilize(rewards: readonly RewardVO[], title: string): void {
        const scrolls = rewards.length > ROOM;
        this.group.visible = !scrolls;
        this.scroller.visible = scrolls;
        const group = scrolls ? this.groupScroll : this.group;
        MethodUtils.removeAllChildren(this.group);
        MethodUtils.removeAllChildren(this.groupScroll);
        rewards.forEach((reward, i) => {
            const cell = new RewardItem();
            cell.data = reward;
            cell.position.set(GAP * (i % COLUMNS), GAP * Math.floor(i / COLUMNS));
            group.addChild(cell);
        });
        settle(this.group);
        this.scroller.draw();
        this.enter(title);
    }

    private enter(title: string): void {
        const { imgTitle, groupMain } = this;
        this.stopMoves();
        this.title.clip = AssetDict.getAni(title);
        this.title.play();
        this.title.scale.set(3);
        Tween.get(this.title).to({ scale: 1 }, 300, Ease.backOut);
        imgTitle.scale.x = 0;
        Tween.get(imgTitle).to({ scaleX: 1 }, 150, Ease.backOut);
        groupMain.alpha = 0;
        Tween.get(groupMain).to({ alpha: 1 }, 300);
    }

    private stopMoves(): void {
        for (const part of [this.title, this.imgTitle, this.groupMain]) Tween.removeTweens(part);
    }

    override destroy(): void {
        super.destroy();
        this.stopMoves();
    }
}
