/*
 * Shows the heroes of one main attribute on tabs and the details of the chosen one. A tab change
 * fills the list and shows its first hero; a choice in the list goes through selectHero() to
 * showHero(). Both end in refreshGet(), which draws what depends on recording and tokens. The
 * panel reads curVO for its single button and calls refreshGet() after recording, so curVO must be
 * set by then.
 */
import { DefineData } from "../../config/DefineData";
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import { Att } from "../../config/ids/Att";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { ConstData } from "../../core/ConstData";
import { ListScroller } from "../../core/comp/ListScroller";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { ConsultProxy } from "../../model/town/ConsultProxy";
import type { ConsultVO } from "../../model/town/ConsultVO";
import { HelpTip } from "../../ui/tips/HelpTip";
import { TapTip } from "../../ui/tips/TapTip";
import { HeroSkinMC } from "../hero/HeroSkinMC";
import { BookText } from "./BookText";
import { ConsultItem } from "./ConsultItem";

/** The heroes of a main attribute, and all there is to know about one of them. */
export class ConsultUI extends LayoutEUI {
    declare readonly groupMain: Box;
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly btnHelp: Image;
    declare readonly imgIcon: Image;
    declare readonly txtKind: Label;
    declare readonly txtName: Label;
    declare readonly txtArmy: Label;
    declare readonly imgMain: Image;
    declare readonly txtAtt: Label;
    declare readonly txtDes: Label;
    declare readonly groupOK: Box;
    declare readonly groupOne: Box;
    declare readonly txtReward: Label;
    declare readonly imgToken: Image;
    declare readonly txtNeed: Label;
    declare readonly btnOne: Button;
    declare readonly btnAll: Button;
    declare readonly btnBox: Image;
    declare readonly btnClose: Image;
    declare readonly imgDot: Image;

    /** The hero shown. */
    curVO!: ConsultVO;
    /**
     * Open to the panel, which redraws the tiles through it after recording.
     */
    readonly scroll = new ListScroller<ConsultVO>();
    private readonly tabs: TabImgCompt;
    private readonly hero = new HeroSkinMC();
    private readonly troop = new HeroSkinMC();
    private readonly skill: TapTip<"PAPER">;

    constructor() {
        super("CONSULT_UI", true);
        const tabs = [this.btnTab0, this.btnTab1, this.btnTab2];
        this.tabs = new TabImgCompt(tabs, "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", this.changeTab, this);
        this.scroll.setPosition(8, 8, 325, 404);
        this.scroll.setRender(ConsultItem, { kind: "tile", columns: 3, gap: 23, rowGap: 15 });
        // The event carries the chosen hero as item, which selectHero() takes out.
        this.scroll.list.on("change", this.selectHero, this);
        this.hero.position.set(557, 130);
        this.troop.position.set(665, 130);
        // All three are placed in the coordinates of groupMain, not of the whole window.
        this.groupMain.addChild(this.scroll, this.hero, this.troop);
        this.skill = new TapTip("PAPER", this.imgIcon);
        HelpTip.create(this.btnHelp, Lang.load(BookText.HELP));
        this.initDisplayTouch([this.btnClose, this.btnBox]);
        this.initBtnTouch([this.btnOne, this.btnAll]);
    }

    initilize(): void {
        this.tabs.setFirstTab(0);
        // Called directly, so that list and details are filled again on each opening, even if the
        // first tab was the chosen one before.
        this.changeTab();
    }

    changeTab(): void {
        // The tab's index is also the index in splitList. Each of these lists needs at least one
        // hero, as heroes[0] is shown without a check.
        const heroes = ConsultProxy.instance.splitList[this.tabs.selectIndex];
        this.scroll.reset();
        this.scroll.showListDelay(heroes);
        this.scroll.list.selectedIndex = 0;
        // Goes straight to showHero() and not through selectHero(), which would add the click
        // sound.
        this.showHero(heroes[0]);
    }

    showHero(hero: ConsultVO): void {
        // Set first, because refreshGet() at the end works on curVO and takes no hero of its own.
        this.curVO = hero;
        const { baseInfo, roleInfo } = hero;
        // The hero's troop is a row of the same role table as any other figure, found by armyID;
        // it supplies the second figure and the troop's name.
        const troop = row("role", baseInfo.armyID);
        this.hero.show(roleInfo.skinID);
        this.troop.show(troop.skinID);
        this.txtKind.text = Lang.load(BookText.RARITY, null, Lang.RARE_NAME[baseInfo.rare]);
        this.txtName.text = roleInfo.name;
        this.txtName.textColor = ConstData.COLOR[baseInfo.colorIndex];
        this.txtArmy.text = troop.name;
        this.imgMain.source = roleInfo.iconMain;
        this.txtAtt.text = attributesOf(baseInfo);
        this.txtDes.text = roleInfo.des;
        const skill = row("skill", baseInfo.skillID);
        this.imgIcon.source = skill.icon;
        this.skill.setData(`【${skill.name}】\n${skill.extraDes}\n\n${skill.replaceDes(1)}`);
        this.refreshGet();
    }

    refreshGet(): void {
        const { hasGet, baseInfo } = this.curVO;
        const { rare, token } = baseInfo;
        this.groupOK.visible = hasGet;
        this.groupOne.visible = !hasGet;
        // Depends on the whole book and not on the hero shown, so it is set before the early
        // return.
        this.btnAll.visible = !ConsultProxy.instance.isAllFinish;
        // A recorded hero has no price, so the fields below keep their old values while groupOne
        // is hidden.
        if (hasGet) return;
        const owned = GoodProxy.instance.getNum(token.id);
        // Price and reward are both looked up by rarity, so the two tables need an entry for each
        // rarity in the book.
        const needed = DefineData.CONSULT_NEED_TOKEN[rare].v;
        this.txtReward.text = String(DefineData.CONSULT_REWARD[rare].v);
        this.imgToken.source = token.baseInfo.icon;
        this.txtNeed.text = `${owned}/${needed}`;
        // With 12 tokens of 20 the text reads 12/20 in plain ink and the button is grey; from 20
        // on the ink changes and the grey goes. This is only the look: whether a press records the
        // hero is decided in the panel by isComplete.
        this.txtNeed.textColor = owned >= needed ? Ink.good : Ink.plain;
        FilterUtils.gray(this.btnOne, owned < needed);
    }

    private selectHero({ item }: { item: ConsultVO }): void {
        this.showHero(item);
        SoundManager.audio.play("AUDIO_CLICK");
    }
}

/** Strength, agility and wisdom without stars, each beside what the hero is worth off the field. */
function attributesOf(hero: HeroInforVO): string {
    const tell = (att: number, value: number): string => `${Lang.ATT_NAME[att]}：${value}`;
    // Three lines of two pairs. The left column takes entry 0 of the lists that hold a value per
    // star, the right one single values of the hero.
    return [
        `${tell(Att.POWER, hero.powArr[0].v)}  ${tell(Att.POLICY, hero.policy)}`,
        `${tell(Att.AGILITY, hero.agiArr[0].v)}  ${tell(Att.LOYALTY, hero.loyalty)}`,
        `${tell(Att.WIT, hero.witArr[0].v)}  ${tell(Att.ARMY, hero.armyNum)}`,
    ].join("\n");
}
