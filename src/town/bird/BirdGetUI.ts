/*
 * Shows a caught bird under an animated title, with its name and quality and a shine that turns
 * behind the scenes of the window. initilize fills everything and starts the turning, which runs
 * until stop is called. BirdGetPanel does so when it closes, and reads vo when the bird is tapped.
 */
import { Lang } from "../../config/Lang";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { Tween } from "../../engine/Tween";
import type { BirdVO } from "../../model/bird/BirdVO";
import { showBird, writeInQuality } from "./showBird";

export class BirdGetUI extends LayoutEUI {
    declare readonly txtQuality: Label;
    declare readonly txtName: Label;
    declare readonly imgShine: Image;
    /**
     * Unset until initilize has run.
     */
    vo!: BirdVO;
    protected override _scaleable = false;
    private readonly title = new MovieClip(AssetDict.getAni("SEQ_CATCH_TITLE"));
    private readonly btnSkin = new MovieClip();

    constructor() {
        super("BIRD_GET_UI");
        this.title.position.set(480, 86);
        this.btnSkin.position.set(480, 300);
        this.btnSkin.label = "btnSkin";
        this.addChild(this.title, this.btnSkin);
        this.initDisplayTouch([this.btnSkin]);
    }

    initilize(bird: BirdVO): void {
        this.vo = bird;
        this.title.play();
        showBird(this.btnSkin, bird.baseInfo);
        writeInQuality(this.txtQuality, bird.quality.v, Lang.BIRD_QUALITY_NAME[bird.quality.v]);
        writeInQuality(this.txtName, bird.quality.v, bird.baseInfo.name);
        // Removes a turn that may still be running, since a second catch would otherwise put two
        // loops on the same image.
        this.stop();
        this.imgShine.angle = 0;
        // The loop has no visible jump, because 360 degrees looks the same as the 0 it starts from
        // again.
        Tween.get(this.imgShine, { loop: true }).to({ angle: 360 }, 10_000);
    }

    stop(): void {
        Tween.removeTweens(this.imgShine);
    }
}
