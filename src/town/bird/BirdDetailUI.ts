/*
 * Shows everything about one bird: picture, description, power, attributes and the needs for
 * feeding and raising. initilize stores the bird in vo and writes the parts that stay the same,
 * and refresh writes those that change with level, health or goods. BirdDetailPanel calls refresh
 * after each action and acts on the same vo.
 */
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { LongTapCompt } from "../../core/comp/LongTapCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { BirdUtils } from "../../model/bird/BirdUtils";
import type { BirdVO } from "../../model/bird/BirdVO";
import { GoodProxy } from "../../model/good/GoodProxy";
import { BirdText } from "./BirdText";
import { healthOf, qualityName, writeInQuality } from "./showBird";

export class BirdDetailUI extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtDes: Label;
    declare readonly txtLevel: Label;
    declare readonly txtBR: Label;
    declare readonly txtAtt: Label;
    declare readonly txtFeedNeed: Label;
    declare readonly txtLevelNeed: Label;
    declare readonly btnLevel: Button;
    declare readonly btnFeed: Button;
    declare readonly btnCook: Button;
    declare readonly btnClose: Image;
    readonly tap: LongTapCompt;
    /**
     * Unset until initilize runs, so refresh must not be called before it.
     */
    vo!: BirdVO;

    constructor() {
        super("BIRD_DETAIL_UI");
        this.tap = new LongTapCompt(this.btnLevel);
        this.initBtnTouch([this.btnFeed, this.btnCook]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(bird: BirdVO): void {
        this.vo = bird;
        this.imgIcon.source = bird.baseInfo.icon;
        this.txtDes.text = bird.baseInfo.des;
        writeInQuality(this.txtName, bird.quality.v, qualityName(bird));
        this.refresh();
    }

    refresh(): void {
        const { vo } = this;
        const { attack, defense, miss, crit, bei, rof } = vo;
        // Numbering starts at 1 because attribute 0 is health, which gets its own entry below.
        // Attack is thus formatted as 1 and rof as 6, and reordering this array would put values
        // under the wrong attribute.
        const facts = [attack, defense, miss, crit, bei, rof].map((cell, i) => BirdUtils.formatAtt(i + 1, cell.v));
        this.txtLevel.text = `Lv${vo.level.v}`;
        this.txtBR.text = String(vo.br.v);
        this.txtAtt.textFlow = [Lang.load(BirdText.GROWTH, null, vo.grow.v), `${Lang.BIRD_ATT_NAME[0]}：${healthOf(vo)}`, ...facts].join(
            "\n",
        );
        // The text turns to the lack colour only when there is no millet at all.
        this.txtFeedNeed.textColor = GoodProxy.instance.getNum(Good.MILLET) < 1 ? Ink.lack : Ink.price;
        this.btnLevel.enabled = !vo.isMaxLevel;
        this.txtLevelNeed.text = vo.isMaxLevel ? Lang.load(BirdText.LEVEL_FULL) : String(vo.levelNeed);
        // A full level counts as good whatever the honey. Otherwise the stock must reach the need:
        // with a need of 30, 29 shows as lacking and 30 as good.
        this.txtLevelNeed.textColor = vo.isMaxLevel || GoodProxy.instance.getNum(Good.HONEY) >= vo.levelNeed ? Ink.good : Ink.lack;
    }

    /**
     * The component was made in the constructor for btnLevel, so the view that owns it also ends
     * it.
     */
    protected override overRemoveStage(): void {
        this.tap.destroy();
    }
}
