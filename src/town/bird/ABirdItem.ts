/*
 * Shared base for list tiles that show a bird, with its picture, pedestal and name. showData
 * redraws all three from the bird it is given, and subclasses extend it with their own labels.
 */
import { AScrollItem } from "../../core/panel/AScrollItem";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import type { BirdVO } from "../../model/bird/BirdVO";
import { levelName, showBird, writeInQuality } from "./showBird";

/** A bird on the pedestal of its quality. */
export abstract class ABirdItem extends AScrollItem<BirdVO> {
    declare readonly imgStand: Image;
    declare readonly txtName: Label;
    /**
     * Not added as a child here. The subclass does that, as BirdBagItem shows, and so decides what
     * the bird is drawn over.
     */
    protected readonly bird = new MovieClip();

    /** Subclasses may move `bird`. */
    constructor(skin: string) {
        super(skin);
        this.bird.position.set(50, 72);
    }

    protected override showData(bird: BirdVO): void {
        // The quality is part of the image name: quality 3 picks LABEL_STAND_COLOR3_png.
        this.imgStand.source = `LABEL_STAND_COLOR${bird.quality.v}_png`;
        showBird(this.bird, bird.baseInfo, 70);
        writeInQuality(this.txtName, bird.quality.v, levelName(bird));
    }
}
