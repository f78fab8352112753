/*
 * Adds a hero's portrait, loyalty and gifts to the feeding view. The constructor builds what does
 * not depend on the hero, and initilize fills in one hero and can be called again for another.
 * Feeding is left to the panel, but giving happens here: the long tap on btnGive calls handleGive,
 * which stops the tap when no gift can be given.
 */
import { DefineData } from "../../config/DefineData";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { GoodUse } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { LongTapCompt } from "../../core/comp/LongTapCompt";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { giveGift } from "../../model/hero/growHero";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { HelpTip } from "../../ui/tips/HelpTip";
import { FeedUI } from "./FeedUI";
import { HeroText } from "./HeroText";
import { showHeroName } from "./showHeroName";

/** A hero's level and loyalty, and what raises them. */
export class HeroAddUI extends FeedUI<HeroGameVO> {
    declare readonly btnClose: Image;
    declare readonly btnHelp: Image;
    declare readonly btnGive: Button;
    declare readonly txtTitle: Label;
    declare readonly txtLoyal: Label;
    declare readonly txtLeft: Label;
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;

    /** What this hero likes to be given. */
    private giveInfo!: GoodInforVO;
    private readonly longCompt: LongTapCompt;

    constructor() {
        super("HERO_ADD_UI");
        this.label = "HeroAddUI";
        HelpTip.create(this.btnHelp, Lang.load(HeroText.FEED_HELP));
        const foods = GoodProxy.instance.getInfoByType(GoodUse.HERO_EXP).slice(0, 4);
        // Four foods at most, placed at x 255, 376, 497 and 618.
        for (const [i, good] of foods.entries()) this.addFood(good, 255 + 121 * i, 276);
        this.longCompt = new LongTapCompt(this.btnGive);
        this.longCompt.setFunc(this.handleGive, this);
        this.initBtnTouch([this.btnUse, this.btnOne, this.btnAll]);
        this.initDisplayTouch([this.btnClose]);
    }

    override initilize(hero: HeroGameVO): void {
        // Sets vo, which refreshGive needs further down.
        super.initilize(hero);
        const { heroInfo, roleInfo } = hero;
        // Has to be found before refreshGive, which counts the stock of this good.
        this.giveInfo = GoodProxy.instance.row(heroInfo.giveID);
        showHeroName(this.txtTitle, hero);
        this.imgBG.source = heroInfo.iconBG;
        this.imgKuang.source = heroInfo.iconKuang;
        this.imgIcon.source = roleInfo.icon;
        this.refreshGive();
    }

    refreshGive(): void {
        const owned = GoodProxy.instance.getNum(this.giveInfo.id);
        this.txtLoyal.text = `${this.vo.curLoyal.v}/${HeroProxy.instance.maxLoyal.v}`;
        this.txtLeft.text = `${this.giveInfo.name}×${owned}`;
        // The ink changes as soon as the stock is empty, and changes back when gifts have been
        // bought.
        this.txtLeft.textColor = owned <= 0 ? Ink.bad : Ink.price;
    }

    protected get maxLevel(): number {
        // The limit depends on the stars and is read anew at each call: a hero with 2 stars gets
        // entry 2 of the table.
        return DefineData.HERO_MAX_LEVEL[this.vo.star.v].v;
    }

    private handleGive(tap: LongTapCompt): void {
        // Tested before giveGift, so a hero with full loyalty is not offered another gift.
        if (this.vo.curLoyal.v >= HeroProxy.instance.maxLoyal.v) {
            EffectManager.addPopLang(HeroText.LOYALTY_FULL);
            // Without the stop, a finger held down could bring up the same message again and
            // again.
            tap.stop();
        } else if (giveGift(this.vo)) {
            // Draws both the loyalty and the number left, as a gift changes the two together.
            this.refreshGive();
            SoundManager.audio.play("AUDIO_WIN_TWEEN", 0);
        } else tap.stop();
    }

    protected override overRemoveStage(): void {
        // The long tap component was made by this view, so the view ends it when it leaves the
        // stage.
        this.longCompt.destroy();
    }
}
