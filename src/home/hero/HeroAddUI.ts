import { DefineData } from "../../config/DefineData";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { GoodUse } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { LongTapCompt } from "../../core/comp/LongTapCompt";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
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
import { ExpAddItem } from "./ExpAddItem";
import { HeroText } from "./HeroText";
import { showHeroName } from "./showHeroName";

/** A hero's level and loyalty, and what raises them. */
export class HeroAddUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly btnHelp: Image;
    declare readonly btnGive: Button;
    declare readonly btnUse: Button;
    declare readonly btnOne: Button;
    declare readonly btnAll: Button;
    declare readonly txtTitle: Label;
    declare readonly txtLoyal: Label;
    declare readonly txtLeft: Label;
    declare readonly txtLevel: Label;
    declare readonly txtExp: Label;
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly imgExp: Image;

    curItem: ExpAddItem | null = null;
    private vo!: HeroGameVO;
    /** What this hero likes to be given. */
    private giveInfo!: GoodInforVO;
    private readonly items: ExpAddItem[];
    private readonly longCompt: LongTapCompt;

    constructor() {
        super("HERO_ADD_UI");
        this.label = "HeroAddUI";
        HelpTip.create(this.btnHelp, Lang.load(HeroText.FEED_HELP));
        this.items = GoodProxy.instance
            .getInfoByType(GoodUse.HERO_EXP)
            .slice(0, 4)
            .map((good, i) => this.addItem(good, 255 + 121 * i, 276));
        this.longCompt = new LongTapCompt(this.btnGive);
        this.longCompt.setFunc(this.handleGive, this);
        this.initBtnTouch([this.btnUse, this.btnOne, this.btnAll]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(hero: HeroGameVO): void {
        const { heroInfo, roleInfo } = hero;
        this.vo = hero;
        this.giveInfo = GoodProxy.instance.row(heroInfo.giveID);
        showHeroName(this.txtTitle, hero);
        this.imgBG.source = heroInfo.iconBG;
        this.imgKuang.source = heroInfo.iconKuang;
        this.imgIcon.source = roleInfo.icon;
        this.choose(null);
        for (const item of this.items) item.refresh();
        this.refreshGive();
        this.refreshExp();
    }

    refreshGive(): void {
        const owned = GoodProxy.instance.getNum(this.giveInfo.id);
        this.txtLoyal.text = `${this.vo.curLoyal.v}/${HeroProxy.instance.maxLoyal.v}`;
        this.txtLeft.text = `${this.giveInfo.name}×${owned}`;
        this.txtLeft.textColor = owned <= 0 ? Ink.bad : Ink.price;
    }

    refreshExp(): void {
        const { level, star, curExp, totalExp, isMaxLevel } = this.vo;
        this.txtLevel.text = `${level.v}/${DefineData.HERO_MAX_LEVEL[star.v].v}`;
        this.txtExp.text = isMaxLevel ? "---" : `${curExp.v}/${totalExp}`;
        this.imgExp.scale.x = isMaxLevel ? 0 : Math.min(1, curExp.v / totalExp);
        this.curItem?.refresh();
    }

    private addItem(good: GoodInforVO, x: number, y: number): ExpAddItem {
        const item = new ExpAddItem(good);
        item.position.set(x, y);
        item.on("pointertap", () => {
            if (item.isChoose) return;
            this.choose(item);
            SoundManager.audio.play("AUDIO_TAB");
            EventManager.dispatchPanelEvent(this, "selectExp");
        });
        return this.addChild(item);
    }

    private choose(item: ExpAddItem | null): void {
        if (this.curItem) this.curItem.isChoose = false;
        this.curItem = item;
        if (item) item.isChoose = true;
    }

    private handleGive(tap: LongTapCompt): void {
        if (this.vo.curLoyal.v >= HeroProxy.instance.maxLoyal.v) {
            EffectManager.addPopLang(HeroText.LOYALTY_FULL);
            tap.stop();
        } else if (giveGift(this.vo)) {
            this.refreshGive();
            SoundManager.audio.play("AUDIO_WIN_TWEEN", 0);
        } else tap.stop();
    }

    protected override overRemoveStage(): void {
        this.longCompt.destroy();
    }
}
